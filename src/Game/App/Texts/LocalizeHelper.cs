using Quellor.Engine;
using Quellor.Engine.Templates;

namespace Quellor.Game.App.Texts;

/// <summary>Terms into texts of the current language.</summary>
public static class LocalizeHelper
{
    static readonly Lazy<TextBook> Book = new(() => new TextBook(Path.Combine(Resources.Folder, "texts")));

    public static TextBook Texts => Book.Value;

    public static string FromName(string term) => Find(term);

    public static string FromDescription(string term) => Find(term);

    /// <summary>Fills the places {0}, {1} ... of the text.</summary>
    public static string FromDescription(string term, params object?[] args) => string.Format(FiguresInText.Instance, Find(term), args);

    public static string FromCommon(string term) => Find(term);

    public static string FromApp(string term) => Find(term);

    /// <summary>The text of a code, as in "CODE_ServiceStatusCode_Ok".</summary>
    public static string FromCode(string head, string term) => Find($"CODE_{head}_{term}");

    /// <summary>For terms out of data: only names and descriptions are let through.</summary>
    public static string FromNameOrDesc(string? term)
    {
        if (string.IsNullOrEmpty(term)) return "";
        if (term.Split('_')[0] is "NAME" or "DESC") return Find(term);

        Log.Debug("LocalizeHelper", $"FromNameOrDesc Error key : {term}");
        return "";
    }

    static string Find(string term) => Texts.Find(term, LanguageConfig.Language.CurrentValue);
}
