/*
 * Plays a film as a node: OnFrame counts the time, Advance handles the end and looping, and OnDraw
 * shows the picture of that time. Decoder reads the file on a worker thread, and both sides meet
 * through three frame numbers under Guard. MoveTo sets Wanted, the worker fills Ready and sets
 * ReadyFrame, and GetPicture copies Ready into the texture and sets ShownFrame, which sends the
 * worker on to the next frame. The worker never touches the texture.
 */
#include "Engine/Draw/Film.h"

#include "Engine/Draw/Canvas.h"
#include "Engine/Draw/FilmFile.h"
#include "Engine/System/Console.h"
#include "Engine/System/Program.h"

#include <algorithm>
#include <atomic>
#include <cmath>
#include <condition_variable>
#include <mutex>
#include <thread>

// Decodes the film on a thread of its own, one frame ahead of the one that is shown. Frames are counted on through all rounds of a
// looping film.
class Film::Decoder
{
public:
    // File must stay declared before bFailed, which reads it. The thread starts last, when
    // everything it uses is there.
    explicit Decoder(const std::filesystem::path& Path) : File(Path), bFailed(File.GetFrameCount() <= 0)
    {
        if (!bFailed)
        {
            const IntPair Size = File.GetSize();
            Ready = Image(Size.X, Size.Y);
            Shown = Texture::FromImage(Ready);
            Worker = std::thread([this] { Work(); });
        }
    }

    ~Decoder()
    {
        {
            // The end is set under the lock, so the worker can't miss it between checking and
            // falling asleep. It must be joined before the members go.
            const std::lock_guard Lock(Guard);
            bEnds = true;
        }
        Changed.notify_all();
        if (Worker.joinable())
        {
            Worker.join();
        }
    }

    double GetLength() const { return bFailed ? 0.0 : File.GetFrameCount() / File.GetFrameRate(); }

    // Returns whether this needs another picture than before.
    bool MoveTo(int Round, double PlayTime)
    {
        if (bFailed)
        {
            return false;
        }
        const auto Frame = static_cast<std::int64_t>(PlayTime * File.GetFrameRate());
        const std::lock_guard Lock(Guard);
        // With 100 frames at 25 a second, second 1 of round 2 is frame 225. The bound holds the
        // last frame once the time has passed the end.
        const std::int64_t Before = std::exchange(Wanted, Round * File.GetFrameCount() + std::min(Frame, File.GetFrameCount() - 1));
        if (Wanted == Before)
        {
            return false;
        }
        Changed.notify_all();
        return true;
    }

    // The picture of the present moment. It waits for the decoder when that is late.
    const Texture* GetPicture()
    {
        std::unique_lock Lock(Guard);
        // A failure ends the wait too; then the last picture stays, or null is returned if the
        // film never opened.
        Changed.wait(Lock, [&] { return bFailed || ShownFrame == Wanted || ReadyFrame == Wanted; });
        if (ShownFrame != Wanted && ReadyFrame == Wanted)
        {
            Shown->Update(Ready);
            ShownFrame = Wanted;
            Changed.notify_all();
        }
        return Shown.get();
    }

private:
    void Work()
    {
        Image Picture = Ready;
        std::unique_lock Lock(Guard);
        // At first ShownFrame is -1 and Wanted 0, so frame 0 is decoded before the film is played.
        const auto GetNext = [&] { return ShownFrame == Wanted ? Wanted + 1 : Wanted; };
        while (!bFailed)
        {
            Changed.wait(Lock, [&] { return bEnds || ReadyFrame != GetNext(); });
            const std::int64_t Next = GetNext();
            // Decoding runs without the lock, so MoveTo needn't wait for it. Picture is the
            // worker's own until the swap.
            Lock.unlock();
            const bool bRead = ReadUpTo(Next);
            if (bRead)
            {
                File.CopyFrame(Picture);
            }
            Lock.lock();
            if (bRead)
            {
                std::swap(Picture, Ready);
                ReadyFrame = Next;
            }
            // This ends the loop on closing as well, since ReadUpTo then returns false.
            bFailed = !bRead;
            Changed.notify_all();
        }
    }

    // False where the file is damaged, and when the film is closed.
    bool ReadUpTo(std::int64_t Frame)
    {
        const std::int64_t Length = File.GetFrameCount();
        // A new round starts the file again. With 100 frames, going from 99 to 100 rewinds, leaves
        // LastRead at 99 and reads one frame. Within a round, reading only goes forward.
        if (Frame / Length != LastRead / Length)
        {
            File.Rewind();
            LastRead = Frame / Length * Length - 1;
        }
        while (!bEnds && LastRead < Frame && File.ReadFrame())
        {
            ++LastRead;
        }
        return !bEnds && LastRead == Frame;
    }

    FilmFile File;
    std::int64_t LastRead = -1;
    std::shared_ptr<Texture> Shown;
    std::atomic<bool> bFailed;
    std::atomic<bool> bEnds = false;

    std::mutex Guard; // of what follows
    std::condition_variable Changed;
    std::int64_t Wanted = 0;
    std::int64_t ShownFrame = -1;
    std::int64_t ReadyFrame = -1;
    Image Ready;
    std::thread Worker;
};

Film::Film()
{
    SetProcessing(true);
}

Film::~Film() = default;

void Film::Open(const std::string& NewPath)
{
    Path = NewPath == "none" ? "" : NewPath;
    // Waits until the old film's thread has ended.
    Held.reset();
    bPlays = false;
    PlayTime = 0.0;
    Round = 0;
    const std::filesystem::path File = Program::Get().GetResource(Path);
    if (HasFile() && std::filesystem::exists(File))
    {
        Held = std::make_unique<Decoder>(File);
    }
    Redraw();
}

void Film::Play()
{
    if (PlayTime > 0.0)
    {
        PlayTime = 0.0;
        // The decoder can't go back within a round, so a replay counts as a new one.
        ++Round;
    }
    bPlays = true;
    bPaused = false;
    Redraw();
}

// Returns whether the film has ended with this.
bool Film::Advance(double Seconds)
{
    const double Length = Held ? Held->GetLength() : StandInSeconds;
    PlayTime += Seconds;
    if (PlayTime < Length)
    {
        return false;
    }
    // With a length of 10, 10.2 seconds become 0.2 in the next round. A length of 0 is kept out,
    // as fmod would give no number.
    if (bLoops && Length > 0.0)
    {
        PlayTime = std::fmod(PlayTime, Length);
        ++Round;
        return false;
    }
    if (Held && Length == 0.0)
    {
        Print("ERROR: the film can't be played: ", Path);
    }
    bPlays = false;
    return true;
}

void Film::OnFrame(double Delta)
{
    const bool bEnded = IsPlaying() && Advance(Delta * Speed);
    if (Held && Held->MoveTo(Round, PlayTime))
    {
        Redraw();
    }
    // The listener comes last, because it may open or start a film and so change what is used
    // above.
    if (bEnded && EndListener)
    {
        const auto Listener = EndListener; // it may set another one
        Listener();
    }
}

void Film::OnDraw(Canvas& Target) const
{
    // PlayTime isn't reset at the end, so a film that has ended still counts as started and its
    // last picture stays.
    const bool bStarted = bPlays || PlayTime > 0.0;
    if (bStarted && Held)
    {
        if (const Texture* Picture = Held->GetPicture())
        {
            Target.Picture(*Picture, {{}, Size});
        }
    }
    else if (bStarted && HasFile() && StandInSeconds > 0.0)
    {
        Target.Card({{}, Size}, std::filesystem::path(Path).stem().string());
    }
}
