using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Templates;
using Quellor.Engine.Ui;
using Quellor.Game.Foundation;

namespace Quellor.Game.Ui.Video;

/// <summary>
/// Plays a short film from the content folder, whatever the game's speed. After an intro it can go on for ever between two frames.
/// Frames are decoded aside; a slow machine leaves some out.
/// </summary>
public sealed class VideoController : Image
{
    FilmReader? _video;
    string _name = "";
    int _shownFrame = -1;
    bool _isReading;

    public int RepeatSectionStartFrame { get; set; } = 38;
    public int RepeatSectionEndFrame { get; set; } = 82;
    /// <summary>The film counts as done from here on; -1: only at its end.</summary>
    public int ForceEndFrame { get; set; } = -1;
    public bool IsRepeatSection { get; set; }

    /// <summary>The intro is over: from here on the film fills its place.</summary>
    public bool IsCoverScreen { get; set; }

    public bool IsPrepared => _video is not null;
    public bool IsPlaying { get; private set; }
    public bool IsLooping { get; private set; }
    public bool IsDone { get; private set; }

    // Seconds.
    public double Time { get; private set; }
    public double Duration => _video?.Ends[^1] ?? 0;

    /// <summary>0 to 1.</summary>
    public double NTime => IsPrepared ? Time / Duration : 0;

    public int Frame
    {
        get
        {
            if (_video is null) return 0;
            var at = Array.BinarySearch(_video.Ends, Time);
            return Math.Min(at < 0 ? ~at : at + 1, _video.Ends.Length - 1);
        }
    }

    /// <summary>Ends when the film can be played; <see cref="IsPrepared"/> tells whether it can.</summary>
    public async Task LoadVideo(string name)
    {
        if (_name == name) return;
        Close();
        _name = name;
        try
        {
            var video = await Worker.RunAsync(() => new FilmReader(Path.Combine(Resources.Folder, "videos", Path.GetFileName(name))));
            if (IsAlive && _name == name) _video = video;
            else video.Dispose();
        }
        catch (Exception error)
        {
            Log.Error(nameof(VideoController), "video player error: " + error.Message);
            if (_name == name) _name = "";
        }
    }

    public void PlayVideo()
    {
        IsDone = IsCoverScreen = false;
        if (!IsPrepared) return;
        if (Time >= Duration) Time = 0;
        IsPlaying = true;
    }

    public void StopVideo()
    {
        IsCoverScreen = IsPlaying = false;
        Time = 0;
    }

    public void PauseVideo() => IsPlaying = false;

    public void RestartVideo()
    {
        PauseVideo();
        Seek(0);
    }

    /// <param name="nTime">0 to 1.</param>
    public void Seek(float nTime) => Time = Math.Clamp(nTime, 0, 1) * Duration;

    public void LoopVideo(bool toggle) => IsLooping = toggle;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_video is null) return;
        if (IsPlaying) Advance(GameLoop.Current.Clock.UnscaledDelta);
        if (!_isReading && Frame != _shownFrame) ShowAsync(_video, Frame).Forget();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Close();
    }

    void Advance(double seconds)
    {
        Time += seconds;
        var isForcedToEnd = ForceEndFrame >= 0 && Frame >= ForceEndFrame;
        if (isForcedToEnd) IsDone = true;
        else
        {
            if (Frame >= RepeatSectionStartFrame) IsCoverScreen = true;
            if (IsRepeatSection && Frame >= RepeatSectionEndFrame) Time = RepeatSectionStartFrame > 0 ? _video!.Ends[RepeatSectionStartFrame - 1] : 0;
        }
        if (Time < Duration) return;
        IsDone = true;
        if (IsLooping) Time %= Duration;
        else (Time, IsPlaying) = (Duration, false);
    }

    async Task ShowAsync(FilmReader video, int frame)
    {
        _isReading = true;
        try
        {
            var image = await Worker.RunAsync(() => video.Read(frame));
            if (video == _video)
            {
                Source?.Dispose();
                (Source, _shownFrame) = (image, frame);
            }
            else image.Dispose();
        }
        catch (InvalidDataException error)
        {
            Log.Error(nameof(VideoController), "video player error: " + error.Message);
            if (video == _video) (IsDone, IsPlaying, _shownFrame) = (true, false, frame);
        }
        finally
        {
            _isReading = false;
            if (video != _video) video.Dispose();
        }
    }

    void Close()
    {
        // A frame that is being decoded still needs its film, which then ends with it.
        if (!_isReading) _video?.Dispose();
        Source?.Dispose();
        (_video, Source, _name, _shownFrame, Time, IsPlaying) = (null, null, "", -1, 0, false);
    }
}
