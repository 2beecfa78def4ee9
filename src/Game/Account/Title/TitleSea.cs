/*
 * Plays an endless scene of 16.3 seconds on the title: the angler holds a fish, loses it, casts,
 * pulls and lands the next. OnUpdate advances _act, the place within the round, and Play picks the
 * act for it and writes pose, fish, tackle and splashes into _moment, which Draw then hands to the
 * scene. The acts are joined by shared poses and points, so a changed time or position usually
 * touches its neighbours as well. The scene can be painted ahead by PrepareAsync; the constructor
 * takes it over through Take.
 */
using Quellor.Art.Core;
using Quellor.Art.Fish;
using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Art.Outfits;
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Account.Title;

/// <summary>
/// The ship before a great low sun. The angler holds up a catch, loses it, casts again and lands the next one, for as long as anybody
/// looks.
/// </summary>
public sealed class TitleSea : UiObject
{
    // Seconds at which each part of the little play begins.
    const float Slips = 7, Casts = 9.2f, Bites = 13, Lands = 15, Ends = 16.3f;
    /// <summary>From the start of the throw until the lure leaves the rod.</summary>
    const float Throw = 0.55f;
    /// <summary>From the slip until the fish is back in the water.</summary>
    const float Fall = 0.86f;

    static readonly SeaMap Harbour = SeaMaps.Amber with { Light = Hours.Golden with { SunX = 0.535f, SunHeight = 9.6f, SunSize = 7.5f } };
    static readonly string[] Catches = ["Rosy Fantail", "Coral Jester", "Willow Koi", "Heartail Gourami", "Domino Butter"];

    static readonly AnglerPose Holding = AnglerPose.Idle with { Rod = 236, Bend = -30 };
    static readonly AnglerClip Proud = new(2.4f, true, (0, Holding), (1.2f, Holding with { Lean = 3.5f, Head = -3, Crouch = 0.08f, Rod = 238 }));
    /// <summary>
    /// Its last key at 2.2 seconds falls just on the end of the act, from Slips at 7 to Casts at
    /// 9.2.
    /// </summary>
    static readonly AnglerClip Startled = new(2.2f, false, (0, Holding), (0.2f, Holding with { Lean = 9, Rod = 244, Bend = 16 }), (0.9f, AnglerPose.Idle with { Head = 12 }), (2.2f, AnglerPose.Idle));
    /// <summary>
    /// Ends in Holding after 1.3 seconds, the time from Lands to Ends, and Proud begins in that
    /// same pose, so the round closes without a jump.
    /// </summary>
    static readonly AnglerClip Landing = new(1.3f, false, (0, AnglerPose.Pull), (0.5f, AnglerPose.Lift), (1.3f, Holding));

    static readonly SKPoint Hanging = new(-12.6f, 46.6f), Biting = new(-27, 32), Tired = new(-15, 33);
    const float Length = 7, HangingTilt = 38;
    const string Gear = "RRR";

    /// <summary>
    /// Lets repeated calls of PrepareAsync share one painting until Take clears it.
    /// </summary>
    static Task? _preparing;
    static FishingScene? _prepared;

    readonly FishingScene _scene = Take();
    readonly Moment _moment = new() { Time = 1.5f };
    FishSprite _fish = Make(0);
    Outfit _outfit = Outfit.HarbourDay;
    float _act;
    int _round;

    public TitleSea() => Anchor = Anchor.Fill;

    /// <summary>Painting a sea takes most of a second. A worker does it, best while the game has other things to load.</summary>
    public static Task PrepareAsync() => _preparing ??= Task.Run(() => _prepared = Paint());

    public void Dress(Outfit outfit)
    {
        // The page dresses the angler again with several of its questions; an unchanged outfit
        // costs nothing.
        if (outfit == _outfit) return;
        _outfit = outfit;
        _scene.Dress(AnglerKit.Of(Gear, outfit));
    }

    protected override void OnUpdate()
    {
        var seconds = (float)GameLoop.Current.Clock.UnscaledDelta;
        _moment.Time += seconds;
        var before = _act;
        _act += seconds;
        // Comparing the time before and after the step catches the crossing once a round, however
        // the frames fall. No fish is in sight then: the lost one is gone and the next shows from
        // Bites on. Play runs afterwards and rebuilds the figure, so the disposed sprite isn't
        // drawn.
        if (before < Casts && _act >= Casts)
        {
            _fish.Dispose();
            _fish = Make(++_round);
        }
        // Subtracting keeps the remainder, so 16.31 becomes 0.01 and the rhythm doesn't slip.
        if (_act >= Ends) _act -= Ends;
        Play();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        // Narrow windows see more sky and sea rather than half a ship, but nothing below the sea's bed.
        var half = 21 * MathF.Max(1, 16 / 9f * Height / Width);
        // At 16:9 half is 21 and the centre sits at 51. In a window twice as high as wide, half is
        // about 74.7 and the centre rises to 75.2, which leaves 0.5 below for the sway of 0.25.
        var camera = new Camera(2 + 0.5f * Ease.Wave(_moment.Time, 19), MathF.Max(51, half + 0.5f) + 0.25f * Ease.Wave(_moment.Time, 13), half, Width, Height);
        _scene.Draw(canvas, camera, _moment);
    }

    protected override void OnDestroyed()
    {
        _scene.Dispose();
        _fish.Dispose();
    }

    static FishingScene Paint() => new(Harbour, AnglerKit.Of(Gear));

    static FishingScene Take()
    {
        // A scene goes to one owner, which disposes it in OnDestroyed, so both statics are cleared
        // and the next PrepareAsync paints a new one. With none ready, it is painted here and the
        // caller waits.
        var scene = _prepared ?? Paint();
        (_prepared, _preparing) = (null, null);
        return scene;
    }

    /// <summary>
    /// The remainder wraps the list: with five names, round 5 shows the first again.
    /// </summary>
    static FishSprite Make(int round) => new(FishCatalog.Named(Catches[round % Catches.Length]), 400);

    void Play()
    {
        // Resets what an act may leave unset, so nothing carries over from the frame before. Acts
        // get the time since their own start.
        _moment.Splashes.Clear();
        (_moment.Fish, _moment.Tackle, _moment.Cheer) = (null, Tackle.LureOnRod, 0);
        if (_act < Slips) Hold(_act);
        else if (_act < Casts) Lose(_act - Slips);
        else if (_act < Bites) Cast(_act - Casts);
        else if (_act < Lands) Pull(_act - Bites, Ease.Between(_act, Bites, Lands));
        else Land(_act - Lands, Ease.Between(_act, Lands, Ends));
    }

    void Hold(float time)
    {
        Show(Proud, time, AnglerFace.Laugh);
        // The swing fades in over the first second and out over the last 0.6, so the fish hangs
        // still at Hanging when Land hands over and when Lose takes it on.
        var swing = MathF.Sin(time * 1.9f) * Ease.Between(time, 0, 1) * Ease.Between(time, Slips, Slips - 0.6f);
        Hook(new(Hanging.X + 0.45f * swing, Hanging.Y), HangingTilt + 6 * swing);
        _moment.Cheer = Ease.Between(time, 3, 2);
    }

    /// <summary>Off the hook, a somersault, and home.</summary>
    void Lose(float time)
    {
        Show(Startled, time, time < 1.4f ? AnglerFace.Worried : AnglerFace.Smile);
        // A throw with an upward start: Y climbs from 46.6 to about 47 at 0.15 seconds, then
        // falls. The splash starts at 0.86, but the fish is drawn until Y reaches 20, at about 1.3
        // seconds.
        var at = new SKPoint(Hanging.X - 3.5f * time, Hanging.Y + 6 * time - 20 * time * time);
        if (at.Y > 20) _moment.Fish = Figure(at, HangingTilt - 250 * Ease.InOut(time / Fall)) with { Swim = Swim.Wringing };
        Splash(Hanging.X - 3.5f * Fall, time - Fall);
    }

    void Cast(float time)
    {
        Show(AnglerClip.Cast, time, AnglerFace.Calm);
        // Until the lure leaves, the tackle stays LureOnRod as Play set it; SinceCast then counts
        // from 0.
        if (time < Throw) return;
        (_moment.Tackle, _moment.SinceCast) = (Tackle.LureCast, time - Throw);
        _moment.Slack = 0.8f;
    }

    void Pull(float time, float part)
    {
        var strike = AnglerClip.Hook.Length;
        if (time < strike) Show(AnglerClip.Hook, time, AnglerFace.Strain);
        else Show(AnglerClip.Pull, time - strike, AnglerFace.Strain);
        // Must come before the next line, because Hook sets SinceHook to float.MaxValue and the
        // real time has to replace it.
        Hook(Along(Biting, Tired, Ease.InOut(part)), 12);
        (_moment.SinceHook, _moment.Cheer) = (time, part);
    }

    void Land(float time, float part)
    {
        Show(Landing, time, AnglerFace.Laugh);
        var rise = Ease.Pop(part);
        // Starts at the point and tilt of 12 where Pull ended, and heads for those Hold begins
        // with.
        Hook(Along(Tired, Hanging, rise), Ease.Lerp(12, HangingTilt, rise));
        Splash(Tired.X, time - 0.1f);
        _moment.Cheer = 1;
    }

    void Show(AnglerClip clip, float time, AnglerFace face) => (_moment.Pose, _moment.Face) = (clip.At(time), face);

    void Hook(SKPoint at, float tilt)
    {
        (_moment.Fish, _moment.Tackle, _moment.Slack) = (Figure(at, tilt), Tackle.Fish, 0);
        _moment.SinceHook = float.MaxValue;
    }

    void Splash(float x, float age)
    {
        // A negative age means the splash is still to come, so callers can pass time minus its
        // start without checking.
        if (age >= 0) _moment.Splashes.Add(new(x, age, 1.4f));
    }

    FishFigure Figure(SKPoint at, float tilt) => new(_fish, at, Length) { Facing = -1, Tilt = tilt, Swim = Swim.Running };

    static SKPoint Along(SKPoint a, SKPoint b, float t) => new(Ease.Lerp(a.X, b.X, t), Ease.Lerp(a.Y, b.Y, t));
}
