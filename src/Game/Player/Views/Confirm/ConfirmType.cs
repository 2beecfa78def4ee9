/*
 * Picks the popup's builder; preparing a kind absent from ConfirmPopupController.Areas throws.
 */
namespace Quellor.Game.Player.Views.Confirm;

public enum ConfirmType
{
    SellItem, ReceiveItem, ReceiveItems, Notice, LargeNotice, LicenceInfo, PayTypeSelect, NoticeInAppPackage, GameUpdate, ToEvaluate,
    NoticeInAppHardMapPackage, NoticeInAppHotPackage,
}
