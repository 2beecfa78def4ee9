/*
 * Presents a closed tank: a painted glimpse of it, three lines about what it gives and costs, and
 * a button that opens it. Refresh sets the tank and look that Paint reads, and starts painting the
 * glimpse if this look has none yet. That work runs aside, so the sheet is drawn first without it
 * and again when it is ready. Show only switches the sheet on and off.
 */
using Quellor.Art.Core;
using Quellor.Art.Tanks;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Frames;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>Lies before a tank that isn't bought: a look under its sheet, what it makes, and its price.</summary>
sealed class TankOffer : UiObject
{
    /// <summary>
    /// On the sheet, 728 wide and 230 high; with a width of 800 it leaves 36 at either side.
    /// </summary>
    static readonly SKRect Window = new(36, 120, 764, 350);

    readonly NewAquariumSetting _setting;
    readonly Picture _sheet;
    readonly CurrencyButtonModule _button;
    /// <summary>
    /// One glimpse for each look, at the place of its Kind. They are kept while the player moves
    /// between tanks and disposed of with this object.
    /// </summary>
    readonly Sprite?[] _looks = new Sprite?[GrandLook.All.Length];
    NewAquariumModel? _tank;
    GrandLook _look = GrandLook.All[0];

    public TankOffer(NewAquariumSetting setting, Action open)
    {
        _setting = setting;
        (Anchor, SizeDelta, TakesTouches, Active) = (Anchor.Center, new(800, 662), true, false);
        Children =
        [
            _sheet = new Picture(Paint) { Anchor = Anchor.Fill, Bleed = Panel.ShadowRoom },
            _button = new CurrencyButtonModule
            {
                Anchor = Anchor.Bottom, AnchoredPosition = new(0, 32), SizeDelta = new(400, 92),
                Text = LocalizeHelper.FromName("NAME_AQUARIUM_OPEN_TANK"),
                Click = open,
            },
        ];
    }

    public void Refresh(NewAquariumModel tank, GrandLook look)
    {
        // Compared before the fields are overwritten, or a new tank would never be noticed. The
        // price is set on each call, the sheet repainted only for another tank.
        var isAnother = _tank != tank;
        (_tank, _look) = (tank, look);
        _button.SetWholeInfo(tank.TableData.CurrencyTypeForUnlock, tank.TableData.CurrencyAmountForUnlock);
        // Comes after SetWholeInfo, so that it replaces the icon and the 0 with the word for free.
        if (tank.TableData.CurrencyAmountForUnlock == 0) (_button.Icon, _button.Price) = (null, LocalizeHelper.FromName("NAME_BUFF_FREE"));
        if (!isAnother) return;
        _sheet.Refresh();
        if (_looks[look.Kind] is null) PaintWindowAsync(look).Forget();
    }

    public void Show(bool isShown)
    {
        // A repeated call must not start the entrance again. Hiding takes effect at once, without
        // a tween.
        if (Active == isShown) return;
        Active = isShown;
        if (!isShown) return;
        Scale = new(0.9f);
        Tweens.Scale(this, 1, 0.28f).With(Easing.OutBack).Unscaled();
        Alpha = 0;
        Tweens.Fade(this, 1, 0.2f).Unscaled();
    }

    protected override void OnDestroyed()
    {
        foreach (var look in _looks) look?.Dispose();
    }

    async Task PaintWindowAsync(GrandLook look)
    {
        // Painted from 0, 0 in the window's size; Paint moves it to the window's corner.
        var picture = await this.MakeAsideAsync(() => new Sprite(new SKRect(0, 0, Window.Width, Window.Height), 1, canvas =>
        {
            using var tank = look.MakeTank();
            tank.Add(look.MakeHeart(1));
            for (var i = 0; i < 2; i++) tank.Add(look.MakeOrnament(i, 0));
            // The shift applies after the scaling. Horizontally it is 364 − 372 = −8, which brings
            // 600 in the tank to the middle of the window. Vertically, −310 puts 500 in the tank
            // at the upper edge, for 500 × 0.62 = 310.
            canvas.Translate(Window.Width / 2 - 600 * 0.62f, -310);
            canvas.Scale(0.62f);
            tank.Draw(canvas, 3);
        }));
        // Without a picture the place stays empty, and a later change to a tank with this look
        // tries again.
        if (picture is null) return;
        // Stored under the look it was painted for, not under _look, which may have changed during
        // the wait.
        _looks[look.Kind] = picture;
        _sheet.Refresh();
    }

    void Paint(SKCanvas canvas, SKRect area)
    {
        if (_tank is not { } tank) return;
        TitledPaper.Draw(canvas, area, LocalizeHelper.FromName(tank.MainObject.NameIndex), null);
        using (var pane = Curve.Round(Window, 20))
        {
            Paper.Fill(canvas, pane, _look.World.Depths[0], _look.World.Depths[2]);
            // Until the glimpse is there, the pane shows only the colours of the water.
            if (_looks[_look.Kind] is { } picture)
            {
                canvas.Save();
                // Cuts the picture to the round corners; Restore lifts the clip so that the edge
                // and the lines below are drawn whole.
                canvas.ClipPath(pane, SKClipOperation.Intersect, true);
                Brush.Put(canvas, picture, Window.Left, Window.Top, 1);
                canvas.Restore();
            }
            Paper.Edge(canvas, pane, Paper.Shade.Fade(0.35f), -2, -4, 4);
        }
        var lines = new SKRect(Window.Left, Window.Bottom + 18, Window.Right, area.Bottom);
        Line(lines.Row(0, 44, 8), _look.Products[0], HeartPanel.Produces(tank));
        Line(lines.Row(1, 44, 8), TankIcons.Residents, LocalizeHelper.FromDescription("DESC_AQUARIUM_LOCKED", NewAquariumModel.PlacesOfGroup));
        var currency = _setting.CurrencyTypeForUnlockSlotGroup;
        // The first price belongs to the places that come with the tank and is skipped: of 0, 500,
        // 1500 and 3000 the last three are listed.
        Line(lines.Row(2, 44, 8), ItemHelper.GetCurrencySprite(currency)!, LocalizeHelper.FromDescription("DESC_AQUARIUM_LOCKED_LATER",
            [NewAquariumModel.PlacesOfGroup, .. _setting.CurrencyAmountForUnlockSlotGroup.Skip(1).Select(price => ItemHelper.ToPriceString(currency, price))]));

        void Line(SKRect line, Art.Icons.Icon icon, string text)
        {
            Tray.Icon(canvas, line.TakeLeft(44, 14), icon);
            Words.Draw(canvas, text, line, 25, Theme.Ink);
        }
    }
}
