using Quellor.Art.Scene;
using Quellor.Engine.Ui;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using Quellor.Game.Shop.Draws;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>A first free draw of one kind of gear. Until then the page has nothing else to press.</summary>
public sealed class TutorialFlow_EquipmentGacha : TutorialFlowRunner
{
    /// <summary>The one in the middle.</summary>
    const int FreeDraw = 1;
    /// <summary>After so many more goals the gear is worn, or wanted by nobody.</summary>
    const int GoalsToWear = 3;

    readonly List<GachaType> _accessibleGachaType;
    readonly CatMood _first;
    GachaPageController? _gachaPage;
    bool _isBack;

    /// <param name="first">How the cat feels about these bottles.</param>
    public TutorialFlow_EquipmentGacha(
        int achievementGid, GachaType myGachaType, IEnumerable<ContentType> openedContentTypeInThisFlow, IEnumerable<GachaType> accessibleGachaType, CatMood first) : base(achievementGid)
    {
        (MyGachaType, OpenedContentTypeInThisFlow, _accessibleGachaType, _first) = (myGachaType, [.. openedContentTypeInThisFlow], [.. accessibleGachaType], first);
        IgnoreCompareToAcheivement = true;
    }

    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow { get; }

    /// <summary>What it teaches to draw.</summary>
    public GachaType MyGachaType { get; }

    protected override bool IsDone => _isBack && IsGiftTaken && (!ShowsHowToWear || IsTop(Gear));

    /// <summary>Whoever comes late still gets the present.</summary>
    protected override bool IsOvertaken => IsGiftTaken && Goals.InProgressMainAchievementGid > AchievementGid + GoalsToWear;

    /// <summary>Only the first piece of all needs to be told about, and only until it is worn: it is offered on deck as well.</summary>
    bool ShowsHowToWear => MyGachaType == GachaType.Rod && Container.Resolve<EquipmentViewModel>().EquippedEquipments[EquipmentType.Rod]?.EquipmentTableData.ItemGrade == ItemGradeType.D;

    int Tab => MyGachaType - GachaType.Rod;

    public override void SetFlowSkip() => TutorialState.AddAccessibleGachaType(_accessibleGachaType);

    public override void EndTutorialFlow()
    {
        TutorialState.EndIndicatorLock();
        base.EndTutorialFlow();
    }

    protected override void SetFlowSequence()
    {
        OpenContents(0);
        TutorialState.AddAccessibleGachaType(_accessibleGachaType);
        FlowSequenceList.AddRange([SetGachaPage, FindTab, FindGachaButton, FindCloseButton]);
        if (TutorialFlowModel.FlowSequence > 0) return;
        // Until the bottles are open, the light stays on their door.
        TutorialState.SetAllowIndicatorChange(false);
        TutorialState.SetTutorialIndicatorType(TutorialIndicatorType.Gacha, force: true);
    }

    protected override async Task TeachAsync()
    {
        if (!IsGiftTaken)
        {
            await LeadTo(Bottles, 1, _first, static () => Door(ContentType.Gacha), again: 5);
            Next(SetGachaPage);
            await LeadToTab(FindTab);
            Next(FindGachaButton);
            await Say(3, CatMood.Pointing);
            await WaitFor(Done);
        }
        if (IsOpen(Bottles) && !_isBack)
        {
            StaysIn(Bottles);
            await Calm();
            Next(FindCloseButton);
            await Say(4, CatMood.Cheering);
            await WaitForPushView(Deck);
        }
        _isBack = true;
        TutorialState.EndIndicatorLock();
        if (ShowsHowToWear) await LeadTo(Gear, 6, CatMood.Explaining, static () => Door(ContentType.Equipment));
    }

    void SetGachaPage()
    {
        _gachaPage = View<GachaPageController>(Bottles)!;
        var buttons = new List<Selectable>();
        _gachaPage.GetAllInChildren(buttons);
        Lock(_gachaPage, buttons);
        DetectPoppedView(_gachaPage, () => Signal(Closed));
        Watch(() => _gachaPage.TabButtons.Chosen == Tab);
    }

    void FindTab()
    {
        var tab = _gachaPage!.TabButtons[Tab];
        Unlock(tab);
        Indicate(() => tab);
    }

    void FindGachaButton()
    {
        var button = _gachaPage!.GachaButtons[FreeDraw];
        Unlock(button);
        Give(() => button, Done, () => _gachaPage.OnGachaButton_Click(FreeDraw, true), () => _gachaPage.WordsOf(FreeDraw));
    }

    void FindCloseButton()
    {
        Unlock();
        Indicate(static () => CloseOf(Bottles));
    }
}
