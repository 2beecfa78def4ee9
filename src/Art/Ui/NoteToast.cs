namespace Quellor.Art.Ui;

/// <summary>A line of news on a paper pill below the wave strip.</summary>
public sealed class NoteToast : PictureToast
{
    readonly Sprite _note;

    public NoteToast(string text, Icon? icon = null) : base(802, 204, 1.8f, 40)
    {
        var half = Lettering.Measure(text, 26) / 2 + 100;
        _note = new Sprite(new SKRect(-half, -70, half, 90), 1, c => Toast.Draw(c, 0, 0, text, icon));
    }

    protected override void Paint(SKCanvas canvas, float time, float alpha)
    {
        var come = Ease.Pop(Ease.Between(time, 0, 0.25f));
        Brush.Put(canvas, _note, 0, -46 * (1 - come), 1, 0, alpha * Ease.Between(time, 0, 0.12f));
    }

    public override void Dispose() => _note.Dispose();
}
