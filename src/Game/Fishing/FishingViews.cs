/*
 * Makes the fishing popups and pages known to the view templates, and has the pictures of
 * postcards and cabin table prepared in a separate call.
 */
using Quellor.Engine.Templates;
using Quellor.Game.Fishing.Book;
using Quellor.Game.Fishing.Maps;
using Quellor.Game.Navigation;

namespace Quellor.Game.Fishing;

public static class FishingViews
{
    public static void Register()
    {
        ViewTemplates.Add<FishCollectionPageController>();
        ViewTemplates.Add<MapInfoPopupController>();
        ViewTemplates.Add<MapOpenPopupController>();
        ViewTemplates.Add<UnlockMapFishPopupController>();
        // The same class under a second name, built with isHard set, which its parameterless
        // constructor leaves false.
        Resources.Add($"View/{Popup.MapOpenPopup_Hard}", () => new MapOpenPopupController(isHard: true));
    }

    public static void Prepare()
    {
        Postcards.Prepare();
        CabinTable.Prepare();
    }
}
