#pragma once

#include <concepts>
#include <memory>

class Node;

// A reference to a node that reads as empty once the node has been freed. Whoever does not own a node holds it by one of these.
template <class T>
class Ref
{
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* Target) : Anchor(Target ? Target->GetAnchor() : nullptr) {}
    template <std::derived_from<T> Derived>
    Ref(const Ref<Derived>& Other) : Ref(Other.Get())
    {}

    T* Get() const { return Anchor ? static_cast<T*>(*Anchor) : nullptr; }
    T* operator->() const { return Get(); }
    T& operator*() const { return *Get(); }
    explicit operator bool() const { return Get() != nullptr; }
    bool operator==(const Ref& Other) const { return Get() == Other.Get(); }
    bool operator==(const T* Other) const { return Get() == Other; }

private:
    std::shared_ptr<Node*> Anchor;
};
