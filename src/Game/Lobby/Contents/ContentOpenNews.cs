using Quellor.Engine.Injection;
using Quellor.Engine.Objects;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using R3;

namespace Quellor.Game.Lobby.Contents;

/// <summary>Waits with the news of opened contents until the player is back in the lobby, and tells them together.</summary>
public sealed class ContentOpenNews : SceneObject
{
    /// <summary>These are announced by a picture over the sea.</summary>
    static readonly ContentType[] Pictured = [ContentType.SecretSeaGoldenFishery, ContentType.SecretSeaFishingContest, ContentType.SecretSeaConquerorOfSea];

    [Inject] readonly ViewContentManager _viewContentManager = null!;
    readonly HashSet<ContentType> _news = [];

    protected override void OnCreated() =>
        _viewContentManager.OpenContentMsg.Receive<ContentType>().Where(content => !Pictured.Contains(content)).Subscribe(content => _news.Add(content)).RegisterTo(Life);

    protected override void OnUpdate()
    {
        if (_news.Count == 0 || _viewContentManager.IsOpening || !NavigationHelper.IsTopMostView(Page.LobbyPage)) return;
        // What has no door yet, or needs a higher level besides, is no news.
        var contents = _news.Where(content => _viewContentManager.GetOpenState(content) && _viewContentManager.HasView(LobbyDoors.DoorOf(content))).ToArray();
        _news.Clear();
        if (contents.Length == 0) return;
        NavigationHelper.PushPopup(Popup.ContentOpenPopup, NavigationHelper.SpawnParam(ContentOpenPopupController.ContentsParamKey, contents));
    }
}
