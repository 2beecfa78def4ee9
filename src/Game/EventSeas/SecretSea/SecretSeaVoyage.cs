using Quellor.Engine.Injection;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;

namespace Quellor.Game.EventSeas.SecretSea;

/// <summary>The way from the harbour into a secret sea. The panel that begins it is gone before the ship arrives.</summary>
public static class SecretSeaVoyage
{
    public static async Task SetSailAsync(Container scene, SecretSeaViewModelBase sea)
    {
        var look = SecretSeaLook.Of(sea);
        TicketView.Show(SeaCards.Of(sea.Mode), look.Sign, look.Ground, LocalizeHelper.FromName(EventWaters.MapOf(sea.Mode).NameIndex), SecretSeaWords.PlaceOf(sea));
        if (await scene.Resolve<SecretSeaEnteringUseCase>().ExecuteAsync(sea)) await NavigationHelper.PushPageAsync(look.TripPage);
        else NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_EVENT_ENTER_FAILED"));
    }
}
