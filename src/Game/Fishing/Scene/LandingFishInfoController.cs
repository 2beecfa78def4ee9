using Quellor.Art.Effects.Screen;
using Quellor.Art.Fish;
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using R3;
using SkiaSharp;

namespace Quellor.Game.Fishing.Scene;

/// <summary>The notice of the last catch: what it was, how heavy, and what it earned. Its picture opens the fish book there.</summary>
public sealed class LandingFishInfoController : UiObject
{
    const int FishInRow = 5;

    [Inject(Optional = true)] readonly IContentAccess? _viewContentManager = null;
    [Inject(Optional = true)] readonly NewsPlace? _newsPlace = null;

    readonly PictureButton _imageFishButton;
    Landing? _landing;
    LandingBanner? _banner;
    Fish? _fish;
    double _shownAt = double.MinValue;
    IDisposable? _catches;

    public LandingFishInfoController()
    {
        Anchor = Anchor.Fill;
        Children = [_imageFishButton = new PictureButton { Area = LandingBanner.PicturePlace, Active = false, Click = OpenFishBook }];
    }

    float Age => (float)Math.Min(99, GameLoop.Current.Clock.Time - _shownAt);

    public void SetData(CatchFishInfoMessage message)
    {
        _banner?.Dispose();
        _banner = null;
        _shownAt = GameLoop.Current.Clock.Time;
        _newsPlace?.Take(LandingBanner.Life);
        _fish = message.IsCatch ? Fish.Manager.GetItemByIndex(message.FishIndex) : null;
        _landing = _fish is null
            ? new Landing(null, LocalizeHelper.FromName("NAME_GOT_AWAY"), LocalizeHelper.FromDescription("DESC_GOT_AWAY"))
            : new Landing(FishCatalog.Named(_fish.ResourcesIndex).Turned(_fish.HueValue), LocalizeHelper.FromName(_fish.NameIndex), WeightUnitHelper.ToWeightString(message.FishWeight))
            {
                New = message.CatchFishState == CatchFishState.New ? LocalizeHelper.FromName("NAME_NEW") : "",
                Record = message.CatchFishState == CatchFishState.Heavier ? LocalizeHelper.FromName("NAME_NEW_RECORD") : "",
                Rewards = [.. RewardsOf(message)],
            };
    }

    protected override void OnCreated() => _catches = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Subscribe(SetData);

    protected override void OnUpdate() => _imageFishButton.Active = _fish is not null && Age < LandingBanner.Life;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (alpha < 0.5f || _landing is null || Age > LandingBanner.Life) return;
        _banner ??= new LandingBanner(_landing);
        _banner.Draw(canvas, Age);
    }

    protected override void OnDestroyed()
    {
        _catches?.Dispose();
        _banner?.Dispose();
    }

    static IEnumerable<(Icon, string)> RewardsOf(CatchFishInfoMessage message)
    {
        (Icon? Icon, double Amount)[] rewards =
        [
            (ItemHelper.GetCurrencySprite(CurrencyType.Gold), message.RewardGold),
            (RewardIcons.Experience, message.RewardExp),
            (ItemHelper.GetCurrencySprite(CurrencyType.TranscendenceStone), message.RewardTStone),
            (ItemHelper.GetCurrencySprite(CurrencyType.EnergyOfLife), message.RewardEol),
        ];
        foreach (var (icon, amount) in rewards)
            if (amount > 0 && icon is not null) yield return (icon, "+" + Math.Floor(amount).ToShortString());
    }

    void OpenFishBook()
    {
        if (_fish is not { } fish || _viewContentManager?.HasView(ContentType.FishCollection) != true) return;
        var tab = Fish.Manager.Where(row => row.TabIndex == fish.TabIndex).ToList();
        var parameters = NavigationHelper.SpawnParam();
        parameters["tab_index"] = fish.TabIndex - 1;
        parameters["jump_to"] = tab.IndexOf(fish) / FishInRow;
        _viewContentManager.TryOpenContent(ContentType.FishCollection, parameters).Forget();
    }

    /// <summary>The banner draws the picture; this only takes the press.</summary>
    sealed class PictureButton : Selectable
    {
        protected override void Paint(SKCanvas canvas, SKRect area) { }
    }
}
