#include "Engine/Draw/Texture.h"

#include "Engine/Draw/OpenGL.h"
#include "Engine/System/Console.h"
#include "Engine/System/Files.h"
#include "Engine/System/Program.h"

#include <algorithm>
#include <array>
#include <condition_variable>
#include <deque>
#include <map>
#include <mutex>
#include <sstream>
#include <thread>

namespace
{
// Threads that work off what they are given, in its order.
template <class Result>
class Workers
{
public:
    Workers()
    {
        // One core is left to the game.
        const unsigned int Count = std::clamp(std::thread::hardware_concurrency(), 2u, 5u) - 1;
        for (unsigned int Index = 0; Index < Count; ++Index)
        {
            Threads.emplace_back([this] { WorkOff(); });
        }
    }

    ~Workers()
    {
        {
            const std::lock_guard Lock(Guard);
            bEnds = true;
        }
        Changed.notify_all();
        for (std::thread& Running : Threads)
        {
            Running.join();
        }
    }

    std::future<Result> Add(std::packaged_task<Result()> Work)
    {
        std::future<Result> Promised = Work.get_future();
        {
            const std::lock_guard Lock(Guard);
            Waiting.push_back(std::move(Work));
        }
        Changed.notify_one();
        return Promised;
    }

private:
    void WorkOff()
    {
        std::unique_lock Lock(Guard);
        while (true)
        {
            Changed.wait(Lock, [&] { return bEnds || !Waiting.empty(); });
            if (bEnds)
            {
                return;
            }
            std::packaged_task<Result()> Next = std::move(Waiting.front());
            Waiting.pop_front();
            Lock.unlock();
            Next();
            Lock.lock();
        }
    }

    std::mutex Guard;
    std::condition_variable Changed;
    std::deque<std::packaged_task<Result()>> Waiting;
    std::vector<std::thread> Threads;
    bool bEnds = false;
};
}

// Small plain pictures that the program makes itself while their files are missing.
static std::optional<Image> MakePlainImage(const std::string& Path)
{
    static const std::map<std::string, std::array<std::uint8_t, 4>> Plain = {
        {"Assets/Misc/black_texture.png", {0, 0, 0, 255}},
        {"Assets/UI/Shaders/white_image.png", {255, 255, 255, 255}},
        {"Assets/UI/Shaders/alpha0_image.png", {0, 0, 0, 0}},
    };
    const auto Found = Plain.find(Path);
    if (Found == Plain.end())
    {
        return {};
    }
    Image Made(16, 16);
    for (std::size_t Index = 0; Index < Made.Pixels.size(); ++Index)
    {
        Made.Pixels[Index] = Found->second[Index % 4];
    }
    return Made;
}

// The size of a missing picture, from the first row of the table of cards that fits its name.
static Vector2 GetCardSize(const std::string& Path)
{
    const std::string Name = std::filesystem::path(Path).stem().string();
    std::istringstream Table(ReadFile(Program::Get().GetResource("Assets/Cards.txt")).value_or(""));
    for (std::string Line; std::getline(Table, Line);)
    {
        std::istringstream Row(Line);
        std::string Pattern;
        Vector2 Size;
        Row >> Pattern >> Size.X >> Size.Y;
        if (Row && (Pattern.ends_with('*') ? Name.starts_with(Pattern.substr(0, Pattern.size() - 1)) : Name == Pattern))
        {
            return Size;
        }
    }
    return {1920.0, 1080.0};
}

std::shared_ptr<Texture> Texture::Load(const std::string& Path)
{
    static std::map<std::filesystem::path, std::weak_ptr<Texture>> Held;
    static Workers<Decoded> Decoders;

    const std::filesystem::path File = Program::Get().GetResource(Path);
    std::weak_ptr<Texture>& Known = Held[File];
    std::shared_ptr<Texture> Loaded = Known.lock();
    if (Loaded)
    {
        return Loaded;
    }
    if (const auto FileSize = ReadImageSize(File))
    {
        Loaded.reset(new Texture);
        Loaded->Size = {double(FileSize->X), double(FileSize->Y)};
        if (Gl.IsLoaded())
        {
            Loaded->Pending = Decoders.Add(std::packaged_task<Decoded()>([File] {
                Decoded Result{LoadImageFile(File)};
                Result.bOpaque = Result.Pixels && ::IsOpaque(*Result.Pixels);
                return Result;
            }));
        }
    }
    else if (const auto Plain = MakePlainImage(Path))
    {
        Loaded = FromImage(*Plain);
    }
    else
    {
        Loaded.reset(new Texture);
        Loaded->Size = GetCardSize(Path);
        Loaded->bMissing = true;
    }
    Loaded->Path = Path;
    Known = Loaded;
    return Loaded;
}

std::shared_ptr<Texture> Texture::FromImage(const Image& Pixels)
{
    std::shared_ptr<Texture> Made(new Texture);
    Made->Size = {double(Pixels.Width), double(Pixels.Height)};
    Made->bOpaque = ::IsOpaque(Pixels);
    Made->SendToCard(Pixels);
    return Made;
}

Texture::~Texture()
{
    if (Gl.IsLoaded())
    {
        Gl.DeleteTextures(1, &Handle);
    }
}

void Texture::Update(const Image& Part, IntPair Corner)
{
    if (Gl.IsLoaded())
    {
        bOpaque = false;
        Gl.BindTexture(GL_TEXTURE_2D, Handle);
        Gl.TexSubImage2D(GL_TEXTURE_2D, 0, Corner.X, Corner.Y, Part.Width, Part.Height, GL_RGBA, GL_UNSIGNED_BYTE, Part.Pixels.data());
    }
}

bool Texture::IsDecoded() const
{
    return !Pending.valid() || Pending.wait_for(std::chrono::seconds(0)) == std::future_status::ready;
}

void Texture::Upload() const
{
    const Decoded Result = Pending.get();
    if (!Result.Pixels)
    {
        Print("ERROR: the picture can't be read: ", Path);
    }
    bOpaque = Result.bOpaque;
    SendToCard(Result.Pixels.value_or(Image(1, 1)));
}

void Texture::SendToCard(const Image& Pixels) const
{
    if (!Gl.IsLoaded())
    {
        return;
    }
    Gl.GenTextures(1, &Handle);
    Gl.BindTexture(GL_TEXTURE_2D, Handle);
    Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
    Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    // Blue comes first on most graphics cards; drawn in software, textures of another order take more than twice as long.
    const unsigned int Order = Gl.IsEmbedded() ? GL_RGBA : GL_BGRA_EXT;
    Gl.TexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, Pixels.Width, Pixels.Height, 0, Order, GL_UNSIGNED_BYTE, nullptr);
    Gl.TexSubImage2D(GL_TEXTURE_2D, 0, 0, 0, Pixels.Width, Pixels.Height, GL_RGBA, GL_UNSIGNED_BYTE, Pixels.Pixels.data());
}
