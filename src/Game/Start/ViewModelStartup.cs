/*
 * Binds the view models and drives them through their life. AddViewModels binds each one and
 * records its type in a static list; UseViewModels resolves the listed types and initialises them
 * in two passes; DisposeViewModels resolves them again at the end of the visit and disposes them.
 * All three must be given the same container, and repositories must be initialised before
 * UseViewModels runs.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.EventSeas.SecretSea.ConquerorOfSea;
using Quellor.Game.EventSeas.SecretSea.FishingContest;
using Quellor.Game.EventSeas.SecretSea.GoldenFishery;
using Quellor.Game.EventSeas.SecretSea.MonstersOfSea;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Inventory;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Attendances;
using Quellor.Game.Lobby.Away;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Activities;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Shop.Passes;
using Quellor.Game.Shop.Wheel;
using Quellor.Game.Social.Chat;
using Quellor.Game.Social.League;
using Quellor.Game.Tutorial;

namespace Quellor.Game.Start;

/// <summary>The view models of the game scene. None relies on its place here.</summary>
public static class ViewModelStartup
{
    /// <summary>
    /// Shared by the whole process and refilled by each AddViewModels. Its order is the order of
    /// initialising and disposing.
    /// </summary>
    public static List<Type> ViewModelTypes { get; } = [];

    public static void AddViewModels(Container container)
    {
        // Types left from an earlier visit would otherwise be listed twice, and their models
        // initialised and disposed twice.
        ViewModelTypes.Clear();
        Register<ShopViewModel>(container);
        Register<ProgressViewModel>(container);
        Register<GachaViewModel>(container);
        Register<MailViewModel>(container);
        Register<RankingViewModel>(container);
        Register<ChatViewModel>(container);
        Register<BuffViewModel>(container);
        Register<AccountViewModel>(container);
        Register<CharacterViewModel>(container);
        Register<ItemViewModel>(container);
        Register<FishViewModel>(container);
        Register<AchievementViewModel>(container);
        Register<CharacterSkillViewModel>(container);
        Register<LicenceViewModel>(container);
        Register<MapInfoViewModel>(container);
        Register<ArtifactViewModel>(container);
        Register<InventoryViewModel>(container);
        Register<EquipmentViewModel>(container);
        Register<AvatarViewModel>(container);
        Register<ConstellationViewModel>(container);
        Register<SaveUsKrakenViewModel>(container);
        Register<SaveUsLeviathanViewModel>(container);
        Register<SaveUsHydraViewModel>(container);
        Register<AquariumViewModel>(container);
        Register<OfflineRewardViewModel>(container);
        Register<AttendanceViewModel>(container);
        Register<RouletteViewModel>(container);
        Register<SeasonPassViewModel>(container);
        // A view model despite its name, like ActivityController below: Register accepts only
        // types derived from ViewModelBase.
        Register<SavingPotAndVIPController>(container);
        Register<ActivityController>(container);
        Register<EventRunViewModel>(container);
        Register<SecretSeaGoldenFisheryViewModel>(container);
        Register<NewAquariumViewModel>(container);
        Register<SecretSeaFishingContestViewModel>(container);
        Register<SecretSeaConquerorOfSeaViewModel>(container);
        Register<SecretSeaMonstersOfSeaViewModel>(container);
        Register<TutorialViewModel>(container);
    }

    /// <summary>Makes all, then initialises all, then lets all of them look at each other. Those that start afresh with the day are told of it.</summary>
    public static void UseViewModels(Container container)
    {
        // All models exist before the first Initialize runs, since Resolve returns a filled array.
        var models = Resolve(container);
        // Comes before Initialize, so a refreshable model is already known to the TimeManager when
        // its own setup runs.
        foreach (var model in models.OfType<IRefreshable>()) container.Resolve<TimeManager>().RegistRefreshable(model);
        foreach (var model in models) model.Initialize();
        // Needs a pass of its own. ShopViewModel is first in the list and TutorialViewModel last,
        // yet when ShopViewModel gets here, the Initialize of TutorialViewModel has already run.
        foreach (var model in models) model.InitializeFinally();
    }

    /// <summary>
    /// Counts on the container handing out the same instances that UseViewModels initialised.
    /// GameVisit.End calls it before the last save is written.
    /// </summary>
    public static void DisposeViewModels(Container container)
    {
        foreach (var model in Resolve(container)) model.Dispose();
    }

    /// <summary>Found by its own type and by each interface it has.</summary>
    static void Register<T>(Container container) where T : ViewModelBase
    {
        container.BindInterfacesAndSelf<T>();
        // A model that is bound but not listed here would still be found by others, but never
        // initialised or disposed by this class.
        ViewModelTypes.Add(typeof(T));
    }

    /// <summary>
    /// The spread runs the query at once. A lazy sequence would resolve each model only as a loop
    /// reached it, mixing construction with Initialize. The cast holds through the constraint on
    /// Register.
    /// </summary>
    static ViewModelBase[] Resolve(Container container) => [.. ViewModelTypes.Select(type => (ViewModelBase)container.Resolve(type))];
}
