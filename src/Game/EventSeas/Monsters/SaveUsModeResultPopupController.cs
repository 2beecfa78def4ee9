/*
 * Shows how a trip to a monster ended: its damage, the wear, the rewards, and a window with the
 * monster at home. OnPrepareAsync reads the last run from the model and must come before all else,
 * since the other methods use _run and _monster. The scene is painted on a worker and may arrive
 * late, so the window starts as plain water and is refreshed when ShowSceneAsync has the sprite.
 * From then on the popup owns the sprite and disposes it.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Foundation;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>After a trip to a great monster.</summary>
public sealed class SaveUsModeResultPopupController : TripResultPopupController
{
    public const string MonsterParamKey = "monster", SceneParamKey = "scene";

    SaveUsBaseViewModel _monster = null!;
    SaveUsRunResult _run = null!;
    Picture _window = null!;
    Sprite? _scene;

    /// <summary>A whole sea with its monster takes most of a second. Begun when the trip ends, it is ready for the popup.</summary>
    public static Task<Sprite> PaintSceneAsync(SaveUsBaseViewModel model)
    {
        // Read before the work goes to the worker, so a later run can't change which sea and pose
        // are painted.
        var (sea, isWon) = (MonsterLook.SeaOf(model), model.LastRun is { IsWon: true });
        return Worker.RunAsync(() =>
        {
            using var monster = MonsterLook.Make(model);
            // Dizzy, not dead; or cheerful, when it is still there.
            var pose = isWon ? monster.Defeated.At(0.8f) : monster.Idle.At(1);
            return new Sprite(Window, 1.25f, canvas => MonsterPicture.AtHome(canvas, Window, sea, monster, pose, 1));
        });
    }

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        _monster = parameters.GetValue<SaveUsBaseViewModel>(MonsterParamKey) ?? throw new NavigationException("Whose result?");
        _run = _monster.LastRun ?? throw new NavigationException("There was no trip.");
        _window = new Picture(PaintWindow) { Bleed = 4 };
        AddChild(Sheet(LocalizeHelper.FromName(_run.IsWon ? "NAME_MONSTER_WON" : "NAME_MONSTER_LOST"), MonsterLook.Of(_monster).Sign, _window));
        // Only a win gets a seal. It names the newly opened stage, or else counts the wins on this
        // one; stages count from 1 and the list from 0, hence the minus one.
        if (_run.IsWon)
            AddChild(new ResultSeal(_run.OpenedStage > 0
                ? LocalizeHelper.FromDescription("DESC_EVENT_STAGE_OPEN", _run.OpenedStage)
                : LocalizeHelper.FromDescription("DESC_MONSTER_STAGE_WON", _monster.Stages[_run.Stage - 1].ClearCount)));
        // Not awaited, so the popup can open while the painting still runs.
        ShowSceneAsync(parameters.GetValueOrDefault<Task<Sprite>?>(SceneParamKey, null, logWarning: false) ?? PaintSceneAsync(_monster)).Forget();
        return base.OnPrepareAsync(parameters);
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        AudioHelper.Play(_run.IsWon ? Fx.EFFECT_MONSTER_GIVE_IN : Fx.EFFECT_MONSTER_AWAY);
        CountTo(_run.Damage, static amount => amount.ToShortString());
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Still null if the popup goes before the painting is done; ShowSceneAsync then disposes
        // the late sprite.
        _scene?.Dispose();
    }

    /// <summary>
    /// The wear is rounded down, so a monster at 99.9% is not shown as fully worn.
    /// </summary>
    protected override (string ScoreTitle, string OtherTitle, string Other) ReadFacts() => (
        LocalizeHelper.FromName("NAME_EVENT_DAMAGE"),
        LocalizeHelper.FromName(_run.IsWon ? "NAME_MONSTER_WORN" : "NAME_MONSTER_STAYS_WORN"), $"{Math.Floor(_run.WornDown * 100)}%");

    protected override IReadOnlyList<UiObject> ShowRewards(SKRect room)
    {
        var rewards = TrayRewards.Of(_run.Rewards, "A", "S");
        var tray = new RewardTrayView(room, rewards);
        if (rewards.Count > 0) return [tray];
        // Painted: what helps stands out in it.
        var line = LocalizeHelper.FromDescription(_run.WornDown < 0.01 ? "DESC_MONSTER_UNMOVED" : "DESC_MONSTER_LOST");
        return [tray, new Picture((canvas, area) => Words.Block(canvas, line, area.Inset(24, 76), 25, Theme.InkSoft, align: SKTextAlign.Center)) { Area = room }];
    }

    async Task ShowSceneAsync(Task<Sprite> painting)
    {
        var scene = await painting;
        // The popup may have been closed during the wait, and its OnDestroyed has then already
        // run.
        if (!IsAlive)
        {
            scene.Dispose();
            return;
        }
        _scene = scene;
        _window.Refresh();
    }

    void PaintWindow(SKCanvas canvas, SKRect area)
    {
        if (_scene is not null)
        {
            MapCard.Window(canvas, area, _scene);
            return;
        }
        using var frame = Curve.Round(area, 14);
        Paper.Fill(canvas, frame, MonsterLook.Of(_monster).Water.Lift(0.3f), MonsterLook.Of(_monster).Water);
    }
}
