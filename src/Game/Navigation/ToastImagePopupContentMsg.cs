namespace Quellor.Game.Navigation;

/// <summary>The great occasions that have a picture of their own.</summary>
public enum ToastImageType
{
    None = -1, OpenGoldenSeaArea, OpenWorldFishContest, OpenConquerorOfSea, UpdateGoldenSeaArea, UpdateWorldFishContest,
    UniqueFishAppeared, CatchUniqueFish, LevelUp, MapName,
}

/// <summary>Asks for a picture over the sea.</summary>
/// <param name="MsgParam">The map's name, or the number of an update.</param>
public readonly record struct ToastImagePopupContentMsg(ToastImageType UpdateType, object? MsgParam = null);
