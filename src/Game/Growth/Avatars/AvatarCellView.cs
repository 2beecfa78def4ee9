/*
 * Draws one outfit as a cell, a square picture with the name below. RefreshCellData hands the
 * model's state to Show, while Paint reads ownership and wearing straight from the model.
 */
using Quellor.Art.Core;
using Quellor.Art.Outfits;
using Quellor.Art.Ui;
using Quellor.Game.Save.Records;
using SkiaSharp;

namespace Quellor.Game.Growth.Avatars;

public sealed class AvatarCellView(AvatarModel avatar) : PickCell
{
    AvatarState _state;

    public AvatarModel Avatar => avatar;

    public override void RefreshCellData() => Show(ref _state, avatar.AvatarState);

    protected override void OnCreated()
    {
        base.OnCreated();
        RefreshCellData();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        // The picture is chosen by its position in Outfit.All, found through the name, so the
        // table must spell that name exactly alike; without a match FindIndex gives -1.
        var outfit = Array.FindIndex(Outfit.All, o => o.Name == avatar.TableData.ObjectNameIndex);
        OutfitCell.Draw(canvas, area with { Bottom = area.Top + area.Width }, outfit, avatar.IsOwned, avatar.AvatarState == AvatarState.Equipped, IsChosen);
        Words.Block(canvas, avatar.GetName, new(area.Left + 2, area.Top + area.Width + 6, area.Right - 2, area.Bottom), 20,
            avatar.IsOwned ? Theme.Ink : Theme.InkSoft, align: SKTextAlign.Center);
    }
}
