/*
 * Looks terms up in one text book, created on first use from the "texts" folder of the resources.
 * The language is read anew at each lookup, so a text already handed out keeps its old language
 * until the caller asks again.
 */
using System.Globalization;
using Quellor.Engine.Templates;

namespace Quellor.Game.App;

/// <summary>Terms into texts of the current language.</summary>
public static class LocalizeHelper
{
    static readonly Lazy<TextBook> Book = new(() => new TextBook(Path.Combine(Resources.Folder, "texts")));

    public static TextBook Texts => Book.Value;

    public static string FromName(string term) => Find(term);

    public static string FromDescription(string term) => Find(term);

    /// <summary>Fills the places {0}, {1} ... of the text.</summary>
    public static string FromDescription(string term, params object[] args) => string.Format(CultureInfo.InvariantCulture, Find(term), args);

    static string Find(string term) => Texts.Find(term, LanguageConfig.Language.CurrentValue);
}
