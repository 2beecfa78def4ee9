/*
 * Puts one popup or page over a sea view and opens it through a navigator. Build sets the
 * language, loads the tables if needed, adds the sea and the navigator, and then pushes what View
 * returns with what Parameters returns.
 */
using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Simulation;

namespace Quellor.Gallery.Popups;

/// <summary>A popup over the running sea, opened by a real navigator.</summary>
public abstract class PopupScene : GalleryScene
{
    protected virtual string Language => "en";

    public override void Build(UiObject root, GameLoop loop)
    {
        SceneShelf.Speak(Language);
        if (!TsvTableData.IsLoaded) TsvTableData.Load();
        loop.Stage.Add(new SeaView(SeaMaps.Amber, AnglerKit.Of("R")));
        var navigation = Screens.Add(loop, _ => View());
        // This instance serves only to find the layer and is then dropped; the navigator calls
        // View for its own. View must therefore return a new controller each time and have no side
        // effects.
        var layer = View() is SystemDialogController ? ContentLayer.System : ContentLayer.Popup;
        navigation.PushAsync<ViewController>(new Configuration.Builder().SetName(Name).SetLayer(layer).SetParameters(Parameters()).Build()).Forget();
    }

    protected abstract ViewController View();

    /// <summary>
    /// Called at the end of Build, so an override may use the loaded tables.
    /// </summary>
    protected virtual Parameters? Parameters() => null;
}
