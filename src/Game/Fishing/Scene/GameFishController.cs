using System.Numerics;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Scene;

/// <summary>
/// A fish in the water. It swims, bites, fights, flees and flies into the ship's box as the fishing states tell it; it decides
/// nothing.
/// </summary>
public class GameFishController : MovableBehaviour
{
    const int MIN_FIGHTING_FISH_POS_X = -50;
    const int MAX_FIGHTING_FISH_POS_X = -10;
    /// <summary>Farther left, the buttons at the screen's edge would cover it while a panel takes the right side.</summary>
    const int LeastBesidePanel = -27;
    const float FlashSeconds = 0.15f, TumbleSeconds = 0.2f;
    /// <summary>So much of the usual way into the box leads up to the highest point.</summary>
    const int LeapPoints = 2;

    [Inject] readonly GameShipController _gameShip = null!;
    [Inject] readonly FishSetting _fishSetting = null!;
    [Inject] readonly FishingShareData _shareData = null!;
    [Inject] readonly GameEnvironmentViewController _gameEnvironmentViewController = null!;
    [Inject(Optional = true)] readonly GameFollowCameraController? _camera = null;
    [Inject(Optional = true)] readonly GameCameraShakeController? _cameraShake = null;

    double _flashedAt = double.MinValue;

    public GameFishController()
    {
        AddChild(CenterPoint);
        AddChild(FloaterPoint);
        AddChild(MouthPoint);
        TargetHealthGage = HealthGage;
    }

    public SceneObject CenterPoint { get; } = new("Center");
    /// <summary>Where damage floats up.</summary>
    public SceneObject FloaterPoint { get; } = new("Floater");
    /// <summary>Where the line ends.</summary>
    public SceneObject MouthPoint { get; } = new("Mouth");

    public HealthGageController HealthGage { get; } = new();
    /// <summary>The gauge that shows this fish: its own, or that of a boss at the top of the screen.</summary>
    public HealthGageController TargetHealthGage { get; private set; }

    public FishData? FishData { get; private set; }
    public FishAnimatorState AnimatorState { get; private set; } = FishAnimatorState.Swimming;
    /// <summary>Degrees by which the body tilts, counter-clockwise for a fish that looks left.</summary>
    public float Tilt { get; private set; }
    /// <summary>Game time at which it came into view.</summary>
    public double AppearedAt { get; } = GameLoop.Current.Clock.Time;

    /// <summary>1 right after a blow that lights it up.</summary>
    public float Flash => GameLoop.Current.Clock.Time - _flashedAt is >= 0 and < FlashSeconds and var since ? 1 - (float)since / FlashSeconds : 0;

    /// <summary>How often it has swum past as a fish in the background, and after how many times another takes its place.</summary>
    public int EnvironmentMoveCount { get; set; }
    public int MaxEnvironmentMoveCount { get; private set; }

    /// <summary>In the world's units. The size type says how large a kind is; the row's scale tells its variants apart.</summary>
    public static float LengthOf(Fish row) => row.DefaultScale * row.SizeType switch
    {
        0 => 4,
        1 => 5.5f,
        2 => 6.2f,
        _ => 7.6f,
    };

    /// <summary>The actor for a kind of fish. Great monsters have one of their own.</summary>
    public static GameFishController Of(Fish row) => row.SizeType switch
    {
        4 => new GameKrakenController(),
        5 => new GameLeviathanController(),
        6 => new GameHydraController(),
        _ => new GameFishController(),
    };

    public virtual void SetFishData(FishData fishData)
    {
        FishData = fishData;
        // At its tail: the numbers rise from there without covering the gauge above it.
        FloaterPoint.LocalPosition = new(LengthOf(fishData.FishTableData) / 2 + 2.2f, -2);
    }

    public void SetEnvironmentMoveCount() => (EnvironmentMoveCount, MaxEnvironmentMoveCount) = (0, Util.RandomRange(3, 5));

    public void ReplaceHealthGage(HealthGageController gage) => TargetHealthGage = gage;

    public void ShowHealthGauge(bool show) => TargetHealthGage.SetActive(show);

    /// <summary>Cruises past until the lure draws it.</summary>
    public void SetFirstMove()
    {
        var (target, duration) = (new Vector2(WorldPosition.X > -14 ? -50 : 50, WorldPosition.Y), Util.RandomRange(4f, 8f));
        Log.Verbose(nameof(GameFishController), $"SetFirstMove distance: {Vector2.Distance(WorldPosition, target)}, duration: {duration}");
        Swim([target], duration, CancellationToken.None).Forget();
    }

    public virtual Task PathMoveToAsync(Vector2 targetPosition, CancellationToken token)
    {
        PlayAnimation(FishAnimatorState.Running);
        var arrivalSeconds = _fishSetting.TargetFishArrivalSecondsBoundOnSwimming.Draw();
        Log.Verbose(nameof(GameFishController), $"PathMoveToAsync distance: {Vector2.Distance(WorldPosition, targetPosition)}, arrivalSeconds: {arrivalSeconds}");
        return Swim([targetPosition], arrivalSeconds, token);
    }

    /// <summary>Darts to and fro on the hook until the token ends it.</summary>
    public virtual async Task FightingMoveAsync(Vector2 lurePosition, CancellationToken token)
    {
        var goesLeft = lurePosition.X < WorldPosition.X;
        while (!token.IsCancellationRequested)
        {
            var at = WorldPosition;
            var way = Util.RandomRange(5f, 10f) * (goesLeft ? -1 : 1);
            var least = _camera is { MakesRoom: true } ? LeastBesidePanel : MIN_FIGHTING_FISH_POS_X;
            if (at.X <= least + 1) way = Util.RandomRange(15f, 20f);
            else if (at.X >= MAX_FIGHTING_FISH_POS_X) way = -Util.RandomRange(15f, 20f);
            way = Math.Max(way, least - at.X);

            PlayAnimation(way < 0 ? FishAnimatorState.Wring : Util.RandomBool() ? FishAnimatorState.Swimming : FishAnimatorState.Running);
            SetDirect(way < 0);
            TiltTo(way < 0 ? -20 : 0, 0.3f);
            var seconds = Util.RandomRange(0.5f, 2f);
            DoPathMovement([new(at.X + way, at.Y)], seconds, Easing.Linear, token, keepsAngle: true).Forget();
            await Frame.Delay(seconds, token);
            goesLeft = !goesLeft;
        }
    }

    /// <summary>Swims to where the ship takes it out of the water.</summary>
    public Task SetupWaitForLandingAsync(CancellationToken token)
    {
        SetDirect(false);
        PlayAnimation(FishAnimatorState.Swimming);
        Tilt = 0;
        return DoPathMovement([_shareData.GameSea.FishLandingPoint], _fishSetting.ArrivalSecondsOnLanding, Easing.Linear, token, keepsAngle: true);
    }

    public void SetupLanding() => TargetHealthGage.Alpha = 0;

    public virtual void SetupRunaway()
    {
        SetDirect(true);
        TiltTo(0, 0.1f);
        TargetHealthGage.Alpha = 0;
        PlayAnimation(FishAnimatorState.Running);
        Swim([_shareData.GameSea.FishRunningPoint], _fishSetting.ArrivalSecondsOnRunning, CancellationToken.None).Forget();
    }

    /// <summary>Flies in an arc into the ship's box and is gone.</summary>
    public virtual async Task SetupBeforeSuccessAsync(float duration, CancellationToken token)
    {
        SetDirect(false);
        PlayAnimation(FishAnimatorState.Swimming);
        Tilt = -50;
        TiltTo(33, duration);
        _ = Tweens.Run(duration, part => LocalScale = Vector2.Lerp(Vector2.One, new(0.1f), part)).With(Easing.InCirc).On(this, "scale").Until(token);
        await DoPathMovement(CatmullRomSpline.GetPath([WorldPosition, .. _gameShip.FishTargetPositions]), duration, Easing.Linear, token, keepsAngle: true);
        OnComplete_FishCatch();
    }

    /// <summary>A great fish leaps out of the water and hangs before the ship in full size.</summary>
    public void SetupBeforeLanding(float duration, CancellationToken token)
    {
        SetDirect(false);
        PlayAnimation(FishAnimatorState.Swimming);
        Tilt = -50;
        TiltTo(0, duration);
        DoPathMovement(CatmullRomSpline.GetPath([WorldPosition, .. _gameShip.FishTargetPositions.Take(LeapPoints)]), duration, Easing.OutQuad, token, keepsAngle: true).Forget();
    }

    /// <summary>From there it goes head over heels, getting smaller from one place to the next.</summary>
    public async Task TumbleAsync(IReadOnlyList<Vector2> places, CancellationToken token)
    {
        for (var i = 0; i < places.Count; i++)
        {
            var (from, to) = (LocalScale, new Vector2(1 - 0.33f * (i + 1)));
            _ = Tweens.Run(TumbleSeconds, part => LocalScale = Vector2.Lerp(from, to, part)).On(this, "scale").Until(token);
            TiltTo(30 * i + 10, TumbleSeconds);
            await DoPathMovement([places[i]], TumbleSeconds, Easing.Linear, token, keepsAngle: true);
        }
        OnComplete_FishCatch();
    }

    /// <summary>Lights up when the effect of a skill reaches it.</summary>
    public void PlayFlashAnimation() => _flashedAt = GameLoop.Current.Clock.Time + SkillEffectObject.Lead;

    public void PlayAnimation(FishAnimatorState state)
    {
        if (state != FishAnimatorState.None) AnimatorState = state;
    }

    void OnComplete_FishCatch()
    {
        _gameShip.PlayFishBoxAni();
        if (_shareData.IngameFishData is { IsBossFish: true })
        {
            // The whole ship feels it.
            AudioHelper.PlayAtSea(Fx.EFFECT_SEA_RECORD);
            _cameraShake?.Shake();
        }
        _gameEnvironmentViewController.DespawnFish();
    }

    Task Swim(IReadOnlyList<Vector2> points, float seconds, CancellationToken token) => DoPathMovement(points, seconds, Easing.Linear, token);

    void TiltTo(float degrees, float seconds)
    {
        var from = Tilt;
        Tweens.Run(seconds, part => Tilt = from + (degrees - from) * part).On(this, "tilt");
    }
}
