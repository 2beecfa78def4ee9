/*
 * Replaces each starred stretch with its inner words in a colour code, dropping the stars.
 */
using System.Text.RegularExpressions;
using Quellor.Game.Foundation;

namespace Quellor.Game.App.Texts;

/// <summary>Words between stars stand out.</summary>
public static partial class MarkedWords
{
    public static string Highlight(string text) => Marked.Replace(text, Util.CombineTextWithColorCode("C9523A", "$1"));

    /// <summary>
    /// Lazy, so "*a* or *b*" gives two matches.
    /// </summary>
    [GeneratedRegex(@"\*(.+?)\*")]
    private static partial Regex Marked { get; }
}
