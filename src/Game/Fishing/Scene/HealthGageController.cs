using System.Numerics;
using Quellor.Art.Core;
using Quellor.Engine.Loop;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Combat;
using SkiaSharp;

namespace Quellor.Game.Fishing.Scene;

/// <summary>
/// The health that a bar over a fighter, or the wide one of a boss, shows. Whoever draws asks where the bars are at that moment: so a
/// fight without a picture pays nothing for them.
/// </summary>
public sealed class HealthGageController
{
    const float ChangeSeconds = 0.25f;
    /// <summary>Seconds by which the pale bar follows the other.</summary>
    const float TrailDelay = 0.1f;

    static readonly SKColor Player = Tint.Hex("#77C317"), Fish = Tint.Hex("#F32530");
    static readonly (float From, SKColor Color)[] PerHealth = [(0.7f, Player), (0.3f, Tint.Hex("#FFC300")), (0, Tint.Hex("#E0211B"))];

    (float Main, float Trail) _from = (1, 1);
    double _changedAt = double.MinValue;
    bool _useColorChangeByRatio;
    BigInteger _now, _max;
    string? _text;
    float _alpha;

    /// <summary>How full the bar is, or will be in a moment, from 0 to 1.</summary>
    public float Ratio { get; private set; } = 1;
    public SKColor Color { get; private set; } = Player;
    public bool IsBoss { get; private set; }

    /// <summary>A gauge that has run empty is gone by itself.</summary>
    public float Alpha
    {
        get => Ratio <= 0 && Since >= ChangeSeconds + TrailDelay ? 0 : _alpha;
        set => _alpha = value;
    }

    public float Main => Way(_from.Main, 0);
    public float Trail => Way(_from.Trail, TrailDelay);

    public string Text => _text ??= _max.IsZero ? "" : $"{BigInteger.Max(0, _now).ToShortString()}/{_max.ToShortString()}";

    double Since => GameLoop.Current.Clock.Time - _changedAt;

    /// <param name="index">0 for the angler's colour, else that of fish.</param>
    public void Initialize(int index, bool isBoss, bool useColorChangeByRatio)
    {
        SetRatio(1);
        SetText(0, 0);
        IsBoss = isBoss;
        _useColorChangeByRatio = useColorChangeByRatio;
        Color = index == 0 ? Player : Fish;
    }

    public void SetActive(bool active) => Alpha = active ? 1 : 0;

    /// <summary>At once, without a trail.</summary>
    public void SetGage(double value, double maxValue)
    {
        SetRatio((float)(value / maxValue));
        SetText(new BigInteger(value), new BigInteger(maxValue));
    }

    public void SetGage(HealthSet healthSet)
    {
        _from = (Main, Trail);
        _changedAt = GameLoop.Current.Clock.Time;
        Ratio = healthSet.Ratio;
        if (_useColorChangeByRatio) Color = Array.Find(PerHealth, step => step.From <= Ratio).Color;
        SetText(healthSet.NowHealth, healthSet.MaxHealth);
    }

    void SetRatio(float ratio)
    {
        Ratio = ratio;
        _from = (ratio, ratio);
    }

    void SetText(BigInteger now, BigInteger max) => (_now, _max, _text) = (now, max, null);

    float Way(float from, float delay)
    {
        var part = Math.Clamp((float)(Since - delay) / ChangeSeconds, 0, 1);
        return from + (Ratio - from) * part * (2 - part);
    }
}
