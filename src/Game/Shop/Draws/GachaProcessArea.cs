using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.Growth.Items;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.Shop.Draws;

/// <summary>Bottles on the water. They open one by one and show what a draw has brought; until then they drift.</summary>
public sealed class GachaProcessArea : UiObject
{
    const int Waiting = 10, RareBand = 3, MostBottles = 14;

    static readonly SKRect Water = new(440, 126, 1900, 890);
    static readonly SKColor WaterColor = Quellor.Art.Core.Tint.Hex("#2B5488");

    BottleReveal _reveal = MakeReveal([.. Enumerable.Repeat(new Find(MenuIcons.Bottle, 0), Waiting)]);
    Find[] _finds = [];
    double _start;
    int _opened;

    public GachaProcessArea() => Anchor = Anchor.Fill;

    /// <summary>The last bottle stands open.</summary>
    public event Action? Ended;

    public bool IsRunning { get; private set; }

    float Elapsed => (float)(GameLoop.Current.Clock.UnscaledTime - _start);

    public void Show(IReadOnlyList<GachaResult> results, bool atOnce)
    {
        // A large draw brings what is alike in one bottle, the best last.
        _finds = results.Count <= MostBottles
            ? [.. results.Select(result => AsFind([result]))]
            : [.. results.GroupBy(result => result.ItemGlobalIndex).Select(same => AsFind([.. same])).OrderBy(find => find.Grade)];
        _reveal.Dispose();
        _reveal = MakeReveal(_finds);
        (_start, _opened, IsRunning) = (GameLoop.Current.Clock.UnscaledTime, 0, true);
        if (atOnce) Skip();
    }

    public void Skip()
    {
        if (!IsRunning) return;
        _start -= Math.Max(0, _reveal.End - Elapsed);
        Sound(Array.FindLastIndex(_finds, _ => true));
        _opened = _finds.Length;
    }

    protected override void OnStart() => _start = GameLoop.Current.Clock.UnscaledTime;

    protected override void OnUpdate()
    {
        if (!IsRunning) return;
        while (_opened < _finds.Length && Elapsed >= _reveal.Opens[_opened]) Sound(_opened++);
        if (Elapsed < _reveal.End) return;
        IsRunning = false;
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

    static BottleReveal MakeReveal(Find[] finds) => new(finds, Water, WaterColor, LocalizeHelper.FromName("NAME_NEW"));

    static Find AsFind(GachaResult[] same)
    {
        var amount = same.Sum(result => result.Amount);
        var item = same[0].ItemGlobalIndex;
        var equipment = TableExtension.GetBaseTableByGlobalIndex(item) as Equipment;
        // Relics have no grade of their own: each keeps one of the calm grounds.
        var grade = equipment is null ? item % 10 : (int)equipment.ItemGrade;
        return new Find(ItemHelper.GetItemIconSprite(item)!, grade, Array.Exists(same, result => result.IsNew), amount > 1 ? $"×{amount:0}" : null, equipment is not null);
    }

    void Sound(int find) => AudioHelper.Play(!_finds[find].Graded
        ? Fx.EFFECT_GACHA_ARTIFACT_APPEARANCE
        : Grade.Of(_finds[find].Grade).Band switch
        {
            0 => Fx.EFFECT_GACHA_APPEARANCE_0000,
            1 => Fx.EFFECT_GACHA_APPEARANCE_0001,
            < RareBand => Fx.EFFECT_GACHA_APPEARANCE_0002,
            _ => Fx.EFFECT_GACHA_APPEARANCE_0003,
        });
}
