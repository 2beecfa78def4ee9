/*
 * Builds the page where a monster's fight is prepared, with two tabs over its waters: the fight
 * and the board. The base class does all the work and takes title, icon, waters, currencies and
 * both sheets from Monster, which each subclass supplies by injection. Build creates the guest and
 * the tabs and listens for tab changes; OnPush then sets the state for the first tab. Both ways
 * end in ShowTab.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>Where the fight with a great monster is prepared. It waits on the left; the sheet on the right has the fight and the board.</summary>
public abstract class SaveUsPageController : BrinefoldPageController
{
    /// <summary>
    /// The place of the board in both the tab names and SheetControllers; all three must change
    /// together.
    /// </summary>
    const int BingoTab = 1;
    /// <summary>Fills the right side below the head at 1080 lines.</summary>
    const float SheetWidth = 656, SheetHeight = 920, Edge = 24, Tabs = 62;

    CommonTabViewController _tabs = null!;
    BingoGuest _guest = null!;

    /// <summary>
    /// Already read in Build, so it has to be injected by then.
    /// </summary>
    protected abstract SaveUsBaseViewModel Monster { get; }

    protected override StatusBarOption StatusBarOption => StatusBarOption.CurrenciesOnly(Monster.Token, CurrencyType.VeskoCoin);

    protected override IReadOnlyList<UiObject> Build()
    {
        // Hidden at first, as the page opens on the fight unless told otherwise; ShowTab brings it
        // out with the board.
        _guest = new BingoGuest(Monster) { Anchor = Anchor.BottomLeft, AnchoredPosition = new(24, 24), SizeDelta = new(512, 148), Active = false };
        // Stretched over the sheet less 24 on each side: 656 - 48 leaves the 608 that the sheets
        // lay their controls out in.
        _tabs = new CommonTabViewController
        {
            Anchor = Anchor.Fill, SizeDelta = new(-Edge * 2),
            Tabs = new BrinefoldTabToggleContainer(TabLook.Strip, LocalizeHelper.FromName("NAME_MONSTER_FIGHT"), LocalizeHelper.FromName("NAME_MONSTER_BINGO"))
            {
                Anchor = Anchor.TopStrip, SizeDelta = new(0, Tabs),
            },
            SheetControllers = [new SaveUsFightSheet(Monster), new SaveUsBingoSheet(Monster)],
        };
        _tabs.OnChangedSheet += (tab, _) => ShowTab(tab);
        return
        [
            new PageSheet(this)
            {
                Title = LocalizeHelper.FromName(Monster.Monster.NameIndex), Icon = MonsterLook.Of(Monster).Sign, MoneyRoom = 700, Ground = new MonsterWaters(Monster),
                Content =
                [
                    _guest,
                    new Picture((canvas, area) => Panel.Sheet(canvas, area))
                    {
                        Anchor = Anchor.TopRight, SizeDelta = new(SheetWidth, SheetHeight), Bleed = Panel.ShadowRoom,
                        TakesTouches = true,
                        Children = [_tabs],
                    },
                ],
            },
        ];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Called here as well as on tab changes, so that guest and notice are right from the
        // start. Without parameters, or without a tab in them, it is tab 0, the fight.
        ShowTab(parameters?.GetValueOrDefault(TabViewController.TabIndexParamKey, 0, logWarning: false) ?? 0);
    }

    void ShowTab(int tab)
    {
        _guest.Active = tab == BingoTab;
        // The mark sits on the board's tab whichever tab is open, so it also calls the player over
        // from the fight.
        _tabs.Tabs[BingoTab].HasNotice = Monster.CanTurnTile;
    }
}

/// <summary>
/// The three pages differ only in the model that is injected; a further monster needs no more than
/// a class like this and its model.
/// </summary>
public sealed class SaveUsKrakenPageController : SaveUsPageController
{
    [Inject] readonly SaveUsKrakenViewModel _monster = null!;

    protected override SaveUsBaseViewModel Monster => _monster;
}

public sealed class SaveUsLeviathanPageController : SaveUsPageController
{
    [Inject] readonly SaveUsLeviathanViewModel _monster = null!;

    protected override SaveUsBaseViewModel Monster => _monster;
}

public sealed class SaveUsHydraPageController : SaveUsPageController
{
    [Inject] readonly SaveUsHydraViewModel _monster = null!;

    protected override SaveUsBaseViewModel Monster => _monster;
}
