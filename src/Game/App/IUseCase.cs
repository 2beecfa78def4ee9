namespace Quellor.Game.App;

/// <summary>One thing that the player or the game does. Made anew for whoever needs it.</summary>
public interface IUseCase;
