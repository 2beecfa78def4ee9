namespace Quellor.Game.Save;

/// <summary>What is known of the save on the server. Only <see cref="None"/> means that there is none.</summary>
public enum CloudCopyState
{
    /// <summary>The server couldn't be asked or didn't say.</summary>
    Unknown,
    None,
    Unreadable,
    Good,
}

/// <param name="Package">The save, when the copy is good.</param>
/// <param name="Time">When the server took it, UTC.</param>
/// <param name="IsOurs">Whether it is one of the last uploads of this device.</param>
public sealed record CloudCopy<T>(CloudCopyState State, T? Package = null, DateTime Time = default, bool IsOurs = false) where T : class;
