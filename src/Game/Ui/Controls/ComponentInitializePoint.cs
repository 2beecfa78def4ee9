namespace Quellor.Game.Ui.Controls;

/// <summary>When a view's part sets itself up.</summary>
public enum ComponentInitializePoint
{
    None = 0,
    Created = 1,
    FirstFrame = 2,
    /// <summary>Each time it is enabled.</summary>
    Enabled = 3,
}
