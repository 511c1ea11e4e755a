#pragma once

#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/Managers.h"

#include <map>
#include <string>

// Where the game sends players who want more of it. The addresses are examples, to be replaced before the game is published.

// What a store shows of the game, and of the maker's other ones.
struct StoreLinks
{
    std::string Game;
    std::string Catalogue;
    std::string NextChapter;
};

// For the store that this build is made for.
inline const StoreLinks& GetStoreLinks()
{
    static const std::string NextChapterSite = "https://example.com/next-chapter";
    static const std::map<std::string, StoreLinks> Links = {
        {"Steam", {"https://example.com/steam/game", "https://example.com/steam/catalogue", "https://example.com/steam/next-chapter"}},
        {"Mac App Store", {"https://example.com/mac-app-store/game", "https://example.com/mac-app-store/catalogue", NextChapterSite}},
        {"iOS App Store", {"https://example.com/ios-app-store/game", "https://example.com/ios-app-store/catalogue", NextChapterSite}},
        {"Google Play", {"https://example.com/google-play/game", "https://example.com/google-play/catalogue", NextChapterSite}},
        {"Amazon", {"https://example.com/amazon/game", "https://example.com/amazon/catalogue", NextChapterSite}},
    };
    return Links.at(DeviceManagerRef()->StoreName);
}

// The maker's pages, in the order of their icons.
struct SocialPage
{
    std::string Name; // of the icon's file, too
    std::string Address;
    double IconWidth = 1.0; // in heights of the icon
};
inline const SocialPage SocialPages[] = {
    {"facebook", "https://example.com/facebook"},
    {"twitter", "https://example.com/twitter"},
    {"instagram", "https://example.com/instagram"},
    {"youtube", "https://example.com/youtube", 1.4},
};

inline const std::string PrivacyPolicy = "https://example.com/privacy";
