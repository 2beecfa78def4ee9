using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>How many tickets are to bring their rewards without a trip.</summary>
public sealed class SaveUsSkipPopupController : BrinefoldPopupController
{
    const string MonsterParamKey = "monster";
    static readonly SKRect Row = new(0, 92, 648, 188), Rewards = new(0, 204, 648, 380);

    [Inject] readonly SaveUsMonsterSkipUseCase _skip = null!;

    SaveUsBaseViewModel _monster = null!;
    Picture _facts = null!;
    StepButton _less = null!, _more = null!;
    PaperButton _answer = null!;
    int _count = 1;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CurrenciesOnly(_monster.Token, MasterData.CurrencyType.VeskoCoin);

    public static void Open(SaveUsBaseViewModel monster)
    {
        var parameters = NavigationHelper.SpawnParam();
        parameters[MonsterParamKey] = monster;
        NavigationHelper.PushPopup("SaveUsSkipPopup", parameters);
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_EVENT_SKIP"), Icon = CurrencyIcons.Ticket, ContentHeight = 380,
            Content =
            [
                new Label(LocalizeHelper.FromDescription("DESC_MONSTER_SKIP")) { Area = new(0, 0, 648, 80), Size = 25, Wraps = true, Align = Alignment.MiddleCenter },
                _facts = new Picture(Paint) { Anchor = Anchor.Fill },
                _less = new StepButton(-1, Row.Left + 48, Row.MidY) { Click = () => Choose(_count - 1) },
                _more = new StepButton(1, Row.Right - 48, Row.MidY) { Click = () => Choose(_count + 1) },
            ],
            Answers = [_answer = new PaperButton { Click = Skip }],
        },
    ];

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        _monster = parameters.GetValue<SaveUsBaseViewModel>(MonsterParamKey) ?? throw new NavigationException("Which monster?");
        Choose(_monster.Tickets);
        return base.OnPrepareAsync(parameters);
    }

    void Choose(int count)
    {
        _count = Math.Clamp(count, 1, Math.Max(1, _monster.Tickets));
        _less.Interactable = _count > 1;
        _more.Interactable = _count < _monster.Tickets;
        _answer.Text = LocalizeHelper.FromDescription("DESC_EVENT_SKIP_COUNT", _count);
        _facts.Refresh();
    }

    void Skip()
    {
        if (!CanClose) return;
        var rewards = _skip.Execute(_monster, _count);
        OnClickClose();
        if (rewards.Count == 0) return;
        var parameters = NavigationHelper.SpawnParam();
        parameters[ConfirmPopupController.ConfirmPopupParamKey] = new ConfirmPopupParameter(ConfirmType.ReceiveItems, new ReceiveItemsParameter([.. rewards]));
        NavigationHelper.PushPopup(Popup.ConfirmPopup, parameters);
    }

    void Paint(SKCanvas canvas, SKRect area)
    {
        Tray.Draw(canvas, Row, 48);
        var ticket = ItemHelper.GetCurrencySprite(_monster.Ticket);
        for (var i = 0; i < Math.Min(3, _count); i++) ticket?.At(canvas, Row.MidX - 110 + i * 30, Row.MidY + i * 4, 84);
        Lettering.Draw(canvas, $"{_count} / {_monster.Tickets}", Row.MidX + 30, Row.MidY, 40, Theme.Ink, Weight.Figures);
        var rewards = new List<Reward>();
        foreach (var reward in SaveUsMonsterSkipUseCase.RewardsOf(_monster.GetCurrentStageModel(), _count))
            if (ItemHelper.GetItemIconSprite(reward.ItemGlobalIndex) is { } icon) rewards.Add(new(icon, reward.ItemAmount.ToShortString(), "A"));
        RewardTray.Draw(canvas, Rewards, rewards);
    }
}
