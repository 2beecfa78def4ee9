/*
 * Lets the player choose which of two accounts keeps the social login. Build lays out the sheet
 * with an empty strip, and OnPush fills it with two cards, this device's account on the left and
 * the login's own on the right. A card's button goes through Answer, which gives the choice to
 * whoever waits for the popup. Closed without a choice, it yields no Response, and
 * LinkGuestUseCase takes that as None and cancels.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Server;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Wire;

namespace Quellor.Game.Account.Linking;

/// <summary>The login has a ship already: which one sails on with it?</summary>
public sealed class LoginDuplicateConnectInfo : PopupController
{
    /// <summary>The login's own account, an <see cref="AccountResponse"/>.</summary>
    public const string OtherKey = "other";

    /// <summary>
    /// CardTop is the room for the question above the cards, whose label ends 16 short of them; the
    /// content is 104 + 392 = 496 high.
    /// </summary>
    const float Gap = 24, CardTop = 104, CardHeight = 392;

    [Inject] readonly IAuthenticationRepository _account = null!;

    PopupSheet _sheet = null!;
    UiObject _ships = null!;

    public sealed class Response(AccountLinkType link) : PopupResponse(DialogResult.Ok)
    {
        public AccountLinkType Link { get; } = link;
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_LINK_CHOICE"), Icon = SkillIcons.Anchor, SheetWidth = PopupArt.Medium, ContentHeight = CardTop + CardHeight,
            Content =
            [
                new Label(LocalizeHelper.FromDescription("DESC_LINK_CHOICE"))
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(0, CardTop - 16),
                    Size = 25, Wraps = true, Align = Alignment.MiddleCenter,
                },
                _ships = new UiObject("Ships") { Anchor = Anchor.BottomStrip, SizeDelta = new(0, CardHeight) },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Without the parameter the right card is still drawn, with avatar 0 and an empty name.
        var other = parameters?.GetValue<AccountResponse>(OtherKey);
        AddShip(0, "NAME_LINK_HERE", _account.AvatarIndex, _account.Nickname, AccountLinkType.UseSource);
        AddShip(1, "NAME_LINK_THERE", other?.AvatarIndex ?? 0, other?.Nickname ?? "", AccountLinkType.UseDest);
    }

    void AddShip(int place, string whereTerm, int avatar, string name, AccountLinkType link)
    {
        // Two equal cards share the width with one gap between them. For a content width of 624
        // each is 300 wide, the first from 0 to 300 and the second from 324 to 624.
        var width = (_sheet.ContentWidth - Gap) / 2;
        _ships.AddChild(new Picture((canvas, area) =>
        {
            // Only this device's card is tinted; its button is also the main one, which marks
            // keeping the present account as the leading choice.
            Panel.Card(canvas, area, link == AccountLinkType.UseSource ? Tint.Hex("#FFF0C4") : null, 24);
            var room = area.Inset(24, 20);
            Words.Draw(canvas, LocalizeHelper.FromName(whereTerm), room.TakeTop(34, 10), 26, Theme.Teal, Weight.Heavy, SkiaSharp.SKTextAlign.Center);
            OutfitPicture.Of(avatar).At(canvas, room.MidX, room.Top + 84, 160);
            // The portrait is placed by its centre and takes no strip from the room, so the top is
            // moved past it by hand before the name is drawn.
            room.Top += 178;
            Words.Draw(canvas, name, room.TakeTop(40), 32, Theme.Ink, Weight.Heavy, SkiaSharp.SKTextAlign.Center);
        })
        {
            Area = new(place * (width + Gap), 0, place * (width + Gap) + width, CardHeight),
            Children =
            [
                new PaperButton
                {
                    Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, 20), SizeDelta = new(-48, 78), Text = LocalizeHelper.FromName("NAME_LINK_KEEP"),
                    Kind = link == AccountLinkType.UseSource ? ButtonKind.Main : ButtonKind.Quiet, Click = () => Answer(link),
                },
            ],
        });
    }

    void Answer(AccountLinkType link)
    {
        // The result is set before closing, so that the waiting caller finds the choice and not a
        // plain close.
        SetResult(new Response(link));
        OnClickClose();
    }
}
