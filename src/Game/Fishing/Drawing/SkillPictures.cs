using Quellor.Art.Effects;
using Quellor.Art.Effects.Skills;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>The drawn effects of skills by the names that the table uses. Some take long to make: do it before the fight.</summary>
public sealed class SkillPictures : IDisposable
{
    static readonly Dictionary<string, Func<SkillEffect>> Makers = new()
    {
        ["High Tide"] = () => new HighTide(), ["Thunder Cast"] = () => new ThunderCast(), ["Wide Net"] = () => new WideNet(),
        ["Whirlpool"] = () => new Whirlpool(), ["Cat's Luck"] = () => new CatsLuck(), ["Falling Star"] = () => new FallingStar(),
        ["Harpoon Volley"] = () => new HarpoonVolley(), ["Bubble Burst"] = () => new BubbleBurst(), ["Depth Charge"] = () => new DepthCharge(),
        ["Anchor Drop"] = () => new AnchorDrop(), ["Deep Hug"] = () => new DeepHug(), ["Lighthouse"] = () => new LighthouseBeam(),
        ["Ship's Bell"] = () => new ShipsBell(), ["Shoal Rush"] = () => new ShoalRush(),
    };

    readonly Dictionary<string, SkillEffect> _effects = Makers.ToDictionary(maker => maker.Key, maker => maker.Value());

    /// <summary>None for a name without a picture.</summary>
    public SkillEffect? this[string name] => _effects.GetValueOrDefault(name);

    public void Dispose()
    {
        foreach (var effect in _effects.Values) effect.Dispose();
        _effects.Clear();
    }
}
