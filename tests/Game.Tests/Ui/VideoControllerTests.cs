/*
 * Plays a short film on a game loop and checks frames, end, repeated section and a missing file.
 * The constructor loads the film, and each test then starts it and runs the loop.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Foundation;
using Quellor.Game.Ui.Video;
using SkiaSharp;

namespace Quellor.Game.Tests.Ui;

/// <summary>With the film that the game brings: 69 frames, 15 a second.</summary>
public sealed class VideoControllerTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly VideoController _video;

    public VideoControllerTests()
    {
        // Set before the film is loaded, so that loading is finished when LoadVideo returns. The
        // switch is static, which is why Dispose turns it off again.
        Worker.WorksAtOnce = true;
        _video = _loop.Stage.Add(new VideoController { RepeatSectionStartFrame = 15, RepeatSectionEndFrame = 30 });
        _video.LoadVideo("gulls-gift.webp");
    }

    public void Dispose()
    {
        _loop.Dispose();
        Worker.WorksAtOnce = false;
    }

    [Fact]
    public void A_film_plays_to_its_end_in_its_own_time()
    {
        // A stopped game clock must not hold up the film: 1.7 seconds at 15 frames are 25.5, so
        // frame 25 is shown.
        _loop.Clock.Scale = 0;
        _video.PlayVideo();
        _loop.Run(0.5);
        var early = Pixel();
        _loop.Run(1.2);
        Assert.Equal(25, _video.Frame);
        Assert.NotEqual(early, Pixel());

        // All 69 frames take 4.6 seconds, and 5.7 have passed by now. Playing again starts from
        // the beginning, hence the same early pixel.
        _loop.Run(4);
        Assert.True(_video is { IsDone: true, IsPlaying: false, NTime: 1 });
        _video.PlayVideo();
        _loop.Run(0.5);
        Assert.True(_video is { IsDone: false, IsPlaying: true });
        Assert.Equal(early, Pixel());
    }

    [Fact]
    public void A_section_repeats_after_the_intro()
    {
        _video.IsRepeatSection = true;
        _video.PlayVideo();
        _loop.Run(0.9);
        Assert.False(_video.IsCoverScreen);
        // Runs eleven seconds, far longer than the film, so only the repeated section can keep it
        // going.
        for (var i = 0; i < 100; i++)
        {
            _loop.Run(0.11);
            Assert.InRange(_video.Frame, 14, 30);
        }
        Assert.True(_video is { IsCoverScreen: true, IsDone: false });

        // The section takes about a second, so frame 20 comes by in this run and ends the film.
        _video.ForceEndFrame = 20;
        _loop.Run(1);
        Assert.True(_video.IsDone);
    }

    [Fact]
    public void A_film_that_is_missing_is_never_ready()
    {
        _video.LoadVideo("nothing.webp");
        _video.PlayVideo();
        _loop.Run(0.1);
        Assert.True(_video is { IsPrepared: false, IsPlaying: false, Source: null });
    }

    /// <summary>Of the sky where the gull comes in.</summary>
    SKColor Pixel()
    {
        using var bitmap = SKBitmap.FromImage(_video.Source!);
        return bitmap.GetPixel(1000, 260);
    }
}
