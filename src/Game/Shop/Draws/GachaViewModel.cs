/*
 * Makes the draws of the shop and explains what they bring. Gacha sends each kind to its own
 * method; all of these share Draw, which takes the price, picks rows, grants each item and adds
 * experience, and then Tell informs the listeners. An empty list means that nothing was paid or
 * granted, and then nobody is told. Initialize has to run first, as it builds the model of each
 * kind from the loaded save.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Foundation;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;
using Quellor.Game.Ui.Tips;

namespace Quellor.Game.Shop.Draws;

/// <summary>The draws. A draw is paid, made and granted in one go: nothing can come between.</summary>
public sealed class GachaViewModel : ViewModelBase
{
    [Inject] readonly ICurrencyManageable _purse = null!;
    [Inject] readonly GetItemUseCase _getItemUseCase = null!;
    [Inject] readonly ITrackingManageable _tracking = null!;
    [Inject] readonly EquipmentViewModel _equipmentViewModel = null!;
    [Inject] readonly ArtifactViewModel _artifactViewModel = null!;
    [Inject] readonly ConstellationViewModel _constellationViewModel = null!;

    /// <summary>
    /// Filled by Initialize with one model for each value of GachaType; a lookup before that
    /// throws.
    /// </summary>
    readonly Dictionary<GachaType, GachaInfoModel> _infos = [];

    /// <summary>Tells the <see cref="GachaType"/> after each draw.</summary>
    public MessageBroker GachaMsg { get; } = new();

    public override void Initialize()
    {
        // Fails loudly here rather than letting draws begin on models without saved progress.
        var saved = ManagedBundleSystem.Default.GetBundle<GachaInfoBundle>() ?? throw new InvalidOperationException("Draws start before the save is loaded");
        foreach (var type in Enum.GetValues<GachaType>()) _infos[type] = new GachaInfoModel(type, saved.GetGachaInfoBundleData(type));
    }

    public GachaInfoModel GetGachaInfo(GachaType gachaType) => _infos[gachaType];

    /// <summary>The goal of the main quest with which newcomers meet a kind of gear.</summary>
    public static int OpeningGoalOf(GachaType gachaType) => gachaType switch { GachaType.Rod => 11203, GachaType.Reel => 11208, GachaType.Lure => 11215, _ => 0 };

    /// <summary>Kinds of gear open one after the other while the tutorial lasts. What was drawn once stays open.</summary>
    public bool IsAccessible(GachaType gachaType) =>
        !TutorialState.InTutorial || OpeningGoalOf(gachaType) == 0 || TutorialState.AccessibleGachaType.Contains(gachaType) || GetGachaInfo(gachaType).TotalExp > 0;

    /// <summary>What a kind that isn't open yet still needs.</summary>
    public static string GetLockMessage(GachaType gachaType) => LocalizeHelper.FromDescription(
        "DESC_TUTORIAL_INPROGRESS", Achievement.Manager.Count(row => row.AchievementType == AchievementType.Main && row.GlobalIndex < OpeningGoalOf(gachaType)));

    /// <summary>
    /// Only asks, takes nothing. The index must lie within the model's options; Draw repeats this
    /// check before it pays.
    /// </summary>
    public bool CanGacha(GachaInfoModel model, int drawIndex) => _purse.EnoughCurrency(model.CurrencyType(drawIndex), model.Options[drawIndex].Price);

    /// <summary>What a button offers now: a held ticket comes before coins. The tickets' options stand behind those that always are there.</summary>
    public int GetOption(GachaInfoModel model, int button)
    {
        // Each button's ticket option stands Buttons places behind its coin option: if Buttons
        // were 2, button 1 would find its ticket at index 3. Kinds with fewer options have no
        // ticket there and keep the button's own. That one is returned even when the coins don't
        // suffice, so the caller still has to ask CanGacha.
        var ticket = GachaInfoModel.Buttons + button;
        return ticket < model.Options.Count && CanGacha(model, ticket) ? ticket : button;
    }

    /// <param name="force">Free, whatever is in the purse.</param>
    /// <returns>Nothing when it can't be paid.</returns>
    public List<GachaResult> Gacha(GachaInfoModel model, int drawIndex, bool force) => model.GachaType switch
    {
        GachaType.Artifact => ArtifactGacha(model, drawIndex, force),
        GachaType.ConstellationJewelry => ConstellationJewelryGacha(model, drawIndex, force),
        _ => EquipmentGacha(model, drawIndex, force),
    };

    /// <summary>
    /// Serves all kinds of gear; Gacha sends here whatever is neither artifact nor jewelry.
    /// </summary>
    public List<GachaResult> EquipmentGacha(GachaInfoModel model, int drawIndex, bool force)
    {
        var results = Draw(model, drawIndex, force, CustomIdentifierType.Equipment);
        // Not paid: leave before tracking, daily tasks and listeners hear of a draw that never
        // took place.
        if (results.Count == 0) return results;

        // The cast relies on EquipmentType listing its kinds in the same order as GachaType does
        // from Rod on. Reordering either one would book draws under the wrong name.
        _tracking.AddBehaviourValue(TrackingType.GachaEquipment, $"{(EquipmentType)(model.GachaType - GachaType.Rod)}", results.Count);
        MessageBrokerHelper.Publish(new DailyTaskGachaEquipMsg(results.Count));
        Tell(model, _equipmentViewModel);
        return results;
    }

    public List<GachaResult> ArtifactGacha(GachaInfoModel model, int drawIndex, bool force)
    {
        var results = Draw(model, drawIndex, force, CustomIdentifierType.Artifact);
        if (results.Count == 0) return results;

        // Counts results, not amounts: a result that brings several pieces is still one draw for
        // the daily task.
        MessageBrokerHelper.Publish(new DailyTaskGachaArtifactMsg(results.Count));
        Tell(model, _artifactViewModel);
        return results;
    }

    public List<GachaResult> ConstellationJewelryGacha(GachaInfoModel model, int drawIndex, bool force)
    {
        var results = Draw(model, drawIndex, force, CustomIdentifierType.ConstellationJewelry);
        if (results.Count > 0) Tell(model, _constellationViewModel);
        return results;
    }

    /// <summary>Takes the reward of the lowest level that still has one.</summary>
    public ItemBase? ReceiveLevelReward(GachaInfoModel model)
    {
        // Null tells the caller that there is nothing to take, either because no reward is due or
        // because none is left.
        if (!model.CanReceiveReward || model.NextReward is not { } reward) return null;
        var item = new ObtainEquipmentItemBase(reward.RewardItemGlobalIndex, 1, EquipmentBehaviourType.ObtainFromGachaLevelReward);
        // Marked before it is granted, so whatever the grant sets off already sees this reward as
        // taken.
        model.MarkReceived(reward);
        _getItemUseCase.Execute(item);
        StateHasChanged(false);
        return item;
    }

    /// <summary>What a thing does, and how many there are.</summary>
    public Tip Explain(int globalIndex)
    {
        var icon = ItemHelper.GetItemIconSprite(globalIndex);
        var name = ItemHelper.GetTranslatedItemName(globalIndex);
        // Gear shows two abilities, worn and owned; jewelry and relics show one each. All end with
        // the amount in hand, read at the moment of the call.
        if (TableExtension.GetTableNameByGlobalIndex(globalIndex) == TableName.Equipment)
        {
            var gear = _equipmentViewModel.GetEquipmentModelByGlobalIndex(globalIndex);
            return new(name, $"{Line("NAME_WHEN_WORN", gear.GetEquipAbilitySet1)}{Line("NAME_ALWAYS", gear.GetOwnAbilitySet1)}{Spares(gear.Amount)}", icon);
        }
        if (TableExtension.GetBaseTableByGlobalIndex(globalIndex) is ConstellationJewelry jewelry)
            return new(name, Line("NAME_STARS_IN_STAR", ConstellationHelper.GetJewelryAbility(jewelry, 0)) + Spares(_constellationViewModel.GetFreeAmount(jewelry)), icon);
        // Whatever is neither gear nor jewelry is taken for a relic; an index that no artifact has
        // makes First throw.
        var relic = _artifactViewModel.Artifacts.Values.First(artifact => artifact.GlobalIndex == globalIndex);
        // A relic at level 0 shows what it would do at level 1; from there on its own level
        // counts.
        return new(name, Line("NAME_ALWAYS", relic.AbilityAt(Math.Max(1, relic.Level))) + Spares(relic.Amount), icon);

        // An ability of type None gives no line at all, not an empty one, since the line break
        // belongs to the text.
        static string Line(string when, AbilityData ability) => ability.AbilityType == AbilityType.None
            ? ""
            : LocalizeHelper.FromDescription("DESC_SAYS", LocalizeHelper.FromName(when), $"{ability.AbilityType.GetAbilityNameString()} *+{ability.ToAbilityString()}*\n");

        static string Spares(double amount) => LocalizeHelper.FromDescription("DESC_GACHA_SPARES", amount);
    }

    /// <summary>
    /// The part that all draws share. The kind serves only for tracking; what can come up is
    /// decided by the model's level and type.
    /// </summary>
    List<GachaResult> Draw(GachaInfoModel model, int drawIndex, bool force, CustomIdentifierType kind)
    {
        // Leaves before anything has changed, so a refused draw needs no undoing. A forced draw
        // skips the check and costs 0, which also keeps it away from the purse.
        if (!force && !CanGacha(model, drawIndex)) return [];
        var option = model.Options[drawIndex];
        var price = force ? 0 : option.Price;
        if (price > 0) _purse.VariateCurrency(option.CurrencyType, -price);

        // The whole draw is made at the level at which it began.
        GachaItem[] pool = [.. TableExtension.GetGachaRowsByLevelAndGroupId(model.Level, (int)model.GachaType)];
        var results = new List<GachaResult>();
        for (var i = model.GetDrawCount(drawIndex); i > 0; i--)
        {
            var row = Pick(pool);
            var amount = Util.RandomRange(row.MinAmount, row.MaxAmount + 1);
            // Ownership must be asked before the item is granted in the next step, or nothing
            // would ever count as new. When an unowned thing comes up twice in one draw, the first
            // result is new and the second isn't.
            results.Add(new GachaResult(row.ItemGlobalIndex, amount, !IsOwned(row.ItemGlobalIndex)));
            _getItemUseCase.Execute(new ObtainEquipmentItemBase(row.ItemGlobalIndex, amount, EquipmentBehaviourType.ObtainFromGacha));
            if (kind == CustomIdentifierType.Equipment)
                _tracking.AddBehaviourValue(TrackingType.GetEquipmentForGacha, $"{row.ItemGlobalIndex}", amount);
        }
        // Experience grows by one for each result, whatever its amount: ten results add 10. Added
        // after the loop; the pool was chosen earlier, so a level gained here counts from the next
        // draw.
        model.TotalExp += results.Count;
        _tracking.AddBehaviourValue(TrackingType.Gacha, kind, results.Count);
        // A forced draw is booked with 0, so free draws don't swell the spending.
        _tracking.AddBehaviourValue(TrackingType.UseCurrencyForGacha, kind, price);
        return results;
    }

    /// <summary>
    /// Looks in the collection that belongs to the item's table. Things from other tables count as
    /// owned and so are never shown as new.
    /// </summary>
    bool IsOwned(int globalIndex) => TableExtension.GetTableNameByGlobalIndex(globalIndex) switch
    {
        TableName.Equipment => _equipmentViewModel.GetEquipmentModelByGlobalIndex(globalIndex).IsOwned,
        TableName.Artifact => _artifactViewModel.Artifacts.Values.First(artifact => artifact.GlobalIndex == globalIndex).IsOwned,
        TableName.ConstellationJewelry => _constellationViewModel.AllOfJewelryModel().Any(jewelry => jewelry.GlobalIndex == globalIndex),
        _ => true,
    };

    /// <summary>
    /// Runs after all is granted, so listeners that read amounts or levels find the finished state.
    /// The owner is the view model whose items have changed.
    /// </summary>
    void Tell(GachaInfoModel model, ViewModelBase owner)
    {
        GachaMsg.Publish(model.GachaType);
        StateHasChanged(false);
        owner.StateHasChanged(true);
    }

    /// <summary>
    /// When all rows carry the fixed value, each has the same chance. A single row with another
    /// value sends the whole pool to the weighted pick, whose index fits because the weights are
    /// listed in the pool's order.
    /// </summary>
    static GachaItem Pick(GachaItem[] pool) => Array.TrueForAll(pool, row => row.Probability == Constants.FIXED_REWARD_PROB_VALUE)
        ? Util.Choice(pool)
        : pool[Util.RandomPerTenThousandSignList(pool.Select(row => row.Probability))];
}
