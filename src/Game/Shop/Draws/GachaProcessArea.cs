/*
 * Plays the opening of drawn bottles and then makes them touchable. Show turns results into
 * bottles, builds a CoveReveal from them and starts the clock; OnUpdate plays each bottle's sound
 * as its time comes, and at the end lays a Place over each one and raises Ended. With no finds the
 * same reveal shows closed bottles. The reveal is fixed once made, so a change of finds, kind of
 * draw or screen size goes through Remake, and the fields it reads must be set before that.
 */
using System.Numerics;
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Shop.Draws;

/// <summary>Bottles on the water. They open one by one and show what a draw has brought; until then they drift.</summary>
public sealed class GachaProcessArea : UiObject
{
    /// <summary>
    /// Waiting is how many closed bottles drift. From RareBand upwards the grandest sound plays. Up
    /// to Sorted results keep the order in which they were drawn; more are grouped.
    /// </summary>
    const int Waiting = 10, RareBand = 3, Sorted = 10;

    /// <summary>
    /// Bottom is measured up from the lower edge: on a screen 1080 high the bottles lie between 126
    /// and 890.
    /// </summary>
    const float Top = 126, Bottom = 190;

    readonly Func<int, Tip> _explain;

    CoveReveal _reveal;
    /// <summary>
    /// Runs parallel to _items: the same index means the same bottle in both, and in the reveal.
    /// </summary>
    Find[] _finds = [];
    int[] _items = [];
    double _start;
    /// <summary>
    /// How many bottles have had their sound; also the index of the next one to open.
    /// </summary>
    int _opened;
    Vector2 _screen;

    /// <param name="explain">What a thing does, by its global index.</param>
    public GachaProcessArea(Func<int, Tip> explain)
    {
        (Anchor, _explain) = (Anchor.Fill, explain);
        _reveal = MakeReveal();
    }

    /// <summary>The last bottle stands open.</summary>
    public event Action? Ended;

    public bool IsRunning { get; private set; }

    /// <summary>Each kind of draw has bottles of its own.</summary>
    public GachaType GachaType
    {
        get;
        set
        {
            // Setting the same kind again must not throw away what is on show. The starting value
            // goes straight to the backing field, so this setter doesn't run before the
            // constructor has made a reveal.
            if (field == value) return;
            field = value;
            RemovePlaces();
            _finds = [];
            Remake();
        }
    } = GachaType.Rod;

    /// <summary>From the screen's sides to where the bottles drift.</summary>
    public float Left { get; init; } = 440;
    public float Right { get; init; } = 20;

    /// <summary>
    /// Subtracts as doubles and only then narrows, so a long-running clock doesn't cost precision.
    /// </summary>
    float Elapsed => (float)(GameLoop.Current.Clock.UnscaledTime - _start);

    public void Show(IReadOnlyList<GachaResult> results, bool atOnce)
    {
        Clear();
        var bottles = Fill(results);
        _finds = [.. bottles.Select(AsFind)];
        _items = [.. bottles.Select(same => same[0].ItemGlobalIndex)];
        Remake();
        (_start, _opened, IsRunning) = (GameLoop.Current.Clock.UnscaledTime, 0, true);
        // Comes last, because Skip does nothing unless IsRunning is set.
        if (atOnce) Skip();
    }

    /// <summary>Closed bottles again.</summary>
    public void Clear()
    {
        if (_finds.Length == 0) return;
        RemovePlaces();
        _finds = [];
        Remake();
        _start = GameLoop.Current.Clock.UnscaledTime;
    }

    public void Skip()
    {
        if (!IsRunning) return;
        // Moves the start back by what remains: with an end at 8 and 3 elapsed, it goes back 5.
        // The next OnUpdate then finishes as usual, places and Ended included.
        _start -= Math.Max(0, _reveal.End - Elapsed);
        // The predicate holds for all, so this is the last bottle. Only its sound plays; counting
        // all as opened below silences the rest.
        Sound(Array.FindLastIndex(_finds, _ => true));
        _opened = _finds.Length;
    }

    protected override void OnStart() => _start = GameLoop.Current.Clock.UnscaledTime;

    protected override void OnUpdate()
    {
        // Stands before the running check, so that closed and finished bottles fit a new screen
        // size too.
        if (_screen != GameLoop.Current.Screen.Size) FitScreen();
        if (!IsRunning) return;
        while (_opened < _finds.Length && Elapsed >= _reveal.Opens[_opened]) Sound(_opened++);
        if (Elapsed < _reveal.End) return;
        // Cleared before Ended is raised, so a handler may start the next Show without having it
        // undone here.
        IsRunning = false;
        AddPlaces();
        Ended?.Invoke();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (alpha > 0.01f) _reveal.Draw(canvas, Elapsed, closed: _finds.Length == 0);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _reveal.Dispose();
    }

    void Remake()
    {
        _reveal.Dispose();
        _reveal = MakeReveal();
    }

    /// <summary>
    /// Gear counts from Rod, which gets glass 0; the two other kinds have fixed places behind it.
    /// </summary>
    BottleGlass Glass => BottleGlass.All[GachaType switch
    {
        GachaType.Artifact => 3,
        GachaType.ConstellationJewelry => 4,
        var gear => gear - GachaType.Rod,
    }];

    void FitScreen()
    {
        Remake();
        // No children means that the bottles are closed or still opening. Otherwise the places
        // must be laid anew, as they took their areas from the old reveal.
        if (Children.Count == 0) return;
        RemovePlaces();
        AddPlaces();
    }

    void AddPlaces()
    {
        for (var i = 0; i < _finds.Length; i++) AddChild(new Place(_items[i], _explain) { Area = _reveal.PlaceOf(i) });
    }

    void RemovePlaces()
    {
        // Backwards, so that a child leaving the list doesn't shift those still to be destroyed.
        for (var i = Children.Count - 1; i >= 0; i--) Children[i].Destroy();
    }

    /// <summary>For what was found, or for closed bottles.</summary>
    CoveReveal MakeReveal()
    {
        _screen = GameLoop.Current.Screen.Size;
        var finds = _finds.Length > 0 ? _finds : [.. Enumerable.Repeat(new Find(MenuIcons.Bottle, 0), Waiting)];
        return new(finds, new SKRect(Left, Top, _screen.X - Right, _screen.Y - Bottom), new SKSize(_screen.X, _screen.Y), Glass, LocalizeHelper.FromName("NAME_NEW"));
    }

    /// <summary>A large draw has one bottle for each kind of thing, and opens the best ones last.</summary>
    static GachaResult[][] Fill(IReadOnlyList<GachaResult> results)
    {
        if (results.Count <= Sorted) return [.. results.Select(result => new[] { result })];
        // Sorting is stable: kinds of equal grade stay in the order in which they first came up.
        // Eleven results of three kinds make three bottles.
        return [.. results.GroupBy(result => result.ItemGlobalIndex).OrderBy(kind => GradeOf(kind.Key)).Select(kind => kind.ToArray())];
    }

    /// <summary>Relics have no grade: each keeps one of the calm grounds.</summary>
    static int GradeOf(int item) => TableExtension.GetBaseTableByGlobalIndex(item) switch
    {
        Equipment equipment => (int)equipment.ItemGrade,
        ConstellationJewelry jewelry => (int)ItemHelper.GroundOf(jewelry),
        _ => item % 10,
    };

    /// <summary>A jewel's grade is plain to see, and there is little room.</summary>
    static string NameOf(int item) => TableExtension.GetBaseTableByGlobalIndex(item) is ConstellationJewelry jewelry
        ? ConstellationHelper.GetLocalizedJewelryGroupName(jewelry.GroupIndex)
        : ItemHelper.GetTranslatedItemName(item);

    static Find AsFind(GachaResult[] same)
    {
        // Amounts of 1, 1 and 2 show as one total of 4; a total of 1 gets no figure. One new
        // result among them marks the whole bottle as new.
        var amount = same.Sum(result => result.Amount);
        var item = same[0].ItemGlobalIndex;
        return new Find(
            ItemHelper.GetItemIconSprite(item)!, GradeOf(item), Array.Exists(same, result => result.IsNew), amount > 1 ? $"×{amount.ToShortString()}" : null,
            TableExtension.GetTableNameByGlobalIndex(item) == TableName.Equipment, NameOf(item), same.Length);
    }

    /// <summary>
    /// Artifacts are told apart first, since their grade comes from the index and says nothing of
    /// worth.
    /// </summary>
    void Sound(int find) => AudioHelper.Play(TableExtension.GetTableNameByGlobalIndex(_items[find]) == TableName.Artifact
        ? Fx.EFFECT_GACHA_ARTIFACT_APPEARANCE
        : Grade.Of(_finds[find].Grade).Band switch
        {
            0 => Fx.EFFECT_GACHA_APPEARANCE_0000,
            1 => Fx.EFFECT_GACHA_APPEARANCE_0001,
            < RareBand => Fx.EFFECT_GACHA_APPEARANCE_0002,
            _ => Fx.EFFECT_GACHA_APPEARANCE_0003,
        });

    /// <summary>Where a find stands; it tells what the thing does.</summary>
    sealed class Place : UiObject
    {
        public Place(int item, Func<int, Tip> explain) => (TakesTouches, Components) = (true, [new HasTip(() => explain(item))]);
    }
}
