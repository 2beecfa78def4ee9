using Quellor.Engine.Objects;
using Quellor.Engine.Ui;

namespace Quellor.Game.Ui.Controls;

/// <summary>Draws its owner's line through things that stand on the screen.</summary>
public sealed class TransformConnectorForUILineTextureRenderer(params UiObject[] linePoints) : Component
{
    public void SetLinePoints()
    {
        if (linePoints.Length > 0 && Owner is PaperLine line) line.Points = [.. linePoints.Select(point => point.AnchoredPosition)];
    }
}
