namespace Quellor.Engine.Ui;

/// <summary>How a picture that is only partly there gets filled.</summary>
public enum Fill
{
    Whole,
    FromLeft, FromRight, FromBottom, FromTop,
    /// <summary>Clockwise from the top.</summary>
    Round,
    /// <summary>To both sides from the top.</summary>
    RoundBothWays,
}
