/*
 * Leads the player to Tailwinds and lets the first coin buff there be started for free. TeachAsync
 * points at the button that opens the view and then hands over to UseCoinBuff, which gives the
 * press on the buff's ad button another action. With RemoveAds unlocked, the buff is used during
 * SetFlowSequence instead.
 */
using Quellor.Art.Scene;
using Quellor.Game.App.Settings;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.MasterData;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>The first tailwind is free.</summary>
public sealed class TutorialFlow_UseCoinBuff(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => [ContentType.CoinBuff];

    protected override void SetFlowSequence()
    {
        OpenContents(0);
        FlowSequenceList.AddRange([FindCoinBuffButton, UseCoinBuff]);
        // Who has all of them for good finds no button to press.
        if (ConfigHelper.UnlockedGameSystem[GameSystem.RemoveAds]) Container.Resolve<BuffViewModel>().UseCoinBuffOnTutorial(0);
    }

    protected override async Task TeachAsync()
    {
        Next(FindCoinBuffButton);
        await LeadTo(Tailwinds, 1, CatMood.Musing, again: 4);
        Next(UseCoinBuff);
        await Say(2, CatMood.Pointing);
    }

    protected override async Task PraiseAsync()
    {
        Indicate(static () => CloseOf(Tailwinds));
        await Say(3, CatMood.Cheering);
    }

    void FindCoinBuffButton() => Indicate(static () => Buffs()?.CoinBuffButton);

    /// <summary>
    /// First() is asked again at the press rather than kept, so a view made anew in between is the
    /// one that gets the call.
    /// </summary>
    void UseCoinBuff() => Give(static () => First()?.AdsButton, Done, static () => First()?.DoOnSuccessTutorial());

    static CoinBuffActivator? First() => View<BuffPopupController>(Tailwinds)?.BuffInfos[0];
}
