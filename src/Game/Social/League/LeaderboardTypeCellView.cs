/*
 * Paints one choice of the picker, either a kind of board or a sea, depending on whether its model
 * has a Sea. LeaderboardSelectSubView places the kinds' cells itself and gives the same class to
 * its scroller as the template for seas. The nested Face handles the click and reads the model
 * afresh whenever it paints, so a changed selection needs no more than a Refresh.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Fishing.Maps;
using Quellor.Game.MasterData;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Social.League;

/// <summary>A kind of board with its sign, or a sea with its postcard.</summary>
public sealed class LeaderboardTypeCellView : SelectableBrinefoldCellView
{
    public const float KindHeight = 64, SeaHeight = 84;

    readonly Face _face;

    public LeaderboardTypeCellView()
    {
        // The size of a sea's cell; the picker overrides it for kinds, whose initializers run
        // after this constructor.
        SizeDelta = new(344, SeaHeight);
        Children = [_face = new Face(this) { Anchor = Anchor.Fill, Click = OnThisButton_Click }];
    }

    protected override void OnValueChanged(bool select) => _face.Refresh();

    sealed class Face(LeaderboardTypeCellView cell) : KitControl
    {
        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            if (cell.CellModel is not LeaderboardTypeCellModel model) return;
            if (model.Sea is { } sea) PaintSea(canvas, area, model, sea);
            else PictureTabs.Cell(canvas, area, new(IconOf(model.ArrayIndex), model.MapName), model.IsOn.Value);
            // The light veil goes over the finished cell, and a chosen one goes without it.
            if (State == SelectableState.Highlighted && !model.IsOn.Value)
                using (var light = Curve.Round(area, Theme.CardRadius)) Paper.Fill(canvas, light, Theme.Cloud.Fade(0.35f));
        }

        static void PaintSea(SKCanvas canvas, SKRect area, LeaderboardTypeCellModel model, Map sea)
        {
            Panel.Card(canvas, area, model.IsOn.Value ? Art.Core.Tint.Hex("#FFE3A0") : null);
            var room = area.Inset(8);
            MapCard.Window(canvas, room.TakeLeft(112, 14), Postcards.SmallOf(sea));
            // Measured after the postcard has taken its part of room, so that the words wrap in
            // the width that is left. In a cell 84 high the middle is at 42, and a block 52 high
            // starts at 16.
            var height = Words.BlockHeight(model.MapName, 22, room.Width, Weight.Bold);
            Words.Block(canvas, model.MapName, room with { Top = room.MidY - height / 2 }, 22, model.IsOn.Value ? Theme.Ink : Theme.InkSoft, Weight.Bold);
        }

        static Icon IconOf(int kind) => kind switch
        {
            RankingViewModel.OceanRulerLeaderboardTypeIndex => HarbourIcons.Crowned,
            RankingViewModel.LevelTypeIndex => RewardIcons.Experience,
            _ => HarbourIcons.Scales,
        };
    }
}
