/*
 * Fetches a bundle by its type, and throws with that type's name when there is none yet.
 */
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Repositories;

static class Loaded
{
    public static T Bundle<T>() where T : VersionedBundle =>
        ManagedBundleSystem.Default.GetBundle<T>() ?? throw new InvalidOperationException($"{typeof(T).Name} is asked for before the save is loaded");
}
