namespace Quellor.Game.Ui.Popups;

/// <summary>An answer of a popup that its caller describes.</summary>
public sealed class ButtonDesc
{
    public bool Visible { get; set; }
    /// <summary>Empty: the button keeps its own words.</summary>
    public string CaptionTerm { get; set; } = "";
}
