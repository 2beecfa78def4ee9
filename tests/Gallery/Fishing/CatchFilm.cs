/*
 * Plays the real game step by step and saves contact sheets of what happens after a fish is
 * beaten. The public Shoot builds one game and runs each matching occasion in it, one after the
 * other. The private Shoot steers the game to the wanted fish with Until, deals the last blow and
 * copies frames into the sheet. Run is the one place where time passes, and it draws into the same
 * surface that the pictures are taken from.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.App;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.States;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Player;
using Quellor.Game.Start;
using SkiaSharp;

namespace Quellor.Gallery.Fishing;

/// <summary>
/// Catches in the real game, twenty pictures a second on one sheet for each second: whether the fish, its card and the news of it
/// are seen one after the other.
/// </summary>
sealed class CatchFilm(string folder) : IDisposable
{
    /// <summary>
    /// Twenty cells of 480 × 270 make a sheet of 1920 × 1350. The game itself is drawn at twice the
    /// cell size, 960 × 540, and scaled down.
    /// </summary>
    const int Columns = 4, Rows = 5, Width = 480, Height = 270;
    /// <summary>Seconds from the last blow until everything has been said.</summary>
    const int Seconds = 7;

    readonly GameLoop _loop = new();
    readonly SKSurface _frame = Sheet(Width * 2, Height * 2), _sheet = Sheet(Columns * Width, Rows * Height);

    /// <param name="IsRare">The next fish is a rare one.</param>
    /// <param name="Rises">It brings the next level.</param>
    sealed record Occasion(string Name, bool IsBoss = false, bool IsRare = false, bool Rises = false);

    static readonly Occasion[] All = [new("fish"), new("rare", IsRare: true), new("level", Rises: true), new("boss", IsBoss: true), new("boss-rare-level", true, true, true)];

    static T Get<T>() where T : class => GameSceneController.Instance.Container.Resolve<T>();
    static FishingShareData Catching => Get<FishingShareData>();

    public void Shoot(string word)
    {
        _loop.Screen.Resize(Width * 2, Height * 2);
        // Keeps the pointer off the screen, so that no control is shown as hovered.
        _loop.Pointer.Move(-100, -100);
        new VisitScene().Build(_loop.Stage.Add(new UiObject { Anchor = Anchor.Fill }), _loop);
        foreach (var skill in Get<CharacterSkillViewModel>().characterSkillDatas.Values.Take(4)) skill.IsGet = true;
        // Matches any part of the name: "rare" films both "rare" and "boss-rare-level".
        foreach (var occasion in All.Where(occasion => occasion.Name.Contains(word, StringComparison.Ordinal))) Shoot(occasion);
    }

    public void Dispose()
    {
        _frame.Dispose();
        _sheet.Dispose();
        _loop.Dispose();
    }

    void Shoot(Occasion occasion)
    {
        var progress = Get<ProgressViewModel>();
        // Waits for a quiet phase before the stage is changed, so that no fight is cut in half.
        Until(FishingFsmState.WaitForHooking);
        progress.GotoNormalModeSpecificStage(1, 3, 1);
        if (occasion.IsBoss) progress.GotoNormalModeSpecificStage(1, 3, progress.WaveCount - 1);
        if (occasion.IsRare) Get<GenerateFishRepository>().UpdateNormalWaveProb(10_000);
        if (occasion.IsRare) Get<GenerateFishRepository>().UpdateBossWaveProb(10_000);
        // The one that bites already was chosen before.
        Until(FishingFsmState.Casting, FishingFsmState.LandingAndCasting);
        Until(FishingFsmState.InFighting);
        // Leaves between 1 and 2 points to the next level, for the catch to supply. With 100
        // required and 40.5 held, 58 are added and 1.5 are missing.
        if (Get<AccountViewModel>() is { } account && occasion.Rises) account.IncreaseExp(Math.Floor(account.RequireExp - account.AccountData.Exp - 1));
        Run(3);
        // One point of health is left, so the next hit in the game ends the fight and the game's
        // own course of events follows.
        if (Catching.TargetFishFightingData is { } fish) fish.HealthSet.DecreaseNowHealth(fish.HealthSet.NowHealth - 1);
        while (Catching.TargetFishFightingData is { IsDead: false }) Run(1 / 60.0);
        for (var second = 0; second < Seconds; second++)
        {
            for (var i = 0; i < Columns * Rows; i++)
            {
                // Three steps of 1/60 s, so twenty cells cover exactly one second.
                Run(0.05);
                using var picture = _frame.Snapshot();
                // Cells fill row by row: i = 6 lands in column 2, row 1, at 960, 270. The sheet is
                // not cleared between seconds, because each round covers all twenty cells.
                _sheet.Canvas.DrawImage(picture, SKRect.Create(i % Columns * Width, i / Columns * Height, Width, Height), new SKSamplingOptions(SKFilterMode.Linear));
            }
            Camera.Save(_sheet, Path.Combine(folder, $"{occasion.Name}-{second}.png"));
        }
    }

    void Until(params FishingFsmState[] phases)
    {
        // The phase is tested before any time passes, so the call returns at once if the game is
        // already there. That is why casting is awaited before fighting: otherwise a fight under
        // way would count.
        while (Get<GameManager>().CurrentMode.CurrentState is var phase && !phases.Contains(phase))
        {
            // Fights in between are shortened to one point of health, and the angler is healed on
            // each step so as not to lose while waiting.
            if (phase == FishingFsmState.InFighting && Catching.TargetFishFightingData is { IsDead: false } fish) fish.HealthSet.DecreaseNowHealth(fish.HealthSet.NowHealth - 1);
            if (Catching.CharacterData is { } angler) angler.RecoveryHealth();
            Run(1 / 60.0);
        }
    }

    /// <summary>What glides does so from one picture to the next: all are drawn.</summary>
    void Run(double seconds)
    {
        // The small tolerance absorbs rounding; a bare comparison with zero could add a step when
        // the remainder is a tiny positive number.
        for (var left = seconds; left > 1e-9; left -= 1 / 60.0)
        {
            _loop.Step(1 / 60.0);
            _loop.Screen.Draw(_frame.Canvas);
        }
    }

    static SKSurface Sheet(int width, int height) => SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
}
