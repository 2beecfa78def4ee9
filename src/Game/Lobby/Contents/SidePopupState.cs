using Quellor.Game.Navigation;
using R3;

namespace Quellor.Game.Lobby.Contents;

/// <summary>The one panel beside the running game.</summary>
public sealed class SidePopupState
{
    public PopupController? PopupBase { get; set; }
    public ReactiveProperty<bool> IsActivated { get; } = new();
    public string ContentPopupName { get; set; } = "";
}
