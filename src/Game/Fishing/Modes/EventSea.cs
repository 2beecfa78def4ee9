using Quellor.Engine.Injection;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Modes;

/// <summary>A way to fish beside the usual one. Each event binds its own, and <see cref="GameManager"/> finds it there.</summary>
/// <param name="Prepare">Gets the event's progress ready: the stage, and what the caller added.</param>
public sealed record EventSea(GameMode Mode, Func<Container, IGameModeManager> Create, Action<Container, int, object?> Prepare)
{
    public static EventSea Of<T>(GameMode mode, Action<Container, int, object?> prepare) where T : GameModeManagerBase =>
        new(mode, scene => GameModeManagerInstaller.Create<T>(scene, isEvent: true), prepare);
}
