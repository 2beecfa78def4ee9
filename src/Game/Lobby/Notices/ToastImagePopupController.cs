using Quellor.Art.Effects.Screen;
using Quellor.Art.Fish;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using R3;
using SkiaSharp;

namespace Quellor.Game.Lobby.Notices;

/// <summary>
/// The pictures that announce great occasions over the sea, one after the other, but never while a fish flies into the box: it is seen
/// first, and its card after it. After the name of a map that is new to the player, and a first catch there, come the fish that live in it.
/// </summary>
public sealed class ToastImagePopupController : UiObject
{
    /// <summary>Seconds that each is shown while others wait, and between the card of a catch and what else there is to say of it.</summary>
    const float Brief = 2, AfterCard = 0.5f;
    /// <summary>Beside a panel news below a card stands between tailwinds and the angler's face: how far it moves over, what it keeps of its size, and how fast.</summary>
    const float AsideBesidePanel = 113, SizeBesidePanel = 0.84f, Pace = 6;
    /// <summary>The first catch in a new sea has its own card, which is read first.</summary>
    const double CatchSeconds = 6, Never = double.MaxValue;

    [Inject] readonly IContentAccess _viewContentManager = null!;
    [Inject] readonly ProgressViewModel _progressViewModel = null!;
    [Inject] readonly AccountViewModel _accountViewModel = null!;
    [Inject] readonly FishingShareData _shareData = null!;
    [Inject(Optional = true)] readonly NewsPlace? _newsPlace = null;
    [Inject(Optional = true)] readonly GameFollowCameraController? _camera = null;

    readonly Queue<(ToastImageType Type, PictureToast Toast)> _waiting = new();
    PictureToast? _shown;
    ToastImageType _toastImageType = ToastImageType.None;
    double _since, _flownAt = double.MinValue;
    bool _isOnRoute, _fishWait;
    double _fishFrom = Never;
    float _besidePanel;

    public ToastImagePopupController() => Anchor = Anchor.Fill;

    public void Show(ToastImageType type, string text = "") => _waiting.Enqueue((type, Make(type, text)));

    protected override void OnCreated()
    {
        _viewContentManager.OpenedContents.Subscribe(ShowOpened).RegisterTo(Life);
        MessageBrokerHelper.Receive<ToastImagePopupContentMsg>().Subscribe(ShowNews).RegisterTo(Life);
        MessageBrokerHelper.Receive<CatchFishInfoMessage>().Where(fish => fish.IsCatch && _fishWait && _fishFrom == Never)
            .Subscribe(_ => _fishFrom = GameLoop.Current.Clock.Time + CatchSeconds).RegisterTo(Life);
    }

    protected override void OnUpdate()
    {
        var now = GameLoop.Current.Clock.Time;
        _besidePanel = Glide.To(_besidePanel, _camera is { MakesRoom: true } ? 1 : 0, Pace);
        if (_newsPlace is not null) _newsPlace.HasPicture = _shown is not null || _waiting.Count > 0;
        if (SingleNavigation.Instance is { } navigation) navigation.TakenAboveToasts = _shown is null ? 0 : _shown.Bottom - PictureToast.UsualBottom + (_newsPlace?.Shift ?? 0);
        if (now >= _fishFrom && NavigationHelper.IsTopMostView(Page.LobbyPage))
        {
            (_fishWait, _fishFrom) = (false, Never);
            NavigationHelper.PushPopup(Popup.UnlockMapFishPopup);
        }
        if (_shareData.IsFishFlying) _flownAt = now;
        if (_shown is { } shown)
        {
            if (_shareData.IsFishFlying || _waiting.Count > 0 && now - _since > Brief) Hurry(shown);
            if (now - _since < shown.Life) return;
            End(shown);
        }
        if (now - _flownAt < AfterCard || !_waiting.TryDequeue(out var next)) return;
        (_toastImageType, _shown, _since) = (next.Type, next.Toast, now);
        if (next.Type == ToastImageType.LevelUp) AudioHelper.Play(Fx.EFFECT_CHARACTER_LEVELUP);
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (_shown is null) return;
        canvas.Save();
        var squeezed = _besidePanel * (_newsPlace?.PartTaken ?? 0);
        canvas.Translate(-AsideBesidePanel * squeezed, _newsPlace?.Shift ?? 0);
        _shown.Size = float.Lerp(1, SizeBesidePanel, squeezed);
        _shown.Draw(canvas, (float)(GameLoop.Current.Clock.Time - _since));
        canvas.Restore();
    }

    protected override void OnDestroyed()
    {
        _shown?.Dispose();
        foreach (var (_, toast) in _waiting) toast.Dispose();
    }

    /// <summary>It leaves now, if it isn't leaving yet.</summary>
    void Hurry(PictureToast shown) => _since = Math.Min(_since, GameLoop.Current.Clock.Time - shown.Life + PictureToast.Leaving);

    void End(PictureToast shown)
    {
        shown.Dispose();
        _shown = null;
        // Who stays in another sea for now, or is at an event, meets them on arrival.
        if (_toastImageType != ToastImageType.MapName || !_isOnRoute || !_progressViewModel.IsNewMap || _progressViewModel.CurrentMap.Index != _progressViewModel.HighestMap) return;
        _progressViewModel.IsNewMap = false;
        _fishWait = true;
    }

    void ShowOpened(ContentType content)
    {
        if (content == ContentType.SecretSeaFishingContest) Show(ToastImageType.OpenWorldFishContest);
        if (content == ContentType.SecretSeaGoldenFishery) Show(ToastImageType.OpenGoldenSeaArea);
        if (content == ContentType.SecretSeaConquerorOfSea) Show(ToastImageType.OpenConquerorOfSea);
    }

    void ShowNews(ToastImagePopupContentMsg news)
    {
        switch (news.UpdateType)
        {
            case ToastImageType.UpdateGoldenSeaArea:
                Show(news.UpdateType, NextStage(ContentType.SecretSeaGoldenFishery, news.MsgParam));
                break;
            case ToastImageType.UpdateWorldFishContest:
                Show(news.UpdateType, NextStage(ContentType.SecretSeaFishingContest, news.MsgParam));
                break;
            case ToastImageType.LevelUp:
                Show(news.UpdateType);
                break;
            case ToastImageType.UniqueFishAppeared or ToastImageType.CatchUniqueFish:
                // What was said of the last one is old news.
                if (_shown is RareFishToast old) Hurry(old);
                Show(news.UpdateType);
                break;
            case ToastImageType.MapName when news.MsgParam is Map map:
                _isOnRoute = map.GameMode is GameMode.Normal or GameMode.Hard;
                Show(news.UpdateType, LocalizeHelper.FromName(map.NameIndex));
                break;
        }
    }

    PictureToast Make(ToastImageType type, string text) => type switch
    {
        ToastImageType.MapName => new MapNameToast(text, _isOnRoute ? $"{_progressViewModel.CurrentProgressData.Map % Map.HardMaps}-{_progressViewModel.CurrentProgressData.Stage}" : ""),
        ToastImageType.LevelUp => new LevelUpToast(_accountViewModel.AccountData.Level, LocalizeHelper.FromName("NAME_TOAST_LEVEL"), LocalizeHelper.FromName("NAME_TOAST_UP")),
        ToastImageType.UniqueFishAppeared or ToastImageType.CatchUniqueFish when _shareData.IngameFishData?.FishTableData is { } fish =>
            new RareFishToast(FishCatalog.Named(fish.ResourcesIndex).Turned(fish.HueValue), LocalizeHelper.FromName(fish.NameIndex), LocalizeHelper.FromName($"NAME_TOAST_{type}")),
        _ => new NoteToast(text.Length > 0 ? text : LocalizeHelper.FromName($"NAME_TOAST_{type}"), MenuIcons.Globe),
    };

    static string NextStage(ContentType content, object? number)
    {
        var row = Content.Manager.GetItemByContentType(content);
        return $"{LocalizeHelper.FromName(row?.NameIndex ?? "")} {LocalizeHelper.FromDescription("DESC_NEXT_STAGE_OPEN", number ?? 0)}";
    }
}
