namespace Quellor.Game.Navigation;

/// <summary>Where a view is put, and on which stack it is kept.</summary>
public enum ContentLayer
{
    None = 0,
    Page = 1,
    Popup = 2,
    /// <summary>Dialogs above everything, on a stack of their own.</summary>
    System = 3,
    Custom = 4,
}
