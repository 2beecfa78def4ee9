/*
 * Takes a snapshot of a simulated game's progress as names with whole numbers. Open features come
 * first, with a 1 for each; counters such as the highest map follow, and then worn gear, seas,
 * monsters and bottles add keys named after their enum values. The dictionary is built anew on
 * each call. A closed feature has no key at all rather than a zero.
 */
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Shop.Draws;

namespace Quellor.Simulation;

/// <summary>How far somebody has come in everything that opens bit by bit.</summary>
static class News
{
    public static Dictionary<string, int> Of(SimulatedGame game)
    {
        var contents = game.Get<ViewContentManager>();
        var known = Enum.GetValues<ContentType>().Where(type => contents.HasView(type) && contents.GetOpenState(type)).ToDictionary(type => $"{type}", _ => 1);
        known["sea"] = game.Get<ProgressViewModel>().HighestMap;
        known["licence"] = (int)game.Get<LicenceViewModel>().CurrentLicenceGrade;
        known["skill"] = game.Get<CharacterSkillViewModel>().characterSkillDatas.Values.Count(skill => skill.IsGet);
        known["outfit"] = game.Get<AvatarViewModel>().AvatarCellModels().Count(outfit => outfit.IsOwned);
        known["great tank"] = game.Get<NewAquariumViewModel>().Aquariums.Count(tank => tank.IsOpen);
        // OfType passes over null, so a gear type with nothing worn adds no key.
        foreach (var piece in game.Get<EquipmentViewModel>().EquippedEquipments.Values.OfType<EquipmentModel>()) known[$"{piece.EquipmentType} grade"] = (int)piece.EquipmentTableData.ItemGrade;
        // A sea whose stages are all open stays out until it has a score: 1 of 1 open with a best
        // score of 0 adds no key.
        foreach (var sea in game.Get<SecretSeas>().All.Where(sea => sea.OpenedCount < sea.Count || sea.BestScore > 0)) known[$"{sea.Mode} stage"] = sea.OpenedCount;
        foreach (var monster in SaveUsStartup.MonstersOf(game.Scene)) known[$"{monster.GameMode} stage"] = monster.OpenLevel;
        foreach (var type in Enum.GetValues<GachaType>()) known[$"{type} bottles"] = game.Get<GachaViewModel>().GetGachaInfo(type).Level;
        return known;
    }
}
