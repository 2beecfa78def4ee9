using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>A door in the folded menu that leads to a content.</summary>
public sealed class MenuDoor(ContentType contentType, Icon icon) : ContentButtonModule(contentType, icon, 22)
{
    /// <summary>Tickets for the great monsters come back all the time; they must not hide what can simply be taken.</summary>
    protected override DotRank DotRank =>
        ContentType is ContentType.SaveUsKraken or ContentType.SaveUsLeviathan or ContentType.SaveUsHydra ? DotRank.Here : DotRank.PresentHere;

    protected override void Paint(SKCanvas canvas, SKRect area) =>
        MenuSheet.Cell(canvas, area, new Door(Icon, Label, ShowsDot, IsLocked), State is SelectableState.Highlighted or SelectableState.Pressed);
}

/// <summary>Something else that the menu can do.</summary>
public sealed class MenuAction : KitControl
{
    readonly Icon _icon;
    readonly string _nameTerm;

    public MenuAction(Icon icon, string nameTerm)
    {
        (_icon, _nameTerm) = (icon, nameTerm);
        Components = [new FollowsLanguage()];
    }

    protected override void Paint(SKCanvas canvas, SKRect area) =>
        MenuSheet.Cell(canvas, area, new Door(_icon, LocalizeHelper.FromName(_nameTerm)), State is SelectableState.Highlighted or SelectableState.Pressed);
}
