using Quellor.Engine.Ui;
using Quellor.Game.Fishing.Fight;

namespace Quellor.Game.Fishing.Scene;

/// <summary>A health bar over a fighter, or the wide one of a boss.</summary>
public class HealthGageController : UiObject
{
    /// <summary>How full the bar is, from 0 to 1.</summary>
    public float Ratio { get; private set; } = 1;

    /// <param name="index">0 for the angler's colour, else that of fish.</param>
    public void Initialize(int index, bool isBoss, bool useColorChangeByRatio) => Ratio = 1;

    public void SetActive(bool active)
    {
        if (active) Active = true;
        Alpha = active ? 1 : 0;
    }

    public void SetGage(HealthSet healthSet) => Ratio = healthSet.Ratio;
}
