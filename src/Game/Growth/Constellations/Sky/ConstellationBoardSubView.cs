/*
 * Shows one constellation with a touchable cell on each star and plays its waking. Show replaces
 * the board and builds the figure and cells; Refresh rereads the slots after a change. When the
 * board is complete, WakeIfComplete starts the ceremony by noting the time, Draw derives each
 * picture from the seconds since then, and OnUpdate raises Woken once the eyes are open.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Stars;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Sky;

/// <summary>A figure in the sky. Its stars can be touched; when the last one gets its jewel, it wakes.</summary>
public sealed class ConstellationBoardSubView : UiObject
{
    /// <summary>
    /// The view is a square of 700, twice Radius, and each star has a touch area of 104. The banner
    /// is centred 424 below the middle and stays 1.2 seconds beyond the ceremony.
    /// </summary>
    const float Radius = 350, Touch = 104, BannerBelow = 424, BannerStays = 1.2f;

    readonly Action<ConstellationSlotModel> _touched;
    readonly StarSparks _sparks = new();
    ConstellationModel? _board;
    StarFigure? _figure;
    StarBanner? _banner;
    StarPlace[] _places = [];
    ConstellationSlotCellView[] _slotCellViews = [];
    /// <summary>
    /// Index of the star that calls for a jewel, or -1 for none.
    /// </summary>
    int _calling;
    /// <summary>
    /// Clock times. Negative infinity in _wakes makes the time since waking endless, which Waking
    /// cuts to 60. A figure waking right now gets at least 0.001, because 0 means asleep.
    /// </summary>
    double _start, _wakes;
    bool _isAwake, _hasToldWaking;

    public ConstellationBoardSubView(Action<ConstellationSlotModel> touched)
    {
        _touched = touched;
        SizeDelta = new(Radius * 2);
    }

    /// <summary>It has just opened its eyes.</summary>
    public event Action? Woken;

    public bool IsAwake => Waking >= StarFigure.Wakes;

    /// <summary>Seconds since the last jewel was set; 0 while it sleeps, the whole ceremony for one that woke long ago.</summary>
    float Waking => !_isAwake ? 0 : (float)Math.Min(Math.Max(GameLoop.Current.Clock.UnscaledTime - _wakes, 0.001), 60);

    SKPoint Middle => new(Width / 2, Height / 2);

    public void Show(ConstellationModel board, bool hasJewels)
    {
        // The old cells and figure have to go before their fields are overwritten.
        Clear();
        (_board, _isAwake, _hasToldWaking) = (board, board.Complete, true);
        // As if it had been long ago.
        (_start, _wakes) = (GameLoop.Current.Clock.UnscaledTime, double.NegativeInfinity);
        // Needed before the cells are made, since AreaOf asks the figure where each star lies.
        _figure = new StarFigure(FigureOf(board), Radius);
        // Filled by Refresh through ArrayIndex, so the slots must be numbered from 0 without gaps.
        _places = new StarPlace[board.SlotModels.Count];
        _slotCellViews = [.. board.SlotModels.Select(slot => new ConstellationSlotCellView(slot) { Area = AreaOf(slot), Click = () => _touched(slot) })];
        foreach (var cell in _slotCellViews) AddChild(cell);
        Refresh(hasJewels);
    }

    /// <param name="hasJewels">A jewel waits to be set: then the next empty star calls for it.</param>
    public void Refresh(bool hasJewels)
    {
        if (_board is null) return;
        foreach (var slot in _board.SlotModels) _places[slot.ArrayIndex] = PlaceOf(slot);
        // The first open star in slot order is called; with no open star, FindIndex gives -1 as
        // well.
        _calling = hasJewels ? Array.FindIndex(_places, place => place.State == StarState.Open) : -1;
    }

    /// <summary>In this object's drawing units.</summary>
    public SKPoint PointOf(ConstellationSlotModel slot) => Middle + _figure!.PlaceOf(slot.ArrayIndex);

    public void Spark(ConstellationSlotModel slot) => _sparks.Play(PointOf(slot));

    /// <summary>Call once the player looks at the sky again.</summary>
    public void WakeIfComplete()
    {
        // Calling this again does nothing once the waking has begun, nor for a board that was
        // complete when shown.
        if (_board is not { Complete: true } || _isAwake) return;
        (_isAwake, _hasToldWaking, _wakes) = (true, false, GameLoop.Current.Clock.UnscaledTime);
        _banner?.Dispose();
        _banner = new StarBanner(LocalizeHelper.FromDescription("DESC_STARS_WOKEN", _board.GetName));
        AudioHelper.Play(Fx.EFFECT_STAR_WAKE);
    }

    protected override void OnUpdate()
    {
        // Show sets _hasToldWaking, so a figure that woke long ago raises no event.
        if (_hasToldWaking || !IsAwake) return;
        // Set before the event, so that a handler which starts another waking does not have its
        // flag overwritten.
        _hasToldWaking = true;
        Woken?.Invoke();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (_figure is null) return;
        // Read once, so that the figure and the banner are drawn for the same moment.
        var waking = Waking;
        _figure.Draw(canvas, Middle, _places, (float)(GameLoop.Current.Clock.UnscaledTime - _start), waking, _calling);
        foreach (var cell in _slotCellViews)
        {
            if (cell.State is not (SelectableState.Highlighted or SelectableState.Selected)) continue;
            var at = PointOf(cell.Slot);
            Brush.Ring(canvas, at.X, at.Y, 52, 52, 5, Theme.Cloud.Fade(0.85f));
        }
        _sparks.Draw(canvas);
        // The banner starts when the eyes open and fades over its last 0.3 seconds: with 0.15 left
        // it is half transparent.
        var shown = waking - StarFigure.Wakes;
        const float End = StarFigure.CeremonyLength - StarFigure.Wakes + BannerStays;
        if (shown is > 0 and < End) _banner?.Draw(canvas, new(Middle.X, Middle.Y + BannerBelow), shown, Math.Clamp((End - shown) / 0.3f, 0, 1));
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _figure?.Dispose();
        _banner?.Dispose();
    }

    void Clear()
    {
        foreach (var cell in _slotCellViews) cell.Destroy();
        _figure?.Dispose();
    }

    /// <summary>
    /// The index in Constellation.All identifies the figure; the names there have to match
    /// IconName.
    /// </summary>
    static int FigureOf(ConstellationModel board) => Array.FindIndex(Constellation.All, figure => figure.Name == board.TableData.IconName);

    SKRect AreaOf(ConstellationSlotModel slot)
    {
        var at = _figure!.PlaceOf(slot.ArrayIndex);
        // Places are measured from the middle, areas from the corner. A star in the very middle
        // gets an area from 350 - 52 = 298 to 402 both ways.
        return SKRect.Create(Radius + at.X - Touch / 2, Radius + at.Y - Touch / 2, Touch, Touch);
    }

    /// <summary>
    /// Any state other than Locked or Empty counts as set and must have a jewel. Level 0 shows no
    /// level text.
    /// </summary>
    static StarPlace PlaceOf(ConstellationSlotModel slot) => slot.State switch
    {
        ConstellationSlotState.Locked => new(StarState.Locked, Price: ItemHelper.GetCurrencySprite(slot.TableData.OpenCurrencyType)),
        ConstellationSlotState.Empty => new(StarState.Open),
        _ => new(StarState.Set, slot.JewelryModelBase!.GetSprite, Level: slot.JewelryModelBase.CurrentLevel is > 0 and var level ? ConstellationHelper.EnhanceLevelFormat(level) : ""),
    };
}
