/*
 * Shows bought goods in an unpacking animation and lets the player leave once it is over. OnPush
 * turns the items into pictures and names for Contents, which builds the animation at its first
 * draw and measures time from there. The close action, the back key and the button all end in
 * OnClickClose, which first skips to the end and closes only when the parcel is open.
 */
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Shop.Purchases;

/// <summary>What was bought drops from the sky and unpacks itself. It is in the save already.</summary>
public sealed class ParcelPopupController : BrinefoldPopupController
{
    /// <summary>The goods, as a list of <see cref="ItemBase"/>.</summary>
    public const string ItemsKey = "items";

    Contents _contents = null!;
    PaperButton _take = null!;

    /// <summary>It comes over the lobby as well as over pages.</summary>
    public ParcelPopupController() => OverrideStatusBarOption = false;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CommonInPage;

    /// <summary>Who is in a hurry sees all of it at once, then goes on.</summary>
    public override void OnClickClose()
    {
        if (_contents.IsOpen) base.OnClickClose();
        else _contents.Hurry();
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_PARCEL"), Icon = HarbourIcons.Parcel, SheetWidth = PopupArt.Medium, ContentHeight = 492, HasCloseButton = false,
            Content = [_contents = new Contents { Anchor = Anchor.Fill }],
            Answers = [_take = new PaperButton { Text = LocalizeHelper.FromName("NAME_TAKE"), Click = OnClickClose }],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        AudioHelper.Play(Fx.EFFECT_STORE_BUY);
        AudioHelper.Play(Fx.EFFECT_MARKET_PARCEL);
        // ItemsKey must be among the parameters. The items have to be set before the first draw,
        // because the reveal is built from them once and does not look again.
        _contents.Items = [.. parameters!.GetValue<IReadOnlyList<ItemBase>>(ItemsKey)!.Select(item => (Parcels.RewardOf(item), ItemHelper.GetTranslatedItemName(item.ItemGlobalIndex)))];
    }

    protected override void OnBackKey() => OnClickClose();

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The button wakes up only when the parcel is open, so hurrying is left to the other ways
        // of closing.
        _take.Interactable = _contents.IsOpen;
    }

    sealed class Contents : UiObject
    {
        ParcelReveal? _parcel;
        /// <summary>
        /// NaN stands for not started. Time is then NaN too, and a comparison with it is false, so
        /// the parcel can't count as open.
        /// </summary>
        double _start = double.NaN;

        public (Reward, string)[] Items { get; set; } = [];

        public bool IsOpen => _parcel is not null && Time >= _parcel.End;

        float Time => (float)(GameLoop.Current.Clock.UnscaledTime - _start);

        /// <summary>
        /// Moves the start back so that Time equals End: at clock 10 with an End of 3, the start
        /// becomes 7. Before the first draw there is no End yet, and the animation simply starts
        /// from now.
        /// </summary>
        public void Hurry() => _start = GameLoop.Current.Clock.UnscaledTime - (_parcel?.End ?? 0);

        protected override void Draw(SKCanvas canvas, float alpha)
        {
            // Built at the first draw, when Bounds and Items are known, and then kept until
            // OnDestroyed disposes it.
            _parcel ??= new ParcelReveal(Bounds, Items);
            if (double.IsNaN(_start)) _start = GameLoop.Current.Clock.UnscaledTime;
            _parcel.Draw(canvas, Time);
        }

        protected override void OnDestroyed() => _parcel?.Dispose();
    }
}
