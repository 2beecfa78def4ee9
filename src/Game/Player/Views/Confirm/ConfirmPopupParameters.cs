/*
 * Carries what a confirm popup shows from the caller to the area of its type. That area casts
 * PopupParam back, so both must match: Notice goes with NoticeParameter.
 */
using Quellor.Game.Player.Items;

namespace Quellor.Game.Player.Views.Confirm;

/// <param name="PopupParam">What the area of this type shows.</param>
public sealed record ConfirmPopupParameter(ConfirmType ConfirmType, object? PopupParam = null);

public readonly record struct ReceiveItemsParameter(params ItemBase[] Items);

public readonly record struct NoticeParameter(string Title, string Explain, bool ActiveCancel = false);

public readonly record struct LargeNoticeParameter(string Title, string Explain, bool ActiveCancel = false, bool CenterAlignment = false);
