/*
 * Handles what the player does before a great tank: buying it, feeding its heart and ornaments,
 * collecting products and gifts. Tank is the one that everything here refers to, and it can be
 * exchanged at any time, also while a method awaits; such methods keep their own reference and
 * compare or use that. Each action resolves a use case from the container, runs it on the tank and
 * answers with a sound, a message or a refusal. Refresh brings the controls up to date, and a
 * subscription to two currencies calls it while the board is active.
 */
using Quellor.Art.Core;
using Quellor.Art.Tanks;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Aquarium.Tanks;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Popups;
using R3;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>Before a great tank: its heart, its ornaments and its fish; or what it costs.</summary>
sealed class GrandBoard : TankBoard
{
    /// <summary>From one gift to the next.</summary>
    const double GiftSeconds = 0.09;

    /// <summary>
    /// Indexed by the Kind of the look, so a look with a new Kind needs an entry here as well.
    /// </summary>
    static readonly Bgm[] Waltzes = [Bgm.BGM_AQUARIUM_CORAL, Bgm.BGM_AQUARIUM_WRECK, Bgm.BGM_AQUARIUM_SHELL];

    [Inject] readonly Container _container = null!;
    [Inject] readonly NewAquariumViewModel _aquariums = null!;
    [Inject] readonly NewAquariumSetting _setting = null!;
    [Inject] readonly ICurrencyManageable _purse = null!;

    readonly OrnamentCell[] _ornaments = new OrnamentCell[4];
    UiObject _floor = null!;
    HeartPanel _heart = null!;
    GrandResidentsPanel _residents = null!;
    TankOffer _offer = null!;
    IDisposable? _watch;

    public NewAquariumModel Tank { get; set; } = null!;

    public override string TitleTerm => "NAME_CONTENT_0027";
    public override Bgm Music => Waltzes[Look.Kind];
    public override ResidentsPanel Residents => _residents;
    public override (int Fish, int Places) Count => (Tank.Fishes.Count, Tank.Places);
    public override bool IsOpen => Tank.IsOpen;

    /// <summary>
    /// Tank indexes count from 1 and the looks repeat when there are more tanks than looks. With
    /// three looks, tank 3 gets look 2 and tank 4 gets (4 - 1) % 3 = 0 again.
    /// </summary>
    GrandLook Look => GrandLook.All[(Tank.Index - 1) % GrandLook.All.Length];
    /// <summary>
    /// Hides the base property to give the picture its own type; null while there is no picture,
    /// hence the null checks at its uses.
    /// </summary>
    new GrandPicture? Picture => base.Picture as GrandPicture;

    public override TankPicture Paint(float density) => new GrandPicture(Look, Tank, _setting, density);

    public override void Refresh()
    {
        base.Refresh();
        // What lies under the sheet is told once the sheet is to be seen.
        _offer.Show(!IsOpen && Picture is not null);
        _floor.Active = IsOpen;
        // A closed tank needs just the offer. The heart, ornaments and residents keep their old
        // content until the tank is open, and the floor that carries the first two is inactive
        // meanwhile.
        if (!IsOpen)
        {
            _offer.Refresh(Tank, Look);
            return;
        }
        _heart.Refresh(Tank, Look);
        foreach (var ornament in _ornaments) ornament.Refresh(Tank, Look);
        _residents.Refresh(Tank);
    }

    public override void Press(SKPoint at)
    {
        // FindGift answers -1 for a miss, and without a picture the value is null; the pattern
        // lets neither through.
        if (Picture?.FindGift(at) is >= 0 and var position) TakeGiftsAsync(position).Forget();
    }

    public override void Watch(bool isWatching)
    {
        if (Picture is { } picture) picture.ShowsGifts = !isWatching;
    }

    internal void Construct()
    {
        // The first tank stands here until another one is set, so the list must have at least one.
        Tank = _aquariums.Aquariums[0];
        var row = new SKRect(HeartPanel.Place.Right + Layout.Gap, HeartPanel.Place.Top, 1896, HeartPanel.Place.Bottom);
        // The four cells share the room to the right of the heart, and each keeps its place number
        // for PressOrnament.
        for (var i = 0; i < _ornaments.Length; i++) _ornaments[i] = new OrnamentCell(i, _purse, row.Column(i, _ornaments.Length), PressOrnament);
        AddChild(_floor = Floor(Anchor.Bottom, [_heart = new HeartPanel(_purse, Collect, Feed), .. _ornaments]));
        AddChild(_residents = new GrandResidentsPanel(_setting, PressFish, () => OpenPlacesAsync().Forget()));
        AddChild(_offer = new TankOffer(_setting, () => OpenAsync().Forget()));
        // Catches go on bringing life energy while the player is here.
        _watch = _purse.GetReactiveCurrencyAmount(CurrencyType.EnergyOfLife).Merge(_purse.GetReactiveCurrencyAmount(CurrencyType.VeskoCoin)).Subscribe(_ =>
        {
            if (Active) Refresh();
        });
    }

    /// <summary>
    /// The subscription holds this board through its callback, so it has to end together with it.
    /// </summary>
    protected override void OnDestroyed() => _watch?.Dispose();

    async Task OpenAsync()
    {
        var (tank, row) = (Tank, Tank.TableData);
        // The player may turn to another tank while the question is open. The comparison then
        // drops the answer, so that the yes given for one tank never buys another.
        if (!await AskAsync(HeartPanel.Produces(tank), "NAME_AQUARIUM_OPEN_TANK", new(row.CurrencyTypeForUnlock, row.CurrencyAmountForUnlock)) || Tank != tank) return;
        if (!_container.Resolve<NewAquariumUnlockUseCase>().Execute(Tank))
        {
            Refuse(Tank.TableData.CurrencyTypeForUnlock);
            return;
        }
        AudioHelper.Play(Fx.EFFECT_AQUARIUM_COVER);
        // The sheet is set falling before the others are told of the change.
        Picture?.Uncover();
        TellChanged();
    }

    async Task OpenPlacesAsync()
    {
        // The price goes by the number of groups already open. The minimum keeps the index inside
        // the list once all are open: with 3 groups and 3 open it stays at 2.
        var (tank, price) = (Tank, _setting.CurrencyAmountForUnlockSlotGroup[Math.Min(Tank.OpenGroups, NewAquariumModel.Groups - 1)]);
        if (!await AskAsync(LocalizeHelper.FromDescription("DESC_AQUARIUM_MORE_PLACES"), "NAME_AQUARIUM_MORE_PLACES", new(_setting.CurrencyTypeForUnlockSlotGroup, price)) || Tank != tank) return;
        if (!_container.Resolve<NewAquariumUnlockGroupSlotUseCase>().Execute(Tank)) Refuse(_setting.CurrencyTypeForUnlockSlotGroup);
        else AudioHelper.Play(Fx.EFFECT_AQUARIUM_GROW);
    }

    Task<bool> AskAsync(string explain, string answerTerm, CurrencyVo price) => PurchaseItemPopup.AskIfDearAsync(
        new(LocalizeHelper.FromName(Tank.MainObject.NameIndex), static (canvas, area) => TankIcons.Residents.At(canvas, area.MidX, area.MidY, 190), explain,
            LocalizeHelper.FromName(answerTerm), price), _purse);

    void PressFish(FishData? fish)
    {
        // A free place has no fish and gets -1, which leads to PressPlace. A fish that holds a
        // gift gives it first; without one the press is handled like that of any place.
        var position = fish is null ? -1 : Tank.PositionOf(fish.FishTableData.Index);
        if (position >= 0 && Tank.PlaceOf(position).itemAmount > 0) TakeGiftsAsync(position).Forget();
        else PressPlace(fish);
    }

    /// <summary>One press is enough: after the gift that was touched the others come too, the nearest first.</summary>
    async Task TakeGiftsAsync(int first)
    {
        // Kept because the loop pauses between gifts: should the player turn to another tank, the
        // rest is still taken from this one.
        var tank = Tank;
        // The touched gift sorts as -1, ahead of any distance, which is 0 or more. Without a
        // picture the others all count as 0 and keep their order. Fish indexes are stored rather
        // than positions, since a position can change when someone moves out during the pauses.
        int[] fishes =
        [
            .. Enumerable.Range(0, tank.Fishes.Count).Where(position => tank.PlaceOf(position).itemAmount > 0)
                .OrderBy(position => position == first ? -1 : Picture?.WayBetween(first, position) ?? 0).Select(position => tank.PlaceOf(position).fishIndex),
        ];
        var taken = 0;
        foreach (var fish in fishes)
        {
            // Whoever moves out meanwhile takes its gift along.
            if (tank.PositionOf(fish) is not (>= 0 and var position) || !TakeGift(tank, position)) continue;
            // One message serves the whole round, told at the first gift that is really taken. It
            // names the fish if there was a single gift at the start, and otherwise gives the
            // number found then.
            if (taken++ == 0) NavigationHelper.PushToastMessage(fishes.Length == 1
                ? LocalizeHelper.FromDescription("DESC_AQUARIUM_GIFT", tank.Fishes[position].GetName) : LocalizeHelper.FromDescription("DESC_AQUARIUM_GIFTS", fishes.Length));
            await Frame.DelayUnscaled(GiftSeconds, Life);
        }
    }

    bool TakeGift(NewAquariumModel tank, int position)
    {
        // Comes before the gift is taken, while the fish still carries it: Burst skips a fish
        // without one, and ShowGifts leaves a bursting gift alone. For a tank no longer shown
        // there is nothing to burst.
        if (tank == Tank) Picture?.Burst(position);
        if (_container.Resolve<NewAquariumObtainFishRewardUseCase>().Execute(tank, position) is null) return false;
        AudioHelper.Play(Fx.EFFECT_AQUARIUM_GIFT);
        Refresh();
        return true;
    }

    void Collect()
    {
        // Equipment is only shown at this point; its popup does the taking. Any other product is
        // taken at once, and an empty pile gets a message.
        if (Tank.Pile > 0 && Tank.MainObject.AquariumProductType == AquariumProductType.Equipment) AquariumEquipmentRewardCollectPopupController.Open(Tank);
        else if (Tank.Pile > 0)
        {
            AudioHelper.Play(Fx.EFFECT_AQUARIUM_COLLECT);
            _container.Resolve<NewAquariumObtainMainObjectRewardUseCase>().Execute(Tank);
        }
        else NavigationHelper.PushToastMessageWithLocalized("DESC_AQUARIUM_NOTHING_YET");
    }

    void Feed()
    {
        // Read before the meal, because feeding can raise the level and ShowMeal needs both to
        // notice it.
        var before = Tank.MainLevel.Level;
        var hasEaten = _container.Resolve<NewAquariumEnhanceMainObjectUseCase>().Execute(Tank);
        ShowMeal(hasEaten, Tank.MainObject.NameIndex, Tank.MainObject.ExpGroupIndex, before, Tank.MainLevel.Level);
    }

    void PressOrnament(int place)
    {
        var row = Tank.SubObjects[place];
        // The same press feeds an ornament that is there and buys one that is not.
        if (Tank.HasSubObject(place))
        {
            var before = Tank.SubLevel(place).Level;
            var hasEaten = _container.Resolve<NewAquariumEnhanceSubObjectUseCase>().Execute(Tank, place);
            ShowMeal(hasEaten, row.NameIndex, row.ExpGroupIndex, before, Tank.SubLevel(place).Level);
        }
        else if (_container.Resolve<NewAquariumUnlockSubObjectUseCase>().Execute(Tank, place)) AudioHelper.Play(Fx.EFFECT_AQUARIUM_GROW);
        else Refuse(row.CurrencyTypeForUnlock);
    }

    static void ShowMeal(bool hasEaten, string nameTerm, int curve, int before, int level)
    {
        var name = LocalizeHelper.FromName(nameTerm);
        // The order sorts out four outcomes. From level 4 to 5 the growth is announced with the 5;
        // a meal without a new level just sounds. If nothing was eaten, a need of 0 means the top
        // level is reached, and otherwise life energy is lacking.
        if (level > before)
        {
            AudioHelper.Play(Fx.EFFECT_AQUARIUM_GROW);
            NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_AQUARIUM_GREW", name, level));
        }
        else if (hasEaten) AudioHelper.Play(Fx.EFFECT_ENHANCE);
        else if (ObjectGrowth.Need(curve, level) == 0) NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_AQUARIUM_MAX", name));
        else Refuse(CurrencyType.EnergyOfLife);
    }

    static void Refuse(CurrencyType lacking) => Notice.Refuse(ItemHelper.GetLocalizedLackDescription(lacking));
}
