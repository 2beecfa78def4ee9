/*
 * Draws one artifact as a cell of a pick grid. RefreshCellData packs what is to be seen into a
 * Piece and hands it to Show together with the stored one. Paint draws from the stored Piece and
 * not from the model, so a changed level or amount needs a refresh before it can appear.
 */
using Quellor.Art.Ui;
using Quellor.Game.App.Texts;
using SkiaSharp;

namespace Quellor.Game.Growth.Artifacts;

public sealed class ArtifactCellView(ArtifactModel artifact) : PickCell
{
    // Relics have no grade: their grounds only make them easier to tell apart.
    static readonly int[] Grounds = [10, 4, 7, 16, 12, 2, 19];

    Piece _piece;

    public ArtifactModel Artifact => artifact;

    /// <summary>
    /// The index wraps round the seven grounds: item 9 gets Grounds[2], which is 7.
    /// </summary>
    public static int GroundOf(ArtifactModel artifact) => Grounds[artifact.ItemIndex % Grounds.Length];

    public override void RefreshCellData() => Show(ref _piece, new Piece(
        artifact.GetSprite!, GroundOf(artifact), artifact.Level, (int)Math.Min(artifact.Amount, 9999), ArtifactModel.ReqEnhanceCost)
    {
        LevelText = StringDefines.ToFullLevelString(artifact.Level),
        Found = artifact.IsOwned,
    });

    protected override void OnCreated()
    {
        base.OnCreated();
        RefreshCellData();
    }

    protected override void Paint(SKCanvas canvas, SKRect area) => GearCell.Draw(canvas, area, _piece, IsChosen, graded: false);
}
