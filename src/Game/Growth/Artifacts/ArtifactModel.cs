/*
 * Joins a row of the artifact table with the player's level and amount. Those two are kept by the
 * base class; ability, texts and chance are worked out from them on each read, so they follow a
 * new level at once. Changing the model saves nothing: callers write level and amount through
 * ArtifactRepository.
 */
using System.Numerics;
using Quellor.Art.Icons;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Artifacts;

/// <summary>A collectible. It gives its ability from level 1 on.</summary>
public sealed class ArtifactModel(Artifact row, int level, double amount)
    : LevelItemData(row.Index, Constants.MAX_ARTIFACT_AMOUNT, amount, level), IContainGlobalIndex
{
    /// <summary>Pieces that an attempt eats.</summary>
    public const int ReqEnhanceCost = 1;

    public Artifact ArtifactTableData => row;

    public override int GlobalIndex => row.GlobalIndex;
    public override int MaxLevel => Constants.ARTIFACT_MAX_LEVEL;
    public override Icon? GetSprite => Pictures.Find(row.IconIndex);
    public override string GetName => LocalizeHelper.FromName(row.NameIndex);
    public override string GetDesc => LocalizeHelper.FromDescription("DESC_ARTIFACT_INVENTORY");

    public bool IsMaxLevel => Level >= MaxLevel;
    /// <summary>
    /// A level keeps the artifact owned after its last piece is eaten: amount 0 at level 3 counts,
    /// and so does one piece at level 0.
    /// </summary>
    public bool IsOwned => Amount >= 1 || Level > 0;

    public AbilityData GetOwnAbilitySet1 => AbilityAt(Level);

    /// <summary>
    /// Takes the level as an argument so that the next one can be previewed without changing the
    /// artifact. The value is base plus level times increase, and BigInteger drops the fraction:
    /// base 5 and increase 2.5 make 12.5 at level 3, stored as 12.
    /// </summary>
    public AbilityData AbilityAt(int level) => row.OwnAbilityType1 == AbilityType.None
        ? default
        : new AbilityData(row.OwnAbilityType1, new BigInteger(level * (double)row.OwnAbilityIncrease1 + row.OwnAbilityBase1), row.OwnAbilityRefType1);

    public string GetOwnAbility1Description => row.OwnAbilityType1 == AbilityType.None
        ? ""
        : TableExtension.GetAbility(row.OwnAbilityType1).ToAbilityString(GetOwnAbilitySet1);

    /// <summary>In ten-thousandths: the first attempt always succeeds, each level makes the next one harder.</summary>
    public int GetEnhanceProbability => Math.Max(
        Constants.ARTIFACT_DEFAULT_ENHANCE_RATE - Constants.ARTIFACT_DECREASE_ENHANCE_RATE * Level, Constants.ARTIFACT_LOWEST_ENHANCE_RATE);
}
