/*
 * Fills the shared confirm popup with the texts and settings used for the stars. The notices are
 * opened and forgotten, while the question about replacing a jewel gives back a task, so its
 * caller has to await the answer before it changes the star.
 */
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Confirm;

namespace Quellor.Game.Growth.Constellations;

/// <summary>The popups of the stars that only tell or ask something.</summary>
static class ConstellationPopups
{
    public static void Show() => Show(LocalizeHelper.FromName("NAME_CONSTELLATION_TIP"), LocalizeHelper.FromDescription("DESC_CONSTELLATION_TIP"));

    public static void Show(string title, string explain) =>
        ConfirmPopupController.Open(new(ConfirmType.LargeNotice, new LargeNoticeParameter(title, explain)));

    /// <summary>
    /// Takes its content from the item itself, so no texts are looked up here.
    /// </summary>
    public static void ShowReceived(ItemBase item) => ConfirmPopupController.Open(new(ConfirmType.ReceiveItem, item));

    /// <summary>The old jewel will be lost.</summary>
    public static Task<bool> AskToReplaceAsync() => ConfirmPopupController.AskAsync(new(ConfirmType.Notice, new NoticeParameter(
        LocalizeHelper.FromName("NAME_UI_GEMS_0004"), LocalizeHelper.FromDescription("DESC_GEMS_NOTICE_0001"), ActiveCancel: true)));
}
