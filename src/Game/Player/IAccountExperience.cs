namespace Quellor.Game.Player;

/// <summary>Takes what play teaches the account; it rises by itself.</summary>
public interface IAccountExperience
{
    void IncreaseExp(double exp);
}
