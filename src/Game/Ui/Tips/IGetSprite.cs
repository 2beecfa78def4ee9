using Quellor.Art.Icons;

namespace Quellor.Game.Ui.Tips;

// How things of every kind show themselves.

public interface IGetSprite
{
    Icon? GetSprite { get; }
}

public interface IGetName
{
    string GetName { get; }
}

public interface IGetDesc
{
    string GetDesc { get; }
}
