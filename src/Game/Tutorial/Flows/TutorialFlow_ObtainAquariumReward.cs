/*
 * Leads the player to the tank, on to its gold popup and to the collect button there. Each step
 * only moves the paw; nothing is given or signalled, so the lesson ends when the main quest's goal
 * is reached or left behind.
 */
using Quellor.Art.Scene;
using Quellor.Game.Aquarium;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.MasterData;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>Gold of the aquarium.</summary>
public sealed class TutorialFlow_ObtainAquariumReward(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    protected override void SetFlowSequence() => FlowSequenceList.AddRange([FindAquariumButton, FindRewardButtonInAquarium, SetObtainButton]);

    protected override async Task TeachAsync()
    {
        Next(FindAquariumButton);
        // No door is passed here, so the step before has to set the paw on it.
        await LeadTo(Tank, 1, CatMood.Explaining, again: 5);
        Next(FindRewardButtonInAquarium);
        await LeadTo(TankGold, 2, CatMood.Cheering);
        Next(SetObtainButton);
        // The paw stays on the button after these words, until the goal is reached.
        await Say(3, CatMood.Pointing);
    }

    protected override Task PraiseAsync() => Say(4, CatMood.Proud);

    void FindAquariumButton() => Indicate(static () => Door(ContentType.Aquarium));

    void FindRewardButtonInAquarium() => Indicate(static () => View<AquariumPageController>(Tank)?.collectGoldButton);

    void SetObtainButton() => Indicate(static () => View<AquariumGoldRewardCollectPopupController>(TankGold)?.collectButton);
}
