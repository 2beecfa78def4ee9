namespace Quellor.Game.Shop.Draws;

/// <summary>The draw that the result popup is to make.</summary>
/// <param name="Force">Free, whatever is in the purse.</param>
public sealed record GachaResultPopupParam(GachaInfoModel Model, int DrawIndex, bool Force);
