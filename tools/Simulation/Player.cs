/*
 * Plays the game as a person would who looks in from time to time. Look is one such visit: it
 * collects rewards, follows the quest, makes the harbour round, draws and wears gear, learns,
 * spends gold on upgrades and moves on to a new map. The number of the goal in progress decides
 * which of these the player knows yet. All state lies in the game and in the Diary, which keeps
 * savings, losses and past trips; the view models are fetched from the game when needed.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App;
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
using Quellor.Game.Tutorial;

namespace Quellor.Simulation;

/// <summary>
/// Somebody who looks at the game now and then. They follow the lessons and the main quest, which teach them what there is; they take
/// what is due, buy what is cheapest, wear what is best, and sail on when a map opens.
/// </summary>
public sealed partial class Player
{
    /// <summary>Goals of the main quest from which on a thing is known.</summary>
    const int DrawsKnown = 9, EnhancingKnown = 10, SkillsKnown = 13, FusingKnown = 17, BaitKnown = 4, CheersKnown = 21, HarbourKnown = 26;

    /// <summary>Losses at which somebody looks for help.</summary>
    const int Patience = 4;

    /// <summary>Rises of the worn gear that can be paid before other gear gets one.</summary>
    const int SpareStones = 4;

    /// <summary>
    /// Relics are drawn too, but on their own, so they don't compete with these three for the next
    /// coins.
    /// </summary>
    static readonly GachaType[] GearDraws = [GachaType.Rod, GachaType.Reel, GachaType.Lure];

    readonly SimulatedGame _game;
    readonly Habit _habit;

    /// <summary>
    /// Without a diary a new one is begun, and without a habit the player is diligent. The diary is
    /// opened on the game before the tutorial starts.
    /// </summary>
    public Player(SimulatedGame game, Diary? diary = null, Habit? habit = null)
    {
        (_game, Diary, _habit) = (game, diary ?? new Diary(), habit ?? Habit.Diligent);
        Diary.Open(game);
        _game.Get<TutorialViewModel>().StartTutorial();
    }

    public Diary Diary { get; }

    /// <summary>The number of the goal in progress, from 1.</summary>
    public int Goal => Goals.GetMainAchievementProgressModel.InProgressArrayIndex + 1;

    AchievementViewModel Goals => _game.Get<AchievementViewModel>();

    /// <summary>
    /// The order matters. Rewards come first so that they can be spent, draws come before Wear so
    /// that new pieces are considered at once, and rewards are taken again after the upgrades,
    /// which may have met more goals. The map changes last, when everything else is done.
    /// </summary>
    public void Look()
    {
        TakeRewards();
        FollowQuest();
        if (Goal >= HarbourKnown) LookAround();
        if (Goal >= DrawsKnown) Diary.Do("bottles", Draw);
        Diary.Do("gear rises", Wear);
        if (Goal >= HarbourKnown) Diary.Do("gear rises", LiftTheRest);
        if (Goal >= SkillsKnown) Learn();
        WakeRelics();
        if (Goal >= HarbourKnown) Diary.Do("masteries", Master);
        Diary.Do("upgrades", Upgrade);
        Cheer();
        TakeRewards();
        SailOn();
    }

    void TakeRewards()
    {
        Diary.Do("main quest", () =>
        {
            // Completing a goal moves the quest to the next, which may be met already, so the
            // question is asked again each time.
            for (; Goals.GetMainAchievementProgressModel.Completable; Diary.Goals++) Goals.CompleteMainAchievementProcess();
        });
        if (HasScreen(ContentType.Achievement))
        {
            // Counted before CompleteAll, because afterwards these cells would no longer be
            // waiting. Daily goals aren't added to the count.
            Diary.Goals += Goals.SetCellViewData(AchievementType.Common).Count(cell => cell.AchievementProgress.Completable);
            Diary.Do("achievements", () => Goals.CompleteAll(AchievementType.Common));
            Diary.Do("daily goals", () => Goals.CompleteAll(AchievementType.Daily));
        }
        if (!HasScreen(ContentType.FishCollection)) return;
        var book = _game.Get<FishViewModel>();
        Diary.Do("fish book", () => Take(book.ReceiveAllRewardAtSpecificMap(book.FishCollectionGroupDatas.Values)));
    }

    void Take(IEnumerable<ItemBase> items) => _game.Get<GetItemUseCase>().Execute(items);

    /// <summary>The slot that has been drawn least gets the next coins. A ticket is used before any coins.</summary>
    void Draw()
    {
        // The loop below picks among the accessible slots the one with the least experience and
        // looks again after each draw. It ends when that slot can't be drawn, even if another one
        // could.
        var draws = _game.Get<GachaViewModel>();
        while (GearDraws.Where(draws.IsAccessible).Select(draws.GetGachaInfo).MinBy(info => info.TotalExp) is { } next && DrawOnce(next)) Note($"draw {next.GachaType}", grows: false);
        while (DrawOnce(draws.GetGachaInfo(GachaType.Artifact))) Note("draw relics", grows: false);
        // Level rewards come after the draws, so that levels just reached are paid out in the same
        // visit.
        foreach (var info in GearDraws.Append(GachaType.Artifact).Select(draws.GetGachaInfo))
            while (draws.ReceiveLevelReward(info) is not null) Note("draw level", grows: false);

        bool DrawOnce(GachaInfoModel info)
        {
            // Option 1 is used only if it resolves to an index beyond the ordinary buttons, which
            // is where tickets lie; otherwise option 0 is taken.
            var option = draws.GetOption(info, 1) is >= GachaInfoModel.Buttons and var ticket ? ticket : draws.GetOption(info, 0);
            var price = info.Options[option];
            // Only coins are held against the savings. With 500 coins and 200 saved, a draw for
            // 300 passes and one for 301 doesn't. For other currencies the draw itself decides,
            // and an empty result counts as a failure.
            return (price.CurrencyType != CurrencyType.VeskoCoin || Amount(CurrencyType.VeskoCoin) - Diary.Savings >= price.Price) && draws.Gacha(info, option, false).Count > 0;
        }
    }

    double Amount(CurrencyType type) => _game.Get<ICurrencyManageable>().GetCurrencyAmount(type);

    void Wear()
    {
        var gear = _game.Get<EquipmentViewModel>();
        // For each type the order is: grow on spare pieces, fuse, wear the strongest, lift the
        // best. BestGear expects at least one owned piece per type.
        foreach (var type in Enum.GetValues<EquipmentType>())
        {
            // Some grades grow on spare pieces, which must not be fused before.
            if (BestGear(type) is var young && !EquipmentViewModel.IsEnhancedWithGold(young))
                for (; gear.CanEnhanceToEquipment(young); Note($"enhance {type}")) gear.EnhanceEquipmentToEquipment(young);
            if (Goal >= FusingKnown && gear.AnySyntheticEquipmentExist(type)) gear.AllSyntheticEquipment(type);
            // The strongest piece is found first and only then asked whether it can be worn. If it
            // can't, no second choice is made.
            if (gear.GetEquipmentsByType(type).Where(piece => piece.IsOwned).MaxBy(piece => piece.GetEquipAbilitySet1.AbilityValue) is { CanEquip: true } strongest)
            {
                gear.EquipEquipment(strongest, true);
                Note($"wear {type}");
            }
            // Looked up again, because fusing may have brought a piece of a higher grade.
            // Strongest and best may differ: a young piece of high grade can still be weaker than
            // the one worn.
            var best = BestGear(type);
            if (gear.CanTranscendence(best))
            {
                gear.TranscendenceEquipment(best);
                Note($"lift {type}");
            }
        }
    }

    /// <summary>Of the highest grade. It is grown, worn or not, until it is the strongest.</summary>
    EquipmentModel BestGear(EquipmentType type) => _game.Get<EquipmentViewModel>().GetEquipmentsByType(type).Where(piece => piece.IsOwned).MaxBy(piece => piece.EquipmentTableData.ItemGrade)!;

    /// <summary>What isn't worn gives something, too. It gets the stones that the worn gear has no use for.</summary>
    void LiftTheRest()
    {
        var gear = _game.Get<EquipmentViewModel>();
        // One worn piece is enough to stop this: if its next lift costs 10 stones, at least 40
        // must be there.
        if (gear.EquippedEquipments.Values.OfType<EquipmentModel>().Any(piece => Amount(CurrencyType.TranscendenceStone) < SpareStones * piece.GetTranscendenceCost1)) return;
        // Three pieces of the highest grades per visit, copied first because the loop changes the
        // very levels that the filter reads.
        foreach (var piece in OwnedGear().Where(piece => !piece.FullMaxLevel && EquipmentViewModel.IsEnhancedWithGold(piece)).OrderByDescending(piece => piece.EquipmentTableData.ItemGrade).Take(3).ToArray())
        {
            while (gear.CanEnhanceToCurrency(piece)) Enhance(piece);
            // Enhancing ends when the piece is at its limit or the gold runs out, and only the
            // first case can lead to a lift.
            if (!gear.CanTranscendence(piece)) continue;
            gear.TranscendenceEquipment(piece);
            Note("lift old gear");
        }
    }

    void Learn()
    {
        var skills = _game.Get<CharacterSkillViewModel>();
        // One step per skill and visit: a skill learned now can be raised at the next look at the
        // earliest.
        foreach (var skill in skills.characterSkillDatas.Values)
            if (!skill.IsGet && skills.CanObtainCharacterSkill(skill)) { skills.ObtainCharacterSkill(skill); Note("learn skill"); }
            else if (skill.IsGet && skills.CanEnhanceCharacterSkill(skill)) { skills.EnhanceCharacterSkill(skill, false); Note("raise skill"); }
    }

    void Master()
    {
        var character = _game.Get<CharacterViewModel>();
        // The cheapest mastery comes first. The list is made again after each rise, since prices
        // and what can be paid have changed.
        while (character.SetProfessionalSkillCellViewData().Where(character.CanProSkillLevelUp).MinBy(character.RequirePriceForProSkillUpgrade) is { } mastery)
        {
            character.ProSkillLevelUp(mastery);
            Note("master");
        }
    }

    /// <summary>Stats and gear compete for the same gold: the cheapest comes first.</summary>
    void Upgrade()
    {
        // The goal's price is weighed against the cheapest stat below. If that costs 100, a goal
        // for 499 makes the player keep the gold, while one for 500 is too far off and the gold is
        // spent.
        var character = _game.Get<CharacterViewModel>();
        // Worth saving for, if it isn't far.
        if (PriceOfGoal() is { } goal && goal < 5 * character.SetAbilityCellViewData().Min(character.RequirePriceForNormalUpgrade)) return;
        while (true)
        {
            // Both offers are worked out again in each pass, because the last purchase changed
            // prices and gold. At equal prices the stat wins, as gear must be strictly cheaper.
            // The loop ends when neither can be paid.
            var stat = character.GetCanLevelUpAbilityCellViewData().MinBy(character.RequirePriceForNormalUpgrade);
            if (CheapestGear() is { } piece && (stat is null || PriceOf(piece) < character.RequirePriceForNormalUpgrade(stat))) Enhance(piece);
            else if (stat is not null) Raise(stat);
            else break;
        }
    }

    EquipmentModel? CheapestGear()
    {
        var gear = _game.Get<EquipmentViewModel>();
        // Only the best piece of each type competes here, and only from the goal at which
        // enhancing is known. Null means that no gear can be paid for now.
        return Goal < EnhancingKnown ? null : Enum.GetValues<EquipmentType>().Select(BestGear).Where(EquipmentViewModel.IsEnhancedWithGold).Where(gear.CanEnhanceToCurrency).MinBy(PriceOf);
    }

    double PriceOf(EquipmentModel piece) => _game.Get<EquipmentViewModel>().GetRequireCostForEnhanceToCurrency(piece);

    void Enhance(EquipmentModel piece)
    {
        _game.Get<EquipmentViewModel>().EnhanceEquipmentToCurrency(piece, false);
        Note($"enhance {piece.EquipmentType}");
    }

    void Raise(NormalAbilityUpgradeModel stat)
    {
        _game.Get<CharacterViewModel>().NormalAbilityLevelUp(stat, true);
        Note($"{stat.AbilityType}");
    }

    /// <summary>Bait is free; clips are for walls.</summary>
    void Cheer()
    {
        var buffs = _game.Get<BuffViewModel>();
        if (Goal >= BaitKnown && buffs.BaitBuffModel.BuffState.Value == BuffState.Idle) buffs.UseBaitBuff(true);
        // Three conditions must meet: the goal, the habit of watching clips and enough losses
        // since the last time. The first two coin buffs are tried, and those already at work are
        // passed over.
        if (Goal >= CheersKnown && _habit.WatchesClips && Diary.Losses >= Patience)
        {
            foreach (var cheer in buffs.CoinBuffModels.Take(2))
                if (cheer.BuffState.Value == BuffState.Idle)
                    Watch((AdsType)cheer.CoinBuffTable.AdsType, 0, () =>
                    {
                        // Runs only as the reward of the clip, so a clip that Watch doesn't show
                        // brings no buff.
                        buffs.UseCoinBuff(cheer.ArrayIndex);
                        Note("cheer", grows: false);
                    });
            // Set back even if no clip was shown, so that four more losses are needed before the
            // next try.
            Diary.Losses = 0;
        }
    }

    void SailOn()
    {
        if (!_game.Screens.HasNewMap) return;
        // Cleared before the change starts, so that one new map causes one move. The change isn't
        // awaited; it finishes while the game runs on.
        _game.Screens.HasNewMap = false;
        _game.Manager.ForceMapChangeAsync(_game.Get<ProgressViewModel>().HighestMap, 1).Forget();
    }

    /// <summary>Its door stands open by now.</summary>
    bool HasScreen(ContentType content) => _game.Get<ViewContentManager>().HasView(content) && _game.Get<ViewContentManager>().GetOpenState(content);

    void Note(string what, bool grows = true) => Diary.Note(what, grows);
}
