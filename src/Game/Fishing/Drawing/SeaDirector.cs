using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>Turns what the actors do into what is seen of it at this moment. Fish, line, angler and effects have directors of their own.</summary>
sealed class SeaDirector : IDisposable
{
    /// <summary>Seconds; later times are too coarse for smooth movement. All land stands where it began by then.</summary>
    const double LongestTime = 20_000;

    readonly FishingStage _stage;
    readonly LineDirector _line;
    readonly AnglerDirector _angler;

    public SeaDirector(FishingStage stage, FishingShareData shareData)
    {
        _stage = stage;
        Fish = new FishDirector(stage, shareData, Now);
        _line = new LineDirector(stage.Character, shareData, Now);
        _angler = new AnglerDirector(stage.Character, Now);
        Effects = new EffectDirector(stage, shareData, Now);
    }

    public Moment Now { get; } = new();
    public LastBlows LastBlows { get; private set; }

    public FishDirector Fish { get; }
    public EffectDirector Effects { get; }

    /// <summary>In this order: the line hangs on the fish, and the angler on the line.</summary>
    public void Direct()
    {
        Now.Time = (float)((GameLoop.Current.Clock.Time - _stage.Environment.StartedAt) % LongestTime);
        LastBlows = LastBlows.Of(_stage.Floaters.Floaters);
        Now.ShipX = Ship.HomeX + _stage.Ship.Offset;
        Now.SinceBox = _stage.Ship.SinceLanding;
        Now.Cheer = _stage.Ship.Cheer;
        Fish.Direct(LastBlows);
        _line.Direct();
        _angler.Direct(LastBlows.Angler);
        Effects.Direct();
    }

    public void Dispose()
    {
        Fish.Dispose();
        Effects.Dispose();
    }
}
