using Quellor.Engine.Ui;

namespace Quellor.Game.Fishing.Scene;

/// <summary>Health and remaining time of a boss, shown at the top while it is fought.</summary>
public class NormalModeBossInfoArea : UiObject
{
    public HealthGageController HealthGage { get; } = new();

    /// <summary>The part of the time that is left.</summary>
    public float TimerValue { get; set; } = 1;

    /// <summary>Slides in with a full timer.</summary>
    public HealthGageController PrepareNormalModeBossFighting()
    {
        TimerValue = 1;
        HealthGage.SetActive(true);
        return HealthGage;
    }

    public void Disable()
    {
    }
}
