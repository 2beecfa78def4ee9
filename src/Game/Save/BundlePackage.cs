/*
 * Holds the save's records together and is also the list of which record types there are.
 * Reflection reads the public instance fields once into Fields, and types, records and the filling
 * in Of all go by that array, so their order agrees. BundleHelper registers the types from here
 * and, once IsWhole holds, puts a package's records in place of the files. A new record needs a
 * public field of a type that derives from VersionedBundle and has a parameterless constructor.
 */
using System.Reflection;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;

namespace Quellor.Game.Save;

/// <summary>
/// The whole save in one piece, as the server keeps it. The fields' order is also the order in which records are
/// registered and loaded; a field left empty is a record that was not there.
/// </summary>
public sealed class BundlePackage
{
    public AvatarBundle? avatarBundle;
    public ArtifactBundle? artifactBundle;
    public ShopBundle? shopBundle;
    public AccountLevelBundle? accountLevelBundle;
    public CharacterLevelupBundle? characterLevelupBundle;
    public ContentsBundle? contentsBundle;
    public CurrencyBundle? currencyBundle;
    public EquipmentBundle? equipmentBundle;
    public ProgressBundle? progressBundle;
    public FishCollectionBundle? fishCollectionBundle;
    public UserBehaviourBundle? userBehaviourBundle;
    public CatchFishBundle? catchFishBundle;
    public BuffTimeBundle? buffTimeBundle;
    public RewardAdsBundle? rewardAdsBundle;
    public AchievementBundle? achievementBundle;
    public GachaInfoBundle? gachaInfoBundle;
    public TimeBundle? timeBundle;
    public LicenceBundle? licenceBundle;
    public SecretSeaSetBundle? secretSeaSetBundle;
    public TutorialBundle? tutorialBundle;
    public CouponBundle? couponBundle;
    public GenerateFishBundle? generateFishBundle;
    public SaveUsBundle? saveUsBundle;
    public ConstellationBundle? constellationBundle;
    public ConstellationJewelryBundle? constellationJewelryBundle;
    public ChatBundle? chatBundle;
    public NewAquariumBundle? newAquariumBundle;
    public EquipmentLogBundle? equipmentLogBundle;
    public CatchFishLogBundle? catchFishLogBundle;
    public DailyTaskBundle? dailyTaskBundle;

    /// <summary>
    /// GetFields promises no order, so the metadata tokens, which rise in the order of declaration,
    /// restore it. Moving a field above therefore changes the order of loading.
    /// </summary>
    static readonly FieldInfo[] Fields =
        [.. typeof(BundlePackage).GetFields(BindingFlags.Public | BindingFlags.Instance).OrderBy(field => field.MetadataToken)];

    public static Type[] GetAllBundleTypes() => [.. Fields.Select(field => field.FieldType)];

    /// <summary>
    /// Empty fields stay in as null, so each place matches the same place in GetAllBundleTypes.
    /// </summary>
    public VersionedBundle?[] GetAllIBundles() => [.. Fields.Select(field => (VersionedBundle?)field.GetValue(this))];

    /// <summary>
    /// A single empty field makes this false, and BundleHelper then throws instead of replacing the
    /// save.
    /// </summary>
    public bool IsWhole => GetAllIBundles().All(record => record is not null);

    public static BundlePackage Of(ManagedBundleSystem records)
    {
        var package = new BundlePackage();
        foreach (var field in Fields) field.SetValue(package, records.GetBundle(field.FieldType));
        return package;
    }
}
