/*
 * Registers the tutorial popup's controller with the view templates.
 */
using Quellor.Game.Navigation;
using Quellor.Game.Tutorial.Guide;

namespace Quellor.Game.Tutorial;

public static class TutorialViews
{
    public static void Register() => ViewTemplates.Add<TutorialPopupController>();
}
