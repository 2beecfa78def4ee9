/*
 * Answers whether a piece can be enhanced, transcended or fused and at what price, and carries the
 * step out through a use case. The use cases change and save the models; this part then brings
 * abilities and recommendations up to date and calls StateHasChanged. The steps do not repeat the
 * full checks, so a caller must ask the matching Can method first.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Growth.Gear;

/// <summary>Enhancing, transcending and fusing. The screens ask first whether they can.</summary>
public sealed partial class EquipmentViewModel
{
    [Inject] readonly ItemViewModel _itemViewModel = null!;
    [Inject] readonly EquipmentEnhanceToCurrencyUseCase _enhanceToCurrencyUseCase = null!;
    [Inject] readonly EquipmentEnhanceToEquipmentUseCase _enhanceToEquipmentUseCase = null!;
    [Inject] readonly EquipmentTransLevelUpUseCase _transLevelUpUseCase = null!;
    [Inject] readonly EquipmentSyntheticUseCase _syntheticUseCase = null!;
    [Inject] readonly EquipmentAllSyntheticUseCase _allSyntheticUseCase = null!;

    /// <summary>Most gear takes gold, some takes other gear.</summary>
    public static bool IsEnhancedWithGold(EquipmentModel equipment) =>
        TableExtension.GetTableNameByGlobalIndex(equipment.EquipmentTableData.RequireItemGlobalIndexForEnhance) == TableName.Currency;

    /// <summary>
    /// Takes the discount off the same base price that pieces use: a fraction of 0.2 turns 500 into
    /// 400. The floor at 0 keeps a negative discount from raising the price.
    /// </summary>
    public double GetRequireCostForEnhanceToCurrency(EquipmentModel equipment)
    {
        var discount = _characterAbilityManager.GetAbilities()[AbilityType.DecreaseEnhanceCostPercent];
        if (Log.Level <= LogLevel.Verbose) Log.Verbose("능력치 검수", $"강화 비용 감소량(DecreaseEnhanceCostPercent): {discount}");
        var cost = GetRequireCostForEnhanceToEquipment(equipment);
        return cost - Math.Max(cost * FormulaHelper.PercentLerp01Unclamped(discount), 0);
    }

    /// <summary>
    /// Grows evenly with the level: 10 added for each level on a default of 100 costs 150 at level
    /// 5. The cast makes the sum run in double.
    /// </summary>
    public double GetRequireCostForEnhanceToEquipment(EquipmentModel equipment) =>
        (double)equipment.EquipmentTableData.AddedEnhanceCost * equipment.Level + equipment.EquipmentTableData.DefaultEnhanceCost;

    public bool CanEnhanceToCurrency(EquipmentModel equipment) => equipment.CanEnhance && equipment.CanLevelUp(1)
        && _itemViewModel.EnoughCurrency(CurrencyType.Gold, GetRequireCostForEnhanceToCurrency(equipment));

    /// <summary>
    /// Compares against the amount of the required piece, which is looked up by global index and
    /// not by the enhanced piece's own.
    /// </summary>
    public bool CanEnhanceToEquipment(EquipmentModel equipment) => equipment.CanEnhance && equipment.CanLevelUp(1)
        && GetEquipmentAmountByGlobalIndex(equipment.EquipmentTableData.RequireItemGlobalIndexForEnhance) >= GetRequireCostForEnhanceToEquipment(equipment);

    /// <param name="inTutorialEnhance">The first one is free.</param>
    public void EnhanceEquipmentToCurrency(EquipmentModel equipment, bool inTutorialEnhance)
    {
        _enhanceToCurrencyUseCase.Execute(equipment, inTutorialEnhance ? 0 : GetRequireCostForEnhanceToCurrency(equipment));
        HasGrown(equipment);
    }

    public void EnhanceEquipmentToEquipment(EquipmentModel equipment)
    {
        var consumed = GetEquipmentModelByGlobalIndex(equipment.EquipmentTableData.RequireItemGlobalIndexForEnhance);
        _enhanceToEquipmentUseCase.Execute(equipment, consumed, (int)GetRequireCostForEnhanceToEquipment(equipment));
        HasGrown(equipment);
    }

    public bool CanTranscendence(EquipmentModel equipment) => equipment.CanTranscendence
        && _itemViewModel.EnoughCurrency(CurrencyType.TranscendenceStone, equipment.GetTranscendenceCost1)
        && _itemViewModel.EnoughCurrency(CurrencyType.VeskoCoin, equipment.GetTranscendenceCost2);

    public void TranscendenceEquipment(EquipmentModel equipment)
    {
        // An unowned piece is passed over silently, with nothing charged.
        if (!equipment.IsOwned) return;
        _transLevelUpUseCase.Execute(equipment);
        StateHasChanged(true);
    }

    /// <summary>
    /// Looks at the whole amount first, then at what is free. With 8 spares, 4 kept and 5 required,
    /// the amount is enough but only 4 are free, so the skill is given as the reason.
    /// </summary>
    public EquipmentSystheticState CanSyntheticEquipment(EquipmentModel equipment)
    {
        if (!equipment.CanSynthetic) return EquipmentSystheticState.NotEnoughAmount;
        return GetFreeAmount(equipment) >= ItemDefines.RequireAmountForEquipmentSynthetic
            ? EquipmentSystheticState.Avail
            : EquipmentSystheticState.RequireForCharacterSkill;
    }

    /// <summary>Spare pieces that no skill is waiting for.</summary>
    public double GetFreeAmount(EquipmentModel equipment) => Math.Max(0, equipment.Amount - GetKeptAmount(equipment));

    /// <summary>Spare pieces kept back for a skill that isn't learnt yet. The highest grades are never kept.</summary>
    public double GetKeptAmount(EquipmentModel equipment) => equipment.EquipmentTableData.ItemGrade > ItemGradeType.Ggg
        ? 0
        : Math.Min(equipment.Amount, _characterSkillViewModel.GetAmountReservedForSkill(equipment.GlobalIndex));

    public bool AnySyntheticEquipmentExist(EquipmentType type) =>
        GetEquipmentsByType(type).Any(model => CanSyntheticEquipment(model) == EquipmentSystheticState.Avail);

    public void SyntheticEquipment(EquipmentModel equipment)
    {
        var product = GetEquipmentModelByIndex(equipment.EquipmentTableData.SyntheticEquipmentIndex);
        // Fusing changes no level, so the product's own ability needs an update only when it has
        // just become owned.
        if (_syntheticUseCase.Execute(equipment)) UpdateEquipmentOwnAbility(product);
        StateHasChanged(true);
        // Logged after the use case, when both amounts have already changed.
        TryToWriteEquipmentLog(equipment, -ItemDefines.RequireAmountForEquipmentSynthetic, EquipmentBehaviourType.ConsumeToSynthetic);
        TryToWriteEquipmentLog(product, 1, EquipmentBehaviourType.ObtainFromSynthetic);
    }

    /// <returns>What there is more of now.</returns>
    public IReadOnlyList<FusedPiece> AllSyntheticEquipment(EquipmentType type)
    {
        if (!AnySyntheticEquipmentExist(type)) return [];
        // The counts are taken into an array before fusing, because the models themselves change
        // and a lazy query would read the new amounts.
        var before = GetEquipmentsByType(type).Select(piece => (Piece: piece, Held: Held(piece))).ToArray();
        foreach (var product in _allSyntheticUseCase.Execute(GetEquipmentsByType(type), type)) UpdateEquipmentOwnAbility(product);
        StateHasChanged(true);
        // A piece that was used up as much as it was made, or more, drops out.
        return [.. before.Select(piece => new FusedPiece(piece.Piece, Held(piece.Piece) - piece.Held)).Where(fused => fused.Count > 0)];
    }

    /// <summary>
    /// Adds the owned piece to the spares, so a first piece counts as a rise from 0 to 1 although
    /// its spare amount stays 0.
    /// </summary>
    static double Held(EquipmentModel equipment) => equipment.IsOwned ? equipment.Amount + 1 : 0;

    /// <summary>
    /// The own ability counts whether or not the piece is worn. A worn piece also renews its equip
    /// ability and may outgrow a recommendation, while one not worn may become the recommended one.
    /// </summary>
    void HasGrown(EquipmentModel equipment)
    {
        UpdateEquipmentOwnAbility(equipment);
        if (equipment.EquipmentState == EquipmentState.Equip)
        {
            UpdateEquipmentEquipAbility(equipment);
            WithdrawWeakerRecommendation(equipment.EquipmentType);
        }
        else CheckRecommendEquipment(equipment);
        StateHasChanged(true);
    }
}
