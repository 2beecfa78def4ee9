/*
 * Holds what NewAquariumRepository hands out and the requests it takes. Each request names a tank
 * by its table index and has its own Update there, chosen by the type alone. An ArrayIndex counts
 * from 0 within the tank's fish or ornaments, so it is only good until that list changes.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>The entry is the saved one itself.</summary>
public readonly record struct NewAquariumDao(
    NewAquarium TableData,
    NewAquariumMainObject MainObjectTableData,
    NewAquariumSubObject[] NewAquariumSubObjects,
    NewAquariumBundleSet NewAquariumBundleSet);

public readonly record struct NewAquariumUnlockDto(int AquariumIndex);

public readonly record struct NewAquariumUnlockSlotGroupDto(int AquariumIndex);

public readonly record struct NewAquariumUnlockFishSlotDto(int AquariumIndex);

/// <summary>A fish goes to the first free place; ArrayIndex is only what the screen showed.</summary>
public readonly record struct NewAquariumAssignFishDto(int AquariumIndex, int ArrayIndex, int FishIndex);

/// <summary>
/// The fish behind the withdrawn one move up by one position.
/// </summary>
public readonly record struct NewAquariumWithdrawDto(int AquariumIndex, int ArrayIndex);

/// <summary>
/// Takes the place of whatever gift the fish held; nothing is added up.
/// </summary>
public readonly record struct NewAquariumProduceFishRewardDto(int AquariumIndex, int ArrayIndex, int ItemGlobalIndex, double ItemAmount);

public readonly record struct NewAquariumObtainFishRewardDto(int AquariumIndex, int ArrayIndex);

/// <summary>
/// Is added to the pile as an entry of its own, even if the same item already lies there.
/// </summary>
public readonly record struct NewAquariumProduceObjectRewardDto(int AquariumIndex, int ItemGlobalIndex, int ItemAmount);

public readonly record struct NewAquariumObtainObjectRewardDto(int AquariumIndex);

/// <summary>
/// In UTC, as it is compared with TimeHelper.UtcNow.
/// </summary>
public readonly record struct NewAquariumObjectRewardDateTimeChangeDto(int AquariumIndex, DateTime NextDateTime);

/// <summary>
/// Level and experience are the new totals, not what was gained.
/// </summary>
public readonly record struct NewAquariumMainObjectLevelDto(int AquariumIndex, int Level, double Exp);

public readonly record struct NewAquariumUnlockSubObjectDto(int AquariumIndex, int ArrayIndex);

public readonly record struct NewAquariumSubObjectLevelDto(int AquariumIndex, int ArrayIndex, int SubObjectLevel, double SubObjectStackedExp);
