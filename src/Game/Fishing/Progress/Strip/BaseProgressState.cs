/*
 * Names three states of progress; NoReached is the default value.
 */
namespace Quellor.Game.Fishing.Progress.Strip;

public enum BaseProgressState
{
    NoReached, Opened, Cleared,
}
