using Quellor.Engine.Injection;
using Quellor.Engine.Objects;
using Quellor.Engine.Ui;
using Quellor.Game.Fishing;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Lobby.StatusBar;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Game.Tutorial.Lessons;

/// <summary>What a lesson sees of the game: where the player is, what they have reached, and the controls to point at.</summary>
public sealed class Surroundings(Container container)
{
    readonly AchievementViewModel _goals = container.Resolve<AchievementViewModel>();
    readonly FishingShareData _sea = container.Resolve<FishingShareData>();

    /// <summary>The lesson's present has been taken, perhaps in an earlier visit.</summary>
    public bool IsGiftTaken { get; set; }

    /// <summary>The last great fish got away.</summary>
    public bool HasLost { get; set; }

    /// <summary>The lesson has had its say.</summary>
    public bool HasSpoken { get; set; }

    public int Goal => _goals.InProgressMainAchievementGid;
    public bool CanCollect => _goals.GetMainAchievementProgressModel.Completable;

    /// <summary>To another sea, or on a trip whose page isn't open yet.</summary>
    public bool IsUnderWay => SingleNavigation.Instance is { MapChangeTransition.IsVisible: true } or { SecretSeaTransition.IsVisible: true }
        || IsTop(nameof(Page.LobbyPage)) && _sea.IsAtEvent;

    public Selectable? GoalCard => Find<MainAchievementController>(SingleNavigation.Instance);
    public BuffInfoArea? Buffs => Find<BuffInfoArea>(SingleNavigation.Instance);

    public T Get<T>() where T : class => container.Resolve<T>();

    public bool IsReached(int goal) => Goal > goal || Goal == goal && (CanCollect || _goals.GetMainAchievementProgressModel.CompleteSequence);

    public static bool IsTop(string view) => NavigationHelper.IsTopMostView(view);

    public static T? View<T>(string name) where T : class => NavigationHelper.GetViewController<T>(name);

    /// <summary>Also in the folded menu: then its button comes first.</summary>
    public static Selectable? Door(ContentType content) =>
        Find<ContentButtonModule>(SingleNavigation.Instance, door => door.ContentType == content) ?? (Selectable?)Find<MenuButton>(SingleNavigation.Instance);

    /// <summary>The first one that is to be seen.</summary>
    public static T? Find<T>(SceneObject? below, Func<T, bool>? fits = null) where T : SceneObject
    {
        if (below is not { Active: true }) return null;
        if (below is T found && fits?.Invoke(found) != false) return found;
        for (var i = 0; i < below.Children.Count; i++)
            if (Find(below.Children[i], fits) is { } child) return child;
        return null;
    }
}
