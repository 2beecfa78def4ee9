using Quellor.Engine;
using Quellor.Engine.Window;
using R3;

namespace Quellor.Game.App.Texts;

/// <summary>The language of the game: the player's choice, before that the system's.</summary>
public static class LanguageConfig
{
    const string PrefsKey = "LanguagePrefsKey";

    static readonly ReactiveProperty<string> Chosen = new(FirstLanguage());

    public static IReadOnlyList<string> LanguageCodes => LocalizeHelper.Texts.Languages;

    /// <summary>Tells every new subscriber the language and then each change, so that texts on screen can follow.</summary>
    public static ReadOnlyReactiveProperty<string> Language => Chosen;

    public static int LanguageIndex => Math.Max(0, LocalizeHelper.Texts.Languages.IndexOf(Chosen.Value));

    public static void ChangeLanguage(int index)
    {
        var language = LanguageCodes[index];
        PrefsFacade.Default.SetString(PrefsKey, language);
        PrefsFacade.Default.Save();
        Chosen.Value = language;
    }

    static string FirstLanguage()
    {
        var stored = PrefsFacade.Default.GetString(PrefsKey);
        if (stored.Length == 0) stored = HostSystem.Locale().Language;
        return LanguageCodes.Contains(stored) ? stored : LanguageCodes.FirstOrDefault("en");
    }
}
