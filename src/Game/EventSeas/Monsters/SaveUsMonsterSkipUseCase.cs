using Quellor.Game.App;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>Lets a stage that was won once be won again without sailing: each ticket brings what wearing the monster down from full health brings.</summary>
public sealed class SaveUsMonsterSkipUseCase(ICurrencyManageable purse, GetItemUseCase getItem) : IUseCase
{
    public static IReadOnlyList<ItemBase> RewardsOf(SaveUsStageModel stage, int count)
    {
        var rewards = new Rewards();
        rewards.Add(stage.DamageReward(), count);
        rewards.Add(stage.ClearReward, count);
        return rewards.Items;
    }

    /// <returns>What it brought: nothing when the stage was never won or the tickets don't suffice.</returns>
    public IReadOnlyList<ItemBase> Execute(SaveUsBaseViewModel monster, int count)
    {
        var stage = monster.GetCurrentStageModel();
        if (count < 1 || stage.ClearCount == 0 || !purse.EnoughCurrency(monster.Ticket, count)) return [];

        purse.VariateCurrency(monster.Ticket, -count);
        var rewards = RewardsOf(stage, count);
        monster.AddClears(stage, count);
        getItem.Execute(rewards);
        BundleHelper.SaveToLocal(true);
        return rewards;
    }
}
