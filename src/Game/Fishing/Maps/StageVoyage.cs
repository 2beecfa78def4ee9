/*
 * Shows a sea's stages along a line and lets the player pick one by pressing or dragging. Show
 * must come first: it sets the range and the marks and drops the old Voyage, which the next Draw
 * builds anew. Touches go through Follow to Chosen, which limits the stage and reports a change.
 * PartOf turns stages into fractions of the way, for boat, flag and numbers alike.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Fishing.Maps;

/// <summary>The stages of a sea as a way over the water. The boat can be moved as far as the flag, which stands at the farthest stage reached.</summary>
public sealed class StageVoyage : UiObject, IPressTarget, IDragTarget
{
    const float End = 34;
    const int MostMarks = 16;
    /// <summary>Stages from one mark to the next: as few as there is room for.</summary>
    static readonly int[] Steps = [1, 5, 10, 50, 100, 500, 1000, 5000, 10_000, 100_000, 1_000_000, int.MaxValue];

    readonly SceneLabel[] _numbers = [.. Enumerable.Range(0, MostMarks).Select(_ => new SceneLabel(20, Theme.InkSoft, SKColors.Transparent, 0, Weight.Bold))];
    readonly SceneLabel _chosen = new(24, Theme.Cloud, Theme.Coral.Sink(0.25f), 4, Weight.Heavy);
    readonly string[] _texts = new string[MostMarks];
    Voyage? _voyage;
    int[] _marks = [];
    int _stage = 1, _reached = 1, _last = 1;
    string _place = "", _chosenText = "";

    public StageVoyage() => TakesTouches = true;

    public Action<int>? StageChanged { get; set; }

    public int Chosen
    {
        get => _stage;
        set
        {
            // A stage beyond the flag ends at the flag. An unchanged one returns early, so
            // dragging within one stage raises no event.
            value = Math.Clamp(value, 1, _reached);
            if (value == _stage) return;
            _stage = value;
            _chosenText = $"{_place}-{_stage}";
            StageChanged?.Invoke(_stage);
        }
    }

    /// <param name="place">Number of the sea, for the boat's label.</param>
    /// <param name="reached">The farthest stage ever reached.</param>
    public void Show(string place, int stage, int reached, int last)
    {
        (_place, _reached, _last) = (place, Math.Max(1, reached), Math.Max(2, last));
        // Set on the field and not through Chosen, so that StageChanged stays silent here.
        _stage = Math.Clamp(stage, 1, _reached);
        _chosenText = $"{_place}-{_stage}";
        _marks = MarksTo(_last);
        for (var i = 0; i < _marks.Length; i++) _texts[i] = $"{_marks[i]}";
        _voyage?.Dispose();
        _voyage = null;
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (alpha < 0.5f || _marks.Length == 0) return;
        _voyage ??= new Voyage(new SKRect(End, Height / 2 + 4, Width - End, Height / 2 + 34), [.. _marks.Select(PartOf)]);
        _voyage.Draw(canvas, PartOf(_stage), PartOf(_reached), (float)GameLoop.Current.Clock.UnscaledTime);
        for (var i = 0; i < _marks.Length; i++) _numbers[i].Draw(canvas, _texts[i], _voyage.X(PartOf(_marks[i])), Height / 2 + 50);
        _chosen.Draw(canvas, _chosenText, _voyage.X(PartOf(_stage)), Height / 2 - 62);
    }

    protected override void OnDestroyed()
    {
        _voyage?.Dispose();
        _chosen.Dispose();
        foreach (var number in _numbers) number.Dispose();
    }

    void IPressTarget.PointerDown(SKPoint at) => Follow(at);

    void IPressTarget.PointerUp(SKPoint at, bool inside) { }

    void IPressTarget.Click() { }

    bool IDragTarget.WantsDrag(SKPoint from, SKPoint to) => true;

    void IDragTarget.DragStart(SKPoint at) { }

    void IDragTarget.Drag(SKPoint at) => Follow(at);

    void IDragTarget.DragEnd(SKPoint at) { }

    /// <summary>
    /// The inverse of PartOf: with Width 1068 and _last 101, x = 284 is 250 / 1000 of the way, thus
    /// stage 1 + 25 = 26. Touches beyond the ends give stages out of range, which Chosen clamps.
    /// </summary>
    void Follow(SKPoint at) => Chosen = 1 + (int)MathF.Round((FromScreen(at).X - End) / (Width - End * 2) * (_last - 1));

    /// <summary>
    /// Show keeps _last at 2 or more, and Draw stops early until Show has run, so the divisor isn't
    /// 0.
    /// </summary>
    float PartOf(int stage) => (stage - 1f) / (_last - 1);

    /// <summary>The first, the last, and round numbers between them.</summary>
    public static int[] MarksTo(int last)
    {
        var step = Steps.First(step => last / step < MostMarks);
        // Round stages too close to the last are left out, to keep the numbers apart. For 47 the
        // step is 5 and the least distance 3: 45 is dropped, and the marks are 1, 5, 10 and so on
        // to 40, then 47.
        return [1, .. Enumerable.Range(1, last / step).Select(mark => mark * step).Where(stage => stage > 1 && last - stage >= (step + 1) / 2 && stage < last), last];
    }
}
