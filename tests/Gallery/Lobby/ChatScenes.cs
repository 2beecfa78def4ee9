/*
 * Puts a fixed set of messages into the lobby's chat and leaves it in the state a scene wants to
 * show. Build makes the LobbyGame, sets the account and opens every content, then starts
 * ShowAsync. That waits for the lobby page, hands each message to the ChatController as if it had
 * just arrived, and ends with Go. Subclasses change the language, the account, the messages or
 * that last step.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Game.Social.Chat;
using Quellor.Wire;

namespace Quellor.Gallery.Lobby;

/// <summary>The ship's radio with something said on it, and nobody at the other end.</summary>
public class ChatScene : GalleryScene
{
    /// <summary>
    /// The lines differ on purpose in what they carry: with and without a rank, with markup
    /// characters, and with keys in place of a name and text. The one with the long VeskoId uses
    /// the id LobbyGame gives the player, so it is the player's own message.
    /// </summary>
    protected virtual MessageResponse[] Said { get; } =
    [
        new() { Nickname = "Momo", VeskoId = "0f6b", LeaderboardType = 20001, Rank = 77, Message = "Fog." },
        new() { Nickname = "Nixie", VeskoId = "10c4", LeaderboardType = 2002, Rank = 3, Message = "Landed the Monarch with a teacup lure. Do not ask." },
        new() { Nickname = "Tuuli", VeskoId = "7a01", LeaderboardType = 1000, Rank = 12, VIP = 1, AvatarIndex = 9004, Level = 86, Message = "Which lure for the fjord? Everything I throw comes back *frozen*, and the fish are <b>laughing</b> at me." },
        new() { Nickname = "NAME_FOLK_03", VeskoId = "folk-03", Message = "DESC_FOLK_03_2" },
        new() { Nickname = "Marlow", VeskoId = "5d1f0c8ab26e4d7f9a305d1f0c8ab26e", LeaderboardType = 2000, Rank = 40, Message = "My cat says hello." },
        new() { Nickname = "NAME_FOLK_01", VeskoId = "folk-01", Message = "DESC_FOLK_01_5" },
    ];

    public override double ShootAt => 2;

    protected virtual string Language => "en";

    /// <summary>Guests only listen.</summary>
    protected virtual SocialCredentialType Account => SocialCredentialType.TapTap;

    public override void Build(UiObject root, GameLoop loop)
    {
        var game = new LobbyGame(loop, Language);
        // Set before ShowAsync starts, so the chat is unfolded with the right account in place.
        game.Get<IAuthenticationRepository>().SocialCredentialType = Account;
        foreach (var content in Enum.GetValues<ContentType>()) game.Get<ViewContentManager>().SetOpenState(content, true);
        ShowAsync(game.Get<ChatViewModel>()).Forget();
    }

    protected virtual void Go(ChatController chat, ChatViewModel talk) => chat.Unfold();

    async Task ShowAsync(ChatViewModel talk)
    {
        talk.IsAboard.Value = true;
        // The ChatController is looked up inside the lobby page, so the page has to be showing
        // first. The search includes inactive objects, since the chat may not be active yet.
        await Frame.Until(() => NavigationHelper.IsShowingView(Page.LobbyPage));
        var chat = NavigationHelper.GetViewController<PageController>(Page.LobbyPage)!.GetInChildren<ChatController>(includeInactive: true)!;
        // Each message is copied with a fresh Id, so no two share one and the entries in Said stay
        // unchanged.
        foreach (var line in Said) chat.OnMessageReceived(line with { Id = Guid.NewGuid() });
        Go(chat, talk);
    }
}

public sealed class ChatChineseScene : ChatScene
{
    protected override string Language => "zh";
}

/// <summary>Anglers of all countries, and one without blanks.</summary>
public sealed class ChatForeignScene : ChatScene
{
    /// <summary>
    /// Covers Greek, Cyrillic, Hebrew, Arabic, Thai, Devanagari and emoji, two of the scripts
    /// running from right to left. The last message has 60 letters without a blank, so it can't be
    /// wrapped between words.
    /// </summary>
    protected override MessageResponse[] Said { get; } =
    [
        new() { Nickname = "Θάλεια", VeskoId = "0f6b", Message = "Ποιος ψάρεψε τον Μονάρχη;" },
        new() { Nickname = "Марлоу", VeskoId = "10c4", Message = "Моя кошка передаёт привет, а рыба смеётся надо мной." },
        new() { Nickname = "סמכה", VeskoId = "7a01", Message = "שלום לכולם, תפסתי 3 דגים היום ועכשיו אני הולך לישון על הסיפון" },
        new() { Nickname = "سمكة", VeskoId = "5d1f", Message = "صباح الخير يا قبطان" },
        new() { Nickname = "ไทย", VeskoId = "5d20", Message = "Fish 🐟🐱 ปลา मछली" },
        new() { Nickname = "Wally", VeskoId = "5d21", Message = new string('W', 60) + " wide water" },
    ];
}

public sealed class ChatGuestScene : ChatScene
{
    protected override SocialCredentialType Account => SocialCredentialType.None;
}

public sealed class ChatOffScene : ChatScene
{
    /// <summary>
    /// Does nothing, so the chat keeps the state in which the messages reached it.
    /// </summary>
    protected override void Go(ChatController chat, ChatViewModel talk) { }
}

public sealed class ChatFoldedScene : ChatScene
{
    protected override void Go(ChatController chat, ChatViewModel talk)
    {
        // Unfolds first, so the picture shows a chat that was open and folded again, unlike
        // ChatOffScene, where it was never unfolded.
        chat.Unfold();
        chat.TryFold();
    }
}

public sealed class OtherAnglerScene : ChatScene
{
    protected override void Go(ChatController chat, ChatViewModel talk)
    {
        chat.Unfold();
        // Takes the third chat model, so at least three must have arrived. That holds because Go
        // runs after the messages are handed over.
        NavigationHelper.PushPopup(Popup.OtherUserPopup, NavigationHelper.SpawnParam(OtherUserPopupController.UserKey, talk.ChatModels[2]));
    }
}

public sealed class BlockedScene : ChatScene
{
    protected override void Go(ChatController chat, ChatViewModel talk)
    {
        chat.Unfold();
        // Both users are blocked before the popup is pushed, so the list has its entries when it
        // opens. The second has a key for a name.
        talk.AddBlockUser("Grumpus", "d00f", 9003);
        talk.AddBlockUser("NAME_FOLK_18", "folk-18", 9008);
        NavigationHelper.PushPopup(Popup.ChatBlockedUserListPopup);
    }
}
