using Quellor.Art.Market;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.Shop.Passes;

/// <summary>The rope through a season, with a bead for each step and a boat where the player is.</summary>
sealed class PassRope : UiObject
{
    readonly IReadOnlyList<SeasonPassReward> _steps;
    readonly float _step, _place;
    readonly int _level;

    /// <param name="step">From bead to bead.</param>
    public PassRope(IReadOnlyList<SeasonPassReward> steps, float step, int level)
    {
        (_steps, _step, _level) = (steps, step, level);
        _place = PlaceOf(level);
        Children = [new Picture(Paint) { Anchor = Anchor.Fill }, new Boat(_place)];
    }

    /// <summary>Between two beads the boat lies as far as the level has come.</summary>
    float PlaceOf(int level)
    {
        var before = 0;
        for (var i = 0; i < _steps.Count; i++)
        {
            var next = _steps[i].ReceivableLevel;
            if (level < next)
            {
                if (i == 0) before = next - (_steps.Count > 1 ? _steps[1].ReceivableLevel - next : next);
                return (i - 0.5f + Math.Clamp((float)(level - before) / (next - before), 0, 1)) * _step;
            }
            before = next;
        }
        return (_steps.Count - 0.1f) * _step;
    }

    void Paint(SKCanvas canvas, SKRect area)
    {
        PassTrack.Rope(canvas, area, _place / area.Width);
        for (var i = 0; i < _steps.Count; i++) PassTrack.Bead(canvas, (i + 0.5f) * _step, area.MidY, $"{_steps[i].ReceivableLevel}", _steps[i].ReceivableLevel <= _level);
    }

    sealed class Boat : UiObject
    {
        readonly float _x;

        public Boat(float x) => (_x, Anchor) = (x, Anchor.Fill);

        protected override void Draw(SKCanvas canvas, float alpha) => PassTrack.Here(canvas, MathF.Max(26, _x), 14, (float)GameLoop.Current.Clock.UnscaledTime);
    }
}
