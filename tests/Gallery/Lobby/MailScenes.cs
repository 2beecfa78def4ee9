/*
 * Shows the mail popup over the lobby with different contents of its LetterBox. Build creates the
 * game, calls Fill and then starts ShowAsync, so the letters are in place before the popup asks
 * for them. Subclasses override Fill to change the letters or make the search fail, and ShowAsync
 * to switch tabs or scroll.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Lobby;

public class MailScene : GalleryScene
{
    public override double ShootAt => 2;

    protected virtual string Language => "en";

    public override void Build(UiObject root, GameLoop loop)
    {
        var game = new LobbyGame(loop, Language);
        Fill(game.Post);
        ShowAsync().Forget();
    }

    /// <summary>
    /// Adds to the letter the box starts with, which makes six: five in group 1 and the purchase in
    /// group 2. The times left range from days to 42 seconds, and two letters have no expiry.
    /// </summary>
    protected virtual void Fill(LetterBox box) => box.Letters.AddRange(
    [
        LetterBox.Write("NAME_MAIL_RANK_PODIUM|NAME_RANKING_TYPE_0004+NAME_MAP_0002|3", "DESC_MAIL_RANK_PODIUM", TimeSpan.FromDays(6.2)),
        LetterBox.Write("NAME_MAIL_WELCOME", "DESC_MAIL_WELCOME", TimeSpan.FromHours(11.4)),
        LetterBox.Write("NAME_MAIL_GIFT_CODE", "DESC_MAIL_GIFT_CODE", TimeSpan.FromSeconds(42)),
        LetterBox.Write("NAME_MAIL_CARD_END", "DESC_MAIL_CARD_END", TimeSpan.FromDays(3.4)),
        LetterBox.Write("NAME_MAIL_PURCHASE", "DESC_MAIL_PURCHASE", null, group: 2),
    ]);

    protected virtual async Task ShowAsync() => await NavigationHelper.PushPopupAsync("MailPopup");
}

public sealed class MailChineseScene : MailScene
{
    protected override string Language => "zh";
}

public sealed class MailPurchasesScene : MailScene
{
    protected override async Task ShowAsync()
    {
        var popup = await NavigationHelper.PushPopupAsync("MailPopup");
        // Switches to the second tab once the popup is open; the index counts from zero.
        popup!.GetInChildren<BrinefoldTabToggleContainer>()![1].isOn = true;
    }
}

public class MailEmptyScene : MailScene
{
    /// <summary>
    /// Clears the box because it isn't empty to begin with: LetterBox starts with a welcome letter.
    /// </summary>
    protected override void Fill(LetterBox box) => box.Letters.Clear();
}

/// <summary>The server can't be asked.</summary>
public sealed class MailLostScene : MailEmptyScene
{
    public override bool HoldsFaults => true;

    protected override void Fill(LetterBox box)
    {
        base.Fill(box);
        // Set before the popup opens, so its search already gets the failed task. HoldsFaults goes
        // with it, as a fault is expected in this scene.
        box.IsLost = true;
    }
}

/// <summary>As many letters as the box holds rush past, for the measuring of frames.</summary>
public sealed class MailFullScene : MailScene
{
    /// <summary>
    /// Starts from one letter and adds five a round, so it stops at 101 after twenty rounds.
    /// </summary>
    protected override void Fill(LetterBox box)
    {
        while (box.Letters.Count < 100) base.Fill(box);
    }

    protected override async Task ShowAsync()
    {
        var list = (await NavigationHelper.PushPopupAsync("MailPopup"))!.GetInChildren<RecyclingScrollLoader>()!;
        // Moves 30 a frame and turns round whenever Factor reaches 0 or 1, so the list runs back
        // and forth. The loop ends only when the list is no longer alive.
        for (var way = 30f; list.IsAlive; way = list.Factor is > 0 and < 1 ? way : -way)
        {
            list.Position += way;
            await Frame.Next();
        }
    }
}
