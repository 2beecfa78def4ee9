using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Foundation;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>What a trip to a monster has come to. Everything on it is the player's already.</summary>
public sealed class SaveUsModeResultPopupController : BrinefoldPopupController
{
    public const string MonsterParamKey = "monster", SceneParamKey = "scene";

    const float PictureHeight = 306, CountSeconds = 0.4f;
    static readonly SKRect Window = new(0, 0, 888, PictureHeight), Facts = new(0, PictureHeight + 16, 888, PictureHeight + 100), Rewards = new(0, PictureHeight + 114, 888, PictureHeight + 304);

    SaveUsBaseViewModel _monster = null!;
    SaveUsRunResult _run = null!;
    Picture _window = null!;
    Label _damage = null!;
    Sprite? _scene;
    ResultSeal? _seal;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    /// <summary>A whole sea with its monster takes most of a second. Begun when the trip ends, it is ready for the popup.</summary>
    public static Task<Sprite> PaintSceneAsync(SaveUsBaseViewModel model)
    {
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
        AllowBgClose = false;
        AddChild(new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName(_run.IsWon ? "NAME_MONSTER_WON" : "NAME_MONSTER_LOST"), Icon = MonsterLook.Of(_monster).Sign,
            SheetWidth = PopupArt.Medium, ContentHeight = Rewards.Bottom + 8, HasCloseButton = false,
            Content =
            [
                _window = new Picture(PaintWindow) { Area = Window, Bleed = 4 },
                new Picture(PaintFacts) { Area = Facts },
                _damage = new Label { Area = new(Facts.Left + 190, Facts.Top, Facts.MidX - 32, Facts.Bottom), Size = 40, Weight = Weight.Heavy, Align = Alignment.MiddleRight, Color = Theme.Coral.Sink(0.08f) },
                new Picture(PaintRewards) { Area = Rewards },
            ],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_EVENT_SAIL_HOME"), Click = OnClickClose }],
        });
        if (_run.IsWon) AddChild(_seal = new ResultSeal(LocalizeHelper.FromDescription(_run.OpenedStage > 0 ? "DESC_EVENT_STAGE_OPEN" : "DESC_MONSTER_STAGE_WON", _run.OpenedStage > 0 ? _run.OpenedStage : _monster.Stages[_run.Stage - 1].ClearCount)));
        ShowSceneAsync(parameters.GetValueOrDefault<Task<Sprite>?>(SceneParamKey, null, logWarning: false) ?? PaintSceneAsync(_monster)).Forget();
        return base.OnPrepareAsync(parameters);
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        AudioHelper.Play(_run.IsWon ? Fx.EFFECT_MONSTER_GIVE_IN : Fx.EFFECT_MONSTER_AWAY);
        _damage.PlayNumberAnimation(amount => _damage.Text = amount.ToShortString(), 0, _run.Damage, CountSeconds);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _scene?.Dispose();
    }

    async Task ShowSceneAsync(Task<Sprite> painting)
    {
        var scene = await painting;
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

    void PaintFacts(SKCanvas canvas, SKRect area)
    {
        Card(0, LocalizeHelper.FromName("NAME_EVENT_DAMAGE"), "");
        Card(1, LocalizeHelper.FromName(_run.IsWon ? "NAME_MONSTER_WORN" : "NAME_MONSTER_STAYS_WORN"), $"{Math.Floor(_run.WornDown * 100)}%");

        void Card(int column, string title, string value)
        {
            var cell = area.Column(column, 2);
            Panel.Card(canvas, cell, column == 0 ? Tint.Hex("#FFF3C9") : null);
            var room = cell.Inset(24, 0);
            Lettering.Draw(canvas, value, room.Right, room.MidY, 32, Theme.Ink, Weight.Heavy, SKTextAlign.Right);
            Words.Draw(canvas, title, room with { Right = room.Right - 130 }, 25, Theme.InkSoft);
        }
    }

    void PaintRewards(SKCanvas canvas, SKRect area)
    {
        var rewards = new List<Reward>();
        foreach (var reward in _run.Rewards)
            if (ItemHelper.GetItemIconSprite(reward.ItemGlobalIndex) is { } icon) rewards.Add(new(icon, reward.ItemAmount.ToShortString(), rewards.Count == 0 ? "A" : "S"));
        if (rewards.Count > 0) RewardTray.Draw(canvas, area, rewards);
        else
        {
            Tray.Draw(canvas, area);
            Words.Block(canvas, LocalizeHelper.FromDescription("DESC_MONSTER_LOST"), area.Inset(60, 60), 25, Theme.InkSoft, align: SKTextAlign.Center);
        }
    }
}
