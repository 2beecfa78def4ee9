using Quellor.Engine;
using Quellor.Game.Player.Abilities;

namespace Quellor.Game.Growth.Constellations;

/// <summary>
/// Brings what the stars give into the angler's stats and takes it out again. Loading and playing both come through here, so that
/// the totals can't differ.
/// </summary>
public sealed class ConstellationAbilities(ICharacterAbilityManager character)
{
    /// <summary>All that a figure gives as it stands.</summary>
    public void Add(ConstellationModel board)
    {
        foreach (var slot in board.SlotModels)
            if (slot.State == ConstellationSlotState.InJewelry) Add(slot.JewelryModelBase!);
        if (board.Complete) AddCompletion(board);
    }

    public void Add(ConstellationJewelryModelBase jewelry) =>
        Increase("별자리 보석 장착으로 인한 능력치 증가", ConstellationHelper.GetJewerlyApplyAbilitySet(jewelry));

    public void Remove(ConstellationJewelryModelBase jewelry) =>
        Decrease("별자리 장착 해제로 인한 능력치 감소", ConstellationHelper.GetJewerlyApplyAbilitySet(jewelry));

    public void AddCompletion(ConstellationModel board) => Increase("별자리 완성으로 인한 능력치 증가", CompletionOf(board));

    static ApplyAbilitySet CompletionOf(ConstellationModel board) => new(
        AbilityAllocator.Constellation, board.TableData.CompleteAbility, board.TableData.CompleteAbilityRefType, board.TableData.CompleteAbilityValue);

    void Increase(string why, ApplyAbilitySet set)
    {
        Tell(why, set);
        character.IncreaseAbility(set);
    }

    void Decrease(string why, ApplyAbilitySet set)
    {
        Tell(why, set);
        character.DecreaseAbility(set);
    }

    static void Tell(string why, ApplyAbilitySet set) =>
        Log.Verbose("별자리 검수", $"{why} - 능력치 타입:{set.AbilityType} 능력치량:{set.AbilityAmount}, 적용 타입: {set.AbilityRefType}");
}
