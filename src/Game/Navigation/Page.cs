namespace Quellor.Game.Navigation;

/// <summary>The pages that are opened by name; each member is also the name of its template.</summary>
public enum Page
{
    None, EntryPointPage, TitlePage, LobbyPage, GamePage,
    SecretSeaGoldenFisheryPage, SecretSeaFishingContestPage, SecretSeaConquerorOfSeaPage, SecretSeaMonstersOfSeaPage,
    EquipmentGachaResultPage, SaveUsKrakenPage, SaveUsModePage, SaveUsLeviathanPage, SaveUsHydraPage, NewAquariumPage,
}
