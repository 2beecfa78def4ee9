using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls.Text;

/// <summary>How the letters from one place on look. Kept small: letters only hold the number of their style.</summary>
readonly record struct TextStyle(SKColor? Color, string? Link);

/// <summary>
/// A text without its tags, and the style of each letter. Known are color=… and #RRGGBB[AA] with /color, sprite=N, link=ID with
/// /link; whatever else stands between angle brackets is ordinary text.
/// </summary>
sealed class RichText
{
    /// <summary>Stands for an inline icon.</summary>
    public const char IconMark = '\uFFFC';

    static readonly Dictionary<string, SKColor> Names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = SKColors.White, ["black"] = SKColors.Black, ["grey"] = SKColors.Gray, ["gray"] = SKColors.Gray, ["red"] = SKColors.Red,
        ["green"] = SKColors.Green, ["blue"] = SKColors.Blue, ["yellow"] = SKColors.Yellow, ["orange"] = SKColors.Orange,
    };

    readonly StringBuilder _letters = new();
    readonly List<byte> _styleOf = [];
    readonly Stack<SKColor> _colors = [];
    string? _link;

    public string Letters { get; }
    public List<TextStyle> Styles { get; } = [default];
    public List<int> Icons { get; } = [];

    public RichText(string text, bool hasTags)
    {
        text = text.Replace(IconMark, ' ');
        if (!hasTags || !text.Contains('<'))
        {
            Letters = text;
            return;
        }
        byte style = 0;
        for (var i = 0; i < text.Length; i++)
        {
            var end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            if (end > 0 && Apply(text.AsSpan(i + 1, end - i - 1), style))
            {
                style = Find(new TextStyle(_colors.TryPeek(out var color) ? color : null, _link));
                i = end;
                continue;
            }
            Add(text[i], style);
        }
        Letters = _letters.ToString();
    }

    public int StyleAt(int letter) => _styleOf.Count == 0 ? 0 : _styleOf[letter];

    bool Apply(ReadOnlySpan<char> tag, byte style)
    {
        if (tag.StartsWith("#")) return Push(tag);
        if (tag.StartsWith("color=", StringComparison.OrdinalIgnoreCase)) return Push(tag[6..].Trim('"'));
        if (tag.Equals("/color", StringComparison.OrdinalIgnoreCase)) return _colors.TryPop(out _) || true;
        if (tag.StartsWith("link=", StringComparison.OrdinalIgnoreCase))
        {
            _link = tag[5..].Trim('"').ToString();
            return true;
        }
        if (tag.Equals("/link", StringComparison.OrdinalIgnoreCase))
        {
            _link = null;
            return true;
        }
        if (!tag.StartsWith("sprite=", StringComparison.OrdinalIgnoreCase) || !int.TryParse(tag[7..], CultureInfo.InvariantCulture, out var icon)) return false;
        Icons.Add(icon);
        Add(IconMark, style);
        return true;
    }

    bool Push(ReadOnlySpan<char> value)
    {
        if (!Names.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(value, out var color) && !TryHex(value, out color)) return false;
        _colors.Push(color);
        return true;
    }

    /// <summary>Unlike Skia's own order the opacity comes last.</summary>
    static bool TryHex(ReadOnlySpan<char> value, out SKColor color)
    {
        color = default;
        if (value.Length is not (7 or 9) || value[0] != '#' || !uint.TryParse(value[1..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var number)) return false;
        if (value.Length == 7) number = number << 8 | 0xFF;
        color = new SKColor((byte)(number >> 24), (byte)(number >> 16), (byte)(number >> 8), (byte)number);
        return true;
    }

    byte Find(TextStyle style)
    {
        var index = Styles.IndexOf(style);
        if (index >= 0) return (byte)index;
        // More colours than anybody can tell apart: go on with the last one.
        if (Styles.Count > byte.MaxValue) return byte.MaxValue;
        Styles.Add(style);
        return (byte)(Styles.Count - 1);
    }

    void Add(char letter, byte style)
    {
        _letters.Append(letter);
        _styleOf.Add(style);
    }
}
