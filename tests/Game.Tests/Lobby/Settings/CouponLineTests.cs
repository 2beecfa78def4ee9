/*
 * Presses Enter three times on a refused coupon and expects one message, which a single step back
 * must remove.
 */
using Quellor.Engine.Input;
using Quellor.Game.Lobby.Settings;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Lobby.Settings;

public sealed class CouponLineTests
{
    [Fact]
    public void A_refused_coupon_is_told_of_once_however_often_Enter_is_pressed()
    {
        using var lobby = new LobbyWithPopups();
        var line = new CouponLine(lobby.Visit.Get<RedeemCouponUseCase>);
        lobby.Visit.Loop.Stage.Add(line);
        var field = line.GetInChildren<PaperField>()!;
        field.Text = "WRONG";
        field.TakeFocus();
        for (var presses = 0; presses < 3; presses++)
        {
            lobby.Visit.Loop.Tap(Key.Enter);
            lobby.Visit.Loop.Run(1);
            Assert.Equal(nameof(Popup.MessagePopup), lobby.TopView);
        }
        // BackKey takes away one view. Had each press opened a message of its own, another would
        // be on top now instead of the lobby.
        NavigationHelper.BackKey();
        lobby.Visit.Loop.Run(1);
        Assert.Equal(nameof(Page.LobbyPage), lobby.TopView);
    }
}
