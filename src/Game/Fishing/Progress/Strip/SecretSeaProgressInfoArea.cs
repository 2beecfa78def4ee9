using Quellor.Art.Ui;
using Quellor.Engine.Ui;

namespace Quellor.Game.Fishing.Progress.Strip;

/// <summary>
/// Sea, stage and waves of an event's trip, with room for its clock at the right end. The trip tells it where it is; what happens in the
/// usual seas doesn't reach it.
/// </summary>
public sealed class SecretSeaProgressInfoArea : ProgressInfoAreaBase
{
    readonly Picture _place;
    string _name = "", _stage = "";

    public SecretSeaProgressInfoArea()
    {
        (Anchor, AnchoredPosition, SizeDelta) = (Anchor.TopLeft, new(392, -90), new(820, 62));
        (WaveWindow.Anchor, WaveWindow.AnchoredPosition, WaveWindow.SizeDelta) = (Anchor.Left, new(422, 0), new(WindowWidth, 62));
        Children =
        [
            new Picture((canvas, area) => Panel.Plate(canvas, area, area.Height / 2)) { Anchor = Anchor.Fill },
            _place = new Picture((canvas, area) => WaveStrip.Place(canvas, area, _name, _stage)) { Area = new(6, 6, 404, 56) },
            WaveWindow,
        ];
    }

    public void ShowStageInfo(string mapName, string stageName = "")
    {
        (_name, _stage) = (mapName, stageName);
        _place.Refresh();
    }

    public override void ShowStageInfo(ProgressData progressData) => ShowStageInfo(StageName(progressData));
}
