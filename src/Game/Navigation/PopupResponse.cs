namespace Quellor.Game.Navigation;

/// <summary>What a popup answers. Popups with more to say derive their own.</summary>
public class PopupResponse(DialogResult result)
{
    public DialogResult Result { get; } = result;
}
