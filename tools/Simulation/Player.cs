using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Items;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Shop.Draws;

namespace Quellor.Simulation;

/// <summary>Somebody who looks at the game now and then: takes what is due, buys what is cheapest, and sails on when a map opens.</summary>
public sealed class Player(SimulatedGame game)
{
    /// <summary>What was bought, and how often, since somebody last asked.</summary>
    public SortedDictionary<string, int> Bought { get; } = [];

    /// <summary>Purchases of all times that make the angler stronger.</summary>
    public int Growths { get; private set; }

    public void Act()
    {
        TakeRewards();
        Draw();
        Wear();
        Learn();
        Upgrade();
        SailOn();
    }

    void TakeRewards()
    {
        var goals = game.Get<AchievementViewModel>();
        while (goals.GetMainAchievementProgressModel.Completable) goals.CompleteMainAchievementProcess();
        goals.CompleteAll(AchievementType.Common);
        goals.CompleteAll(AchievementType.Daily);
        var book = game.Get<FishViewModel>();
        foreach (var item in book.ReceiveAllReward(book.FishCollectionGroupDatas.Values)) game.Get<GetItemUseCase>().Execute(item);
    }

    void Draw()
    {
        var draws = game.Get<GachaViewModel>();
        // The slot that has been drawn least gets the next coins.
        var next = ((GachaType[])[GachaType.Rod, GachaType.Reel, GachaType.Lure]).Select(draws.GetGachaInfo).MinBy(info => info.TotalExp)!;
        for (var option = next.Options.Count - 1; option >= 0; option--)
            while (draws.CanGacha(next, option) && draws.EquipmentGacha(next, option, false).Count > 0) Note($"draw {next.GachaType}", grows: false);
    }

    void Wear()
    {
        var gear = game.Get<EquipmentViewModel>();
        foreach (var type in Enum.GetValues<EquipmentType>())
        {
            if (gear.AnySyntheticEquipmentExist(type)) gear.AllSyntheticEquipment(type);
            var best = gear.GetEquipmentsByType(type).Where(piece => piece.IsOwned).MaxBy(piece => (piece.EquipmentTableData.ItemGrade, piece.Level))!;
            if (best.CanEquip)
            {
                gear.EquipEquipment(best, true);
                Note($"wear {type}");
            }
            while (gear.CanTranscendence(best)) { gear.TranscendenceEquipment(best); Note($"transcend {type}"); }
        }
    }

    void Learn()
    {
        var skills = game.Get<CharacterSkillViewModel>();
        foreach (var skill in skills.characterSkillDatas.Values)
            if (!skill.IsGet && skills.CanObtainCharacterSkill(skill)) { skills.ObtainCharacterSkill(skill); Note("learn skill"); }
            else if (skill.IsGet && skills.CanEnhanceCharacterSkill(skill)) { skills.EnhanceCharacterSkill(skill, false); Note("raise skill"); }
    }

    /// <summary>Stats and gear compete for the same gold.</summary>
    void Upgrade()
    {
        var character = game.Get<CharacterViewModel>();
        var gear = game.Get<EquipmentViewModel>();
        while (true)
        {
            var stat = character.GetCanLevelUpAbilityCellViewData().MinBy(character.RequirePriceForNormalUpgrade);
            var piece = gear.EquippedEquipments.Values.OfType<EquipmentModel>().Where(gear.CanEnhanceToCurrency).MinBy(gear.GetRequireCostForEnhanceToCurrency);
            if (stat is null && piece is null) break;
            if (piece is null || stat is not null && character.RequirePriceForNormalUpgrade(stat) <= gear.GetRequireCostForEnhanceToCurrency(piece))
            {
                character.NormalAbilityLevelUp(stat!, true);
                Note($"{stat!.AbilityType}");
            }
            else
            {
                gear.EnhanceEquipmentToCurrency(piece, false);
                Note($"enhance {piece.EquipmentType}");
            }
        }
        foreach (var skill in character.SetProfessionalSkillCellViewData())
            while (character.CanProSkillLevelUp(skill)) { character.ProSkillLevelUp(skill); Note("pro skill"); }
    }

    void SailOn()
    {
        if (!game.Screens.HasNewMap) return;
        game.Screens.HasNewMap = false;
        game.Manager.ForceMapChangeAsync(game.Get<ProgressViewModel>().HighestMap, 1).Forget();
    }

    void Note(string what, bool grows = true)
    {
        Bought[what] = Bought.GetValueOrDefault(what) + 1;
        if (grows) Growths++;
    }
}
