namespace Quellor.Game.Services.Platform;

/// <summary>Something of the device around the game, whose methods are called by name. A desktop has no such thing.</summary>
public interface INativeObject
{
    /// <returns>Null for a method that answers nothing.</returns>
    object? Call(string method, params object[] arguments);
}
