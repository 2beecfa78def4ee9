/*
 * Takes the player through the harbour into a special sea and back. A derived class supplies the
 * tab, the contents and, if need be, its own FindNextButton, while TeachAsync keeps the order:
 * harbour, tab, enter button, trip, return. Whether the trip has begun or ended is read from
 * Harbour leaving the top and coming back to it.
 */
using Quellor.Art.Scene;
using Quellor.Game.EventSeas.SecretSea.Harbour;
using Quellor.Game.MasterData;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>A trip to one of the special seas.</summary>
/// <param name="first">How the cat feels at the news, before the trip and after it.</param>
public abstract class TutorialFlow_SecretSeaBase(int achievementGid, CatMood first, CatMood sail, CatMood end) : TutorialFlowRunner(achievementGid)
{
    const int Entered = 3, IsBack = 4;

    public sealed override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => OpenedSecretSeaContent;

    /// <summary>Of the harbour's tabs.</summary>
    protected abstract int TabIndex { get; }

    protected abstract IReadOnlyList<ContentType> OpenedSecretSeaContent { get; }

    protected override bool IsDone => IsReached && !IsUnderWay && (IsTop(Harbour) || IsTop(Deck));

    /// <summary>
    /// Looked up at each use, and null while the tabs can't be found or the sheet is of another
    /// type. TabIndex counts from 0 and must lie within SheetControllers.
    /// </summary>
    SecretSeaSheet? Sheet => TabsOf(Harbour)?.SheetControllers[TabIndex] as SecretSeaSheet;

    protected override void SetFlowSequence()
    {
        OpenContents(0);
        FlowSequenceList.AddRange([SetSecretSeaSidePopup, FindTab, FindEnterButton, WaitForEndSecretSea, FindNextButton]);
    }

    protected override async Task TeachAsync()
    {
        await LeadTo(Harbour, 1, first, static () => Door(ContentType.SecretSea), again: 5);
        Next(SetSecretSeaSidePopup);
        await LeadToTab(FindTab);
        Next(FindEnterButton);
        await Say(3, sail);
        await WaitFor(Entered);
        // Must come after Entered: before that Harbour is still on top, and IsBack would be
        // signalled at once.
        Next(WaitForEndSecretSea);
        await WaitFor(IsBack);
    }

    protected override async Task PraiseAsync()
    {
        if (!IsOpen(Harbour)) return;
        StaysIn(Harbour);
        // The method is virtual, so an override is what runs here.
        Next(FindNextButton);
        await Say(4, end);
    }

    void SetSecretSeaSidePopup() => WatchTab(Harbour, TabIndex);

    void FindTab() => IndicateTab(Harbour, TabIndex);

    void FindEnterButton()
    {
        Indicate(() => Sheet?.EnterButton);
        SignalWhen(static () => !IsTop(Harbour), Entered);
    }

    void WaitForEndSecretSea() => SignalWhen(static () => IsTop(Harbour), IsBack);

    protected virtual void FindNextButton() => Indicate(() => Sheet?.NextStageButton);
}
