/*
 * Lays out five rows of small game parts, some of which are then set in motion. Build chooses the
 * language, loads the tables, makes the parts and hangs them under root, and starts the moving
 * ones last. The static helpers each return one finished part and keep no state between calls. A
 * derived scene changes only Language, which Build reads before it looks up the first text.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Maps;
using Quellor.Art.Scene;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Effects;
using SkiaSharp;

namespace Quellor.Gallery.Ui;

/// <summary>The game's own small parts: currencies, items, rewards, and things that move by themselves.</summary>
public class PiecesScene : GalleryScene
{
    protected virtual string Language => "en";

    public override void Build(UiObject root, GameLoop loop)
    {
        // Has to come first: the LocalizeHelper calls below fetch their texts while the parts are
        // being made, and the labels receive finished strings.
        SceneShelf.Speak(Language);
        // The loaded state is static, so a scene built later in the same process finds the tables
        // there and skips the load.
        if (!TsvTableData.IsLoaded) TsvTableData.Load();
        // burst, count and submit are kept in variables because they are needed twice: as children
        // in the layout, and again at the end to be started.
        var burst = new CellViewUpgradeEffectController();
        var count = new Label("0") { SizeDelta = new(160, 50), Size = 34, Weight = Weight.Figures };
        var submit = new SubmitButton { SizeDelta = new(300, 80), Text = LocalizeHelper.FromName("NAME_TAKE"), AutoSubmitTime = 4 };
        root.AddChild(new Picture((canvas, area) => canvas.Clear(Theme.Cream)) { Anchor = Anchor.Fill, Bleed = 0 });
        root.AddChild(new Column
        {
            Anchor = Anchor.Fill, Padding = new(60, 40), Spacing = 28, Stretches = true,
            Children =
            [
                Line(110, Money(CurrencyType.Gold, 4.82e9, true), Money(CurrencyType.VeskoCoin, 1240, false), Price(CurrencyType.Gold, 1500, true), Price(CurrencyType.FishMedal, 900, false),
                    new CurrencyButtonModule { SizeDelta = new(240, 88), Text = LocalizeHelper.FromName("NAME_ENHANCE"), Interactable = false }),
                Line(150, new ItemInfoArea(), Item(5001, 7.3e8), Item(1002, 1), Item(4003, 12),
                    new UiObject { SizeDelta = new(136, 136), Children = [Item(2011, 3), burst] }, Reward(RewardReceiveState.None), Reward(RewardReceiveState.AvailReceive), Reward(RewardReceiveState.Received),
                    Look(SpriteAspectRatioFitter.AspectMode.FitInCamera), Look(SpriteAspectRatioFitter.AspectMode.EnvelopeCamera)),
                Line(300, Items(0), Items(3), Items(12)),
                Line(96, submit, count, new Label(LocalizeHelper.FromDescription("DESC_EVALUATE")) { SizeDelta = new(760, 90), Wraps = true, Components = [new TypeTextEffect { TypeDelay = 0.02f, IsFade = true }] }),
                Line(220, Ring(), FoldOut(), Chart()),
            ],
        });
        // The three are started only when the whole tree hangs under root. The label then counts
        // from its first text, 0, up to 125,000.
        submit.StartTimer();
        count.PlayNumberAnimation(0, 125_000, duration: 1.5f);
        burst.Play();
    }

    /// <summary>
    /// Both setters return the area, so the chain can end as the result. Whether the amount is
    /// enough is the caller's word; it is not compared with anything a player owns.
    /// </summary>
    static CurrencyInfoArea Money(CurrencyType type, double amount, bool enough) => new CurrencyInfoArea { SizeDelta = new(220, 56), TextSize = 32 }.SetWholeInfo(type, amount).SetTextColor(enough);

    /// <summary>
    /// As with Money, enough is passed on as given: 900 FishMedal appear as too expensive only
    /// because the caller says false.
    /// </summary>
    static CurrencyButtonModule Price(CurrencyType type, double amount, bool enough)
    {
        var button = new CurrencyButtonModule { SizeDelta = new(240, 88), Text = LocalizeHelper.FromName("NAME_ENHANCE") };
        button.SetWholeInfo(type, amount);
        button.SetTextColor(enough);
        return button;
    }

    static ItemInfoArea Item(int index, double amount)
    {
        var area = new ItemInfoArea();
        // Gold is turned into a currency text first and takes the text overload; any other index
        // hands over the bare number and leaves its form to the area.
        if (index == (int)CurrencyType.Gold) area.SetItemInfo(index, ItemHelper.ToCurrencyString(CurrencyType.Gold, amount));
        else area.SetItemInfo(index, amount);
        return area;
    }

    static RewardItemInfoArea Reward(RewardReceiveState state)
    {
        var area = new RewardItemInfoArea();
        // The item is the same 50 VeskoCoin in each state, so what differs between the three
        // rewards comes from the state alone.
        area.SetRewardItemInfo(state, new ItemBase((int)CurrencyType.VeskoCoin, 50));
        return area;
    }

    /// <summary>
    /// The three numbers used show three cases. With 0 the sign for an empty list is needed, and 3
    /// fill less than one row of four. With 12 there are three rows: 3 * 162 + 2 * 12 + 2 * 10 =
    /// 530, more than the 288 that the grid is high, so it has to scroll.
    /// </summary>
    static UiObject Items(int number)
    {
        var grid = new BrinefoldGridScroller
        {
            Anchor = Anchor.Fill, SizeDelta = new(-12, -12), Columns = 4, CellSize = new(110, 162), Spacing = new(20, 12), Padding = new(10),
            CellViewTemplate = RecyclingScrollerResources.Add<ReceivedItemCellView>(),
            ActivateOnEmptyStateObj = new Picture((canvas, area) => EmptySign.Draw(canvas, area, LocalizeHelper.FromName("NAME_RELICS"), LocalizeHelper.FromDescription("DESC_LACK_ARTIFACT"))) { Anchor = Anchor.Fill },
        };
        // Item i has the index VeskoCoin + i and the amount 10 * i + 1, so twelve items run from 1
        // to 111. Different amounts let a cell in the wrong place be noticed.
        grid.CreateCellViews(Enumerable.Range(0, number).Select(i => ReceivedItemCellView.ModelOf(new ItemBase((int)CurrencyType.VeskoCoin + i, 10 * i + 1))));
        return new UiObject { SizeDelta = new(580, 300), Children = [new Picture((canvas, area) => Tray.Draw(canvas, area)) { Anchor = Anchor.Fill }, grid] };
    }

    /// <summary>
    /// The places lie 200 apart and are 150 wide, which leaves gaps of 50. The outer edges are 275
    /// from the middle, inside the half width of 310.
    /// </summary>
    static UiObject Ring() => new()
    {
        SizeDelta = new(620, 220),
        Children =
        [
            new RollingUIController
            {
                Anchor = Anchor.Fill, StartIndex = 1,
                Objs = [Place(0, -10, MenuIcons.Gear), Place(200, 20, MenuIcons.Skills), Place(-200, 20, MenuIcons.Aquarium)],
            },
        ],
    };

    /// <summary>
    /// OnGroup shows the icon on a round button and OffGroup the bare icon. Both fill the same
    /// square and draw around its middle, so the icon keeps its place when one gives way to the
    /// other.
    /// </summary>
    static RollingObject Place(float x, float y, Icon icon) => new()
    {
        AnchoredPosition = new(x, y), SizeDelta = new(150, 150),
        OnGroup = new Picture((canvas, area) => Button.Round(canvas, area.MidX, area.MidY, 74, icon)) { Anchor = Anchor.Fill },
        OffGroup = new Picture((canvas, area) => icon.At(canvas, area.MidX, area.MidY, 84)) { Anchor = Anchor.Fill },
    };

    static SimplePopupController FoldOut()
    {
        // One arrow serves in two roles: the controller knows it as ArrowLeft, and it is also a
        // child of PopupArea, which puts it on the screen. Two separate pictures would leave the
        // controller holding one that is not shown.
        var arrow = new Picture((canvas, area) => SystemIcons.Less.At(canvas, area.MidX, area.MidY, 40)) { Anchor = Anchor.Left, AnchoredPosition = new(12, 0), SizeDelta = new(48, 48) };
        var menu = new SimplePopupController
        {
            SizeDelta = new(600, 200), ExpandType = ExpandSimplePopupDirectionType.ExpandToBottom, ArrowLeft = arrow,
            PopupButton = new PaperButton { Anchor = Anchor.Left, SizeDelta = new(220, 76), Text = LocalizeHelper.FromName("NAME_OTHER"), Kind = ButtonKind.Calm },
            PopupArea = new Picture((canvas, area) => Panel.Card(canvas, area)) { Anchor = Anchor.Right, SizeDelta = new(340, 180), Children = [new Label(LocalizeHelper.FromName("NAME_LATER")) { Anchor = Anchor.Fill, Align = Alignment.MiddleCenter }, arrow] },
        };
        // Comes after the button, the area and the arrow are assigned, so that the controller has
        // all its parts when it is set.
        menu.Set(true);
        return menu;
    }

    static PaperLine Chart()
    {
        // The spread into an array makes each picture once. A bare Select would make new ones at
        // every pass, and the connector would then hold other objects than the children on the
        // screen.
        UiObject[] ports = [.. new[] { (-90, -60), (-40, 40), (30, -20), (90, 60) }.Select(at => new Picture((canvas, area) => MenuIcons.Globe.At(canvas, area.MidX, area.MidY, 44)) { AnchoredPosition = new(at.Item1, at.Item2), SizeDelta = new(48, 48) })];
        var connector = new TransformConnectorForUILineTextureRenderer(ports);
        var way = new PaperLine { SizeDelta = new(240, 180), Children = ports, Components = [connector] };
        // The points are set when the connector already belongs to the line and the ports are its
        // children.
        connector.SetLinePoints();
        return way;
    }

    /// <summary>A broad picture in a square view.</summary>
    static SpriteAspectRatioFitter Look(SpriteAspectRatioFitter.AspectMode mode) => new()
    {
        SizeDelta = new(140, 140), Clips = true, Mode = mode,
        Sprite = new Picture(Sea) { SizeDelta = new(320, 180), Bleed = 0 },
    };

    /// <summary>
    /// Each drawing makes its own postcard and releases it at the end, so the image must not be
    /// kept beyond this call.
    /// </summary>
    static void Sea(SKCanvas canvas, SKRect area)
    {
        using var sea = Waters.Postcard(SeaMaps.Amber);
        canvas.DrawImage(sea.Image, area, new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>
    /// The width stays 0 because the column around the rows has Stretches set. The height must hold
    /// the tallest part, such as 300 for the item grids.
    /// </summary>
    static Row Line(float height, params UiObject[] parts) => new() { Spacing = 28, ChildAlignment = Alignment.MiddleLeft, SizeDelta = new(0, height), Children = parts };
}

public sealed class PiecesChineseScene : PiecesScene
{
    protected override string Language => "zh";
}
