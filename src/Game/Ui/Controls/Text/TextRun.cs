using Quellor.Art.Icons;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls.Text;

/// <summary>Letters of one font and style on one line, or an icon between them. Places count from the text's upper left corner.</summary>
readonly record struct TextRun(SKTextBlob? Glyphs, Icon? Icon, int Style, float X, float Y, float Width);
