/*
 * Binds the repositories and later initialises them from the loaded save. AddRepositories binds
 * each one and notes its type in a static list; UseRepositories walks that list, resolves each
 * type from the container it is given and calls Initialize. The list belongs to the class, not to
 * a container, so both calls must be made for the same container, with no other AddRepositories in
 * between.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.EventSeas.SecretSea.ConquerorOfSea;
using Quellor.Game.EventSeas.SecretSea.FishingContest;
using Quellor.Game.EventSeas.SecretSea.GoldenFishery;
using Quellor.Game.EventSeas.SecretSea.MonstersOfSea;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Player;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Shop;
using Quellor.Game.Social.Chat;
using Quellor.Game.Tutorial;

namespace Quellor.Game.Start;

/// <summary>All repositories. None relies on its place here.</summary>
public static class RepositoryStartup
{
    /// <summary>
    /// Holds types, not instances: the instances live in the container.
    /// </summary>
    static readonly List<Type> Types = [];

    public static void AddRepositories(Container container)
    {
        // Without this a second visit in the same process would list each type twice, and
        // UseRepositories would initialise each repository twice.
        Types.Clear();
        // Bound by its interfaces as well as its own type, which Add does not do, so its type has
        // to be listed by hand.
        container.BindInterfacesAndSelf<LicenceRepository>();
        Types.Add(typeof(LicenceRepository));
        Add<TutorialRepository>();
        Add<SecretSeaGoldenFisheryRepository>();
        Add<SecretSeaFishingContestRepository>();
        Add<SecretSeaConquerorOfSeaRepository>();
        Add<SecretSeaMonstersOfSeaRepository>();
        Add<EventRunRepository>();
        // Given a factory because it is to work on PrefsFacade.Default; T is inferred from what
        // the lambda returns.
        Add(_ => new RewardAdsRepository(PrefsFacade.Default));
        Add<ShopRepository>();
        Add<AvatarRepository>();
        Add<AchievementRepository>();
        Add<TimeRepository>();
        Add<AccountRepository>();
        Add<AquariumRepository>();
        Add<GenerateFishRepository>();
        Add<ArtifactRepository>();
        Add<CurrencyRepository>();
        Add<EquipmentRepository>();
        Add<CharacterSkillRepository>();
        Add<CharacterNormalUpgradeRepository>();
        Add<CharacterProSkillUpgradeRepository>();
        Add<SaveUsRepository>();
        Add<CatchFishRepository>();
        Add<ConstellationRepository>();
        Add<ConstellationJewelryRepository>();
        Add<ChatRepository>();
        Add<OpenedLetterRepository>();
        Add<NewAquariumRepository>();
        Add<UserBehaviourRepository>();
        Add<EquipmentLogRepository>();
        Add<CatchFishLogRepository>();

        void Add<T>(Func<Container, T>? make = null) where T : class, IRepository
        {
            // Without a factory, make is null and the container builds the repository itself.
            container.BindSingle(make);
            Types.Add(typeof(T));
        }
    }

    /// <summary>Call once the save is loaded, and before any view model starts.</summary>
    public static void UseRepositories(Container container)
    {
        // The cast holds because Add demands IRepository. An exception from one Initialize ends
        // the loop and leaves the later repositories uninitialised.
        foreach (var type in Types) ((IRepository)container.Resolve(type)).Initialize();
    }
}
