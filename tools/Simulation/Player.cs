using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Shop.Draws;

namespace Quellor.Simulation;

/// <summary>
/// Somebody who looks at the game now and then. They follow the main quest, which also teaches them what there is; they take what is
/// due, buy what is cheapest, wear what is best, and sail on when a map opens.
/// </summary>
public sealed partial class Player(SimulatedGame game)
{
    /// <summary>Goals of the main quest from which on a thing is known.</summary>
    const int DrawsKnown = 9, EnhancingKnown = 10, SkillsKnown = 13, FusingKnown = 17, BaitKnown = 20, CheersKnown = 21, MasteriesKnown = 26;

    /// <summary>Losses at which somebody looks for help.</summary>
    const int Patience = 4;

    static readonly GachaType[] GearDraws = [GachaType.Rod, GachaType.Reel, GachaType.Lure];

    /// <summary>What was bought, and how often, since somebody last asked.</summary>
    public SortedDictionary<string, int> Bought { get; } = [];

    /// <summary>Purchases of all times that make the angler stronger.</summary>
    public int Growths { get; private set; }

    /// <summary>Fish lost since the last look.</summary>
    public int Losses { get; set; }

    /// <summary>The number of the goal in progress, from 1.</summary>
    public int Goal => Goals.GetMainAchievementProgressModel.InProgressArrayIndex + 1;

    AchievementViewModel Goals => game.Get<AchievementViewModel>();

    public void Look()
    {
        TakeRewards();
        FollowQuest();
        if (Goal >= DrawsKnown) Draw();
        Wear();
        if (Goal >= SkillsKnown) Learn();
        WakeRelics();
        if (Goal >= MasteriesKnown) Master();
        if (Goal >= TanksKnown) LookAfterTanks();
        Upgrade();
        Cheer();
        TakeRewards();
        SailOn();
    }

    void TakeRewards()
    {
        while (Goals.GetMainAchievementProgressModel.Completable) Goals.CompleteMainAchievementProcess();
        if (HasScreen(ContentType.Achievement))
        {
            Goals.CompleteAll(AchievementType.Common);
            Goals.CompleteAll(AchievementType.Daily);
        }
        if (!HasScreen(ContentType.FishCollection)) return;
        var book = game.Get<FishViewModel>();
        foreach (var item in book.ReceiveAllRewardAtSpecificMap(book.FishCollectionGroupDatas.Values)) game.Get<GetItemUseCase>().Execute(item);
    }

    /// <summary>The slot that has been drawn least gets the next coins.</summary>
    void Draw()
    {
        var draws = game.Get<GachaViewModel>();
        while (GearDraws.Select(draws.GetGachaInfo).MinBy(info => info.TotalExp) is { } next && draws.EquipmentGacha(next, 0, false).Count > 0)
            Note($"draw {next.GachaType}", grows: false);
        while (draws.ArtifactGacha(draws.GetGachaInfo(GachaType.Artifact), 0, false).Count > 0) Note("draw relics", grows: false);
        foreach (var info in GearDraws.Append(GachaType.Artifact).Select(draws.GetGachaInfo))
            while (draws.ReceiveLevelReward(info) is not null) Note("draw level", grows: false);
    }

    void Wear()
    {
        var gear = game.Get<EquipmentViewModel>();
        foreach (var type in Enum.GetValues<EquipmentType>())
        {
            if (Goal >= FusingKnown && gear.AnySyntheticEquipmentExist(type)) gear.AllSyntheticEquipment(type);
            var best = gear.GetEquipmentsByType(type).Where(piece => piece.IsOwned).MaxBy(piece => (piece.EquipmentTableData.ItemGrade, piece.Level))!;
            if (best.CanEquip)
            {
                gear.EquipEquipment(best, true);
                Note($"wear {type}");
            }
            if (gear.CanTranscendence(best))
            {
                gear.TranscendenceEquipment(best);
                Note($"lift {type}");
            }
        }
    }

    void Learn()
    {
        var skills = game.Get<CharacterSkillViewModel>();
        foreach (var skill in skills.characterSkillDatas.Values)
            if (!skill.IsGet && skills.CanObtainCharacterSkill(skill)) { skills.ObtainCharacterSkill(skill); Note("learn skill"); }
            else if (skill.IsGet && skills.CanEnhanceCharacterSkill(skill)) { skills.EnhanceCharacterSkill(skill, false); Note("raise skill"); }
    }

    /// <summary>Sea energy has no other use.</summary>
    void Master()
    {
        var character = game.Get<CharacterViewModel>();
        while (character.SetProfessionalSkillCellViewData().Where(character.CanProSkillLevelUp).MinBy(character.RequirePriceForProSkillUpgrade) is { } mastery)
        {
            character.ProSkillLevelUp(mastery);
            Note("master");
        }
    }

    /// <summary>Stats and gear compete for the same gold: the cheapest comes first.</summary>
    void Upgrade()
    {
        var character = game.Get<CharacterViewModel>();
        // Worth saving for, if it isn't far.
        if (PriceOfGoal() is { } goal && goal < 5 * character.SetAbilityCellViewData().Min(character.RequirePriceForNormalUpgrade)) return;
        while (true)
        {
            var stat = character.GetCanLevelUpAbilityCellViewData().MinBy(character.RequirePriceForNormalUpgrade);
            if (CheapestGear() is { } piece && (stat is null || PriceOf(piece) < character.RequirePriceForNormalUpgrade(stat))) Enhance(piece);
            else if (stat is not null) Raise(stat);
            else break;
        }
    }

    EquipmentModel? CheapestGear()
    {
        var gear = game.Get<EquipmentViewModel>();
        return Goal < EnhancingKnown ? null : gear.EquippedEquipments.Values.OfType<EquipmentModel>().Where(gear.CanEnhanceToCurrency).MinBy(PriceOf);
    }

    double PriceOf(EquipmentModel piece) => game.Get<EquipmentViewModel>().GetRequireCostForEnhanceToCurrency(piece);

    void Enhance(EquipmentModel piece)
    {
        game.Get<EquipmentViewModel>().EnhanceEquipmentToCurrency(piece, false);
        Note($"enhance {piece.EquipmentType}");
    }

    void Raise(NormalAbilityUpgradeModel stat)
    {
        game.Get<CharacterViewModel>().NormalAbilityLevelUp(stat, true);
        Note($"{stat.AbilityType}");
    }

    /// <summary>Bait is free; clips are for walls.</summary>
    void Cheer()
    {
        var buffs = game.Get<BuffViewModel>();
        if (Goal >= BaitKnown && buffs.BaitBuffModel.BuffState.Value == BuffState.Idle) buffs.UseBaitBuff(true);
        if (Goal >= CheersKnown && Losses >= Patience)
        {
            foreach (var cheer in buffs.CoinBuffModels.Take(2))
                if (cheer.BuffState.Value == BuffState.Idle)
                {
                    buffs.UseCoinBuff(cheer.ArrayIndex);
                    Note("cheer", grows: false);
                }
            Losses = 0;
        }
    }

    void SailOn()
    {
        if (!game.Screens.HasNewMap) return;
        game.Screens.HasNewMap = false;
        game.Manager.ForceMapChangeAsync(game.Get<ProgressViewModel>().HighestMap, 1).Forget();
    }

    /// <summary>Its door stands open by now.</summary>
    bool HasScreen(ContentType content) => game.Get<ViewContentManager>().HasView(content) && game.Get<ViewContentManager>().GetOpenState(content);

    void Note(string what, bool grows = true)
    {
        Bought[what] = Bought.GetValueOrDefault(what) + 1;
        if (grows) Growths++;
    }
}
