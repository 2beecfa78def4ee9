using Quellor.Engine;

namespace Quellor.Game.Navigation;

/// <summary>
/// What a view or scene is told when it opens. The set is emptied as soon as the view is shown: copy what you keep in the view's
/// prepare or push step.
/// </summary>
public sealed class Parameters : Dictionary<string, object?>
{
    /// <summary>None for a missing reference; a missing number, flag or record is an error.</summary>
    public T GetValue<T>(string key, bool logWarning = true)
    {
        if (TryGetValue(key, out var value)) return (T)value!;
        if (logWarning) Log.Warning(nameof(Parameters), $"Did not find expected value '{key}' in dictionary!");
        return (T)(object)null!;
    }

    public T GetValueOrDefault<T>(string key, T defaultValue, bool logWarning = true)
    {
        if (TryGetValue(key, out var value)) return (T)value!;
        if (logWarning) Log.Warning(nameof(Parameters), $"Did not find expected value '{key}' in dictionary. Set default value({defaultValue})!");
        return defaultValue;
    }
}
