namespace Quellor.Game.MasterData;

/// <summary>
/// The global item index: one number for anything that can be owned, spent or given. Its thousands tell the table.
/// </summary>
public static partial class TableExtension
{
    public static TableName GetTableNameByGlobalIndex(int globalIndex) => (globalIndex / 1000) switch
    {
        1 or 2 or 3 => TableName.Equipment,
        4 => TableName.Artifact,
        5 => TableName.Currency,
        6 => TableName.Fish,
        8 => TableName.CharacterSkill,
        9 => TableName.CharacterAvatar,
        21 => TableName.ConstellationJewelry,
        _ => TableName.Content,
    };

    /// <summary>False for an item of a newer version, which a server may know already.</summary>
    public static bool IsKnownItem(int globalIndex) => GetTableNameByGlobalIndex(globalIndex) switch
    {
        TableName.Equipment => Equipment.Manager.Any(row => row.GlobalIndex == globalIndex),
        TableName.Artifact => Artifact.Manager.Any(row => row.GlobalIndex == globalIndex),
        TableName.Currency => Currency.Manager.Any(row => row.GlobalIndex == globalIndex),
        TableName.CharacterAvatar => CharacterAvatar.Manager.Any(row => row.GlobalIndex == globalIndex),
        TableName.ConstellationJewelry => ConstellationJewelry.Manager.Any(row => row.GlobalIndex == globalIndex),
        _ => true,
    };

    /// <summary>The item's row, or nothing for avatars and contents. An item that its table lacks is an error.</summary>
    public static BaseTable? GetBaseTableByGlobalIndex(int globalIndex) => GetTableNameByGlobalIndex(globalIndex) switch
    {
        TableName.Equipment => Equipment.Manager.Single(row => row.GlobalIndex == globalIndex),
        TableName.Artifact => Artifact.Manager.Single(row => row.GlobalIndex == globalIndex),
        TableName.Currency => Currency.Manager.Single(row => row.GlobalIndex == globalIndex),
        TableName.Fish => Fish.Manager.Single(row => row.GlobalIndex == globalIndex),
        TableName.CharacterSkill => CharacterSkill.Manager.Single(row => row.GlobalIndex == globalIndex),
        TableName.ConstellationJewelry => ConstellationJewelry.Manager.Single(row => row.GlobalIndex == globalIndex),
        _ => null,
    };

    /// <summary>The term of the item's name; empty or nothing for those whose names are put together elsewhere.</summary>
    public static string? GetTableNameIndexByGlobalIndex(int globalIndex) => GetBaseTableByGlobalIndex(globalIndex) switch
    {
        Artifact row => row.NameIndex,
        Currency row => row.NameIndex,
        Fish row => row.NameIndex,
        CharacterSkill row => row.NameIndex,
        ConstellationJewelry => "",
        _ => null,
    };

    /// <summary>The name of the item's picture; nothing for contents.</summary>
    public static string? GetTableIconIndexByGlobalIndex(int globalIndex) => GetBaseTableByGlobalIndex(globalIndex) switch
    {
        Equipment row => row.IconName,
        Artifact row => row.IconIndex,
        Currency row => row.IconIndex,
        Fish row => row.IconIndex,
        CharacterSkill row => row.IconIndex,
        ConstellationJewelry row => row.IconName,
        _ when GetTableNameByGlobalIndex(globalIndex) == TableName.CharacterAvatar =>
            CharacterAvatar.Manager.Single(row => row.GlobalIndex == globalIndex).IconName,
        _ => null,
    };
}
