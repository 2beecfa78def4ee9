namespace Quellor.Game.Lobby.Tasks;

/// <summary>What the rows of the task table count, by their index.</summary>
public enum DailyTaskKind
{
    LogIn = 1, DrawGear = 2, PlaySeconds = 3, Chat = 4, DrawRelics = 5, EnterSecretSea = 6, EnhanceAbility = 7, WatchClip = 8, Attack = 9,
}
