using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;

namespace Quellor.Gallery;

/// <summary>Every scene of this project, found by reflection.</summary>
public static class SceneShelf
{
    static readonly SortedDictionary<string, Type> Scenes = new(Find(), StringComparer.Ordinal);

    /// <summary>What scenes play must not reach the player's own game, nor the pictures of the next run.</summary>
    static SceneShelf()
    {
        var folder = DataFolder.Root = Directory.CreateTempSubdirectory("quellor-gallery-").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
    }

    public static IReadOnlyCollection<string> Names => Scenes.Keys;

    /// <summary>Names that hold a word, or all.</summary>
    public static IEnumerable<string> Named(string word) => Names.Where(n => n.Contains(word, StringComparison.OrdinalIgnoreCase));

    /// <summary>Makes a scene afresh and puts it on the stage.</summary>
    public static GalleryScene Open(string name, GameLoop loop)
    {
        // Neither does a scene find what the one before it has set.
        PrefsFacade.Default.DeleteAll();
        Speak("en");
        var scene = Make(Scenes[name]);
        scene.Build(loop.Stage.Add(new UiObject("Gallery") { Anchor = Anchor.Fill }), loop);
        return scene;
    }

    /// <summary>Sets a scene's language, unless SHOOT_LANGUAGE asks for all of them in one: "zh".</summary>
    public static void Speak(string language)
    {
        if (Environment.GetEnvironmentVariable("SHOOT_LANGUAGE") is { Length: > 0 } wanted) language = wanted;
        LanguageConfig.ChangeLanguage(Math.Max(0, LanguageConfig.LanguageCodes.ToList().IndexOf(language)));
    }

    static Dictionary<string, Type> Find() => typeof(SceneShelf).Assembly.GetTypes()
        .Where(t => t.IsSubclassOf(typeof(GalleryScene)) && !t.IsAbstract)
        .ToDictionary(t => Make(t).Name);

    static GalleryScene Make(Type type) => (GalleryScene)Activator.CreateInstance(type)!;
}
