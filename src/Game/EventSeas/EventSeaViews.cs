/*
 * Gathers the registration of the event seas' pages and popups in one place, so that whoever
 * starts the game needs to know this class and not the controllers. Register adds a template for
 * each controller type; Prepare hands on to SeaCards. The class keeps no state of its own.
 */
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.EventSeas.SecretSea.Harbour;
using Quellor.Game.EventSeas.SecretSea.Trips;
using Quellor.Game.Navigation;

namespace Quellor.Game.EventSeas;

public static class EventSeaViews
{
    /// <summary>
    /// A controller is known here by its type alone, so a new page or popup of the event seas needs
    /// its own line.
    /// </summary>
    public static void Register()
    {
        ViewTemplates.Add<PausePopupController>();
        ViewTemplates.Add<SecretSeaSidePopupController>();
        ViewTemplates.Add<SecretSeaSkipPopupController>();
        ViewTemplates.Add<SecretSeaGoldenFisheryPageController>();
        ViewTemplates.Add<SecretSeaFishingContestPageController>();
        ViewTemplates.Add<SecretSeaConquerorOfSeaPageController>();
        ViewTemplates.Add<SecretSeaMonstersOfSeaPageController>();
        ViewTemplates.Add<SecretSeaGoldenFisheryResultPopupController>();
        ViewTemplates.Add<SecretSeaFishingContestResultPopupController>();
        ViewTemplates.Add<SecretSeaConquerorOfSeaResultPopupController>();
        ViewTemplates.Add<SecretSeaMonstersOfSeaResultPopupController>();
        ViewTemplates.Add<SaveUsKrakenPageController>();
        ViewTemplates.Add<SaveUsLeviathanPageController>();
        ViewTemplates.Add<SaveUsHydraPageController>();
        ViewTemplates.Add<SaveUsModePageController>();
        ViewTemplates.Add<SaveUsModeResultPopupController>();
        ViewTemplates.Add<SaveUsSkipPopupController>();
    }

    public static void Prepare() => SeaCards.Prepare();
}
