using Quellor.Engine.Objects;
using Quellor.Engine.Window;

namespace Quellor.Game.Ui.Controls;

/// <summary>The links of its label are web addresses: a click opens them in the player's browser.</summary>
public sealed class LinkOpener : Component
{
    protected override void OnCreated() => ((Label)Owner).LinkClicked += static address => HostSystem.OpenUrl(address);
}
