using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui;
using SkiaSharp;

namespace Quellor.Game.Lobby.Settings;

/// <summary>A line of the settings: what it sets on the left, its control at the right end.</summary>
public sealed class SettingLine : Painted
{
    const float Edge = 14;

    readonly Icon _icon;
    readonly string _nameTerm;
    readonly float _controlWidth;
    string _note = "";

    public SettingLine(Icon icon, string nameTerm, UiObject control)
    {
        (_icon, _nameTerm, _controlWidth) = (icon, nameTerm, control.SizeDelta.X);
        SizeDelta = new(0, SettingRow.Height);
        control.Anchor = Anchor.Right;
        control.AnchoredPosition = new(-Edge, 0);
        Children = [control];
        Components = [new FollowsLanguage()];
    }

    /// <summary>Below the name; empty for none.</summary>
    public string Note { get => _note; set => Show(ref _note, value); }

    protected override void Paint(SKCanvas canvas, SKRect area) => SettingRow.Draw(canvas, area, _icon, LocalizeHelper.FromName(_nameTerm), _controlWidth, _note);
}
