using System.Globalization;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Tracking;
using R3;

namespace Quellor.Game.Lobby.Contents;

/// <summary>
/// Waits with the news of opened contents until the player is back in the lobby, and no great fish is on the line. The first few are
/// told together; the others follow one by one, as notes that stop nobody.
/// </summary>
public sealed class ContentOpenNews : SceneObject
{
    const int MostAtOnce = 3;
    const double NoteSeconds = 30;
    const float ReadingSeconds = 4;

    /// <summary>In which a great fish is lifted on board and admired.</summary>
    const double CatchSeconds = 6;

    /// <summary>These are announced by a picture over the sea.</summary>
    static readonly ContentType[] Pictured = [ContentType.SecretSeaGoldenFishery, ContentType.SecretSeaFishingContest, ContentType.SecretSeaConquerorOfSea];

    /// <summary>What can be bought can wait.</summary>
    static readonly ContentType[] Last = [ContentType.Avatar, ContentType.SeasonPass, ContentType.Shop];

    [Inject] readonly ViewContentManager _viewContentManager = null!;
    [Inject] readonly BehaviourTrackingManager _tracking = null!;
    [Inject(Optional = true)] readonly NewsPlace? _newsPlace = null;

    readonly HashSet<ContentType> _news = [];
    readonly Queue<ContentType> _notes = new();
    double _nextNote, _catchUntil;

    protected override void OnCreated() => _viewContentManager.OpenContentMsg.Receive<ContentType>().Where(content => !Pictured.Contains(content)).Subscribe(content =>
    {
        _news.Add(content);
        _viewContentManager.HasNews.Value = true;
    }).RegisterTo(Life);

    protected override void OnUpdate()
    {
        if (_newsPlace?.HasBoss == true) _catchUntil = GameLoop.Current.Clock.UnscaledTime + CatchSeconds;
        if (!_viewContentManager.HasNews.Value || _viewContentManager.IsOpening || !NavigationHelper.IsTopMostView(Page.LobbyPage) || SingleNavigation.Instance is { IsSeaCovered: true }) return;
        if (GameLoop.Current.Clock.UnscaledTime < _catchUntil) return;
        if (_news.Count > 0) TellTogether();
        else if (_notes.Count == 0) _viewContentManager.HasNews.Value = false;
        else if (GameLoop.Current.Clock.UnscaledTime >= _nextNote && ToastMessagePopupController.Instance is { Showing: false } toasts) TellNext(toasts);
    }

    void TellTogether()
    {
        var contents = InOrder(_news.Where(IsNews));
        _news.Clear();
        foreach (var content in contents.Skip(MostAtOnce)) _notes.Enqueue(content);
        _nextNote = GameLoop.Current.Clock.UnscaledTime + NoteSeconds;
        if (contents.Length > 0)
            NavigationHelper.PushPopup(Popup.ContentOpenPopup, NavigationHelper.SpawnParam(ContentOpenPopupController.ContentsParamKey, contents[..Math.Min(MostAtOnce, contents.Length)]));
    }

    void TellNext(ToastMessagePopupController toasts)
    {
        var content = _notes.Dequeue();
        if (!IsNews(content)) return;
        _nextNote = GameLoop.Current.Clock.UnscaledTime + NoteSeconds;
        toasts.ShowMessage(LocalizeHelper.FromDescription("DESC_CONTENT_OPEN_ALSO", LobbyDoors.NameOf(content), LobbyDoors.PlaceOf(content)), ReadingSeconds);
    }

    /// <summary>Not what has no door yet, needs a higher level besides, or was found without any help.</summary>
    bool IsNews(ContentType content) => _viewContentManager.GetOpenState(content) && _viewContentManager.HasView(LobbyDoors.DoorOf(content))
        && _tracking.GetBehaviourValue(TrackingType.OpenUi, ((int)content).ToString(CultureInfo.InvariantCulture)) == 0;

    /// <summary>Those with a door of their own first, as the doors stand.</summary>
    static ContentType[] InOrder(IEnumerable<ContentType> news)
    {
        List<ContentType> doors = [.. LobbyDoors.Dock.Concat(LobbyDoors.StatusBar).Concat(LobbyDoors.Menu).Select(static door => door.Content)];
        // The special seas are one harbour, and the great tanks stand in the aquarium.
        ContentType[] contents = [.. news.Select(static content => LobbyDoors.DoorOf(content) == ContentType.SecretSea ? ContentType.SecretSea : content).Distinct()];
        return
        [
            .. contents.Where(content => content != ContentType.NewAquarium || !contents.Contains(ContentType.Aquarium))
                .OrderBy(content => Array.IndexOf(Last, content)).ThenBy(content => doors.IndexOf(content) is >= 0 and var place ? place : doors.Count),
        ];
    }
}
