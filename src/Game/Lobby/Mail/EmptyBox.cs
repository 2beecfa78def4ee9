using Quellor.Art.Core;
using Quellor.Art.Scene;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Lobby.Mail;

/// <summary>Nothing but the cat, who has slept through whatever was in there; or the gull got lost, and one can send her again.</summary>
public sealed class EmptyBox : UiObject
{
    /// <summary>The cat's, and how far above the middle she lies.</summary>
    const float Size = 40, Up = 22;

    readonly NappingCat _cat = new();
    readonly Label _words, _explain;
    readonly PaperButton _retryButton;

    public EmptyBox(Action retry)
    {
        Anchor = Anchor.Fill;
        Children =
        [
            new Picture((canvas, area) =>
            {
                Tray.Draw(canvas, area);
                canvas.Translate(area.MidX - 20, area.MidY - Up);
                canvas.Scale(Size);
                NappingCat.Shelf(canvas);
            }) { Anchor = Anchor.Fill },
            new Sleeper(_cat) { Anchor = Anchor.Center, AnchoredPosition = new(-20, Up) },
            _words = new Label { Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, 58), SizeDelta = new(-60, 44), Size = 30, Weight = Weight.Heavy, Align = Alignment.MiddleCenter },
            _explain = new Label { Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, 22), SizeDelta = new(-60, 36), Size = 23, Weight = Weight.Semi, Color = Theme.InkSoft, Align = Alignment.MiddleCenter },
            _retryButton = new PaperButton
            {
                Anchor = Anchor.Bottom, AnchoredPosition = new(0, 16), SizeDelta = new(260, 66), Text = LocalizeHelper.FromName("NAME_SERVER_RETRY"), Kind = ButtonKind.Calm, Click = retry,
            },
        ];
    }

    /// <summary>Whether the box is empty, or only couldn't be looked into.</summary>
    public bool IsLost
    {
        set
        {
            (_retryButton.Active, _explain.Active) = (value, !value);
            _words.AnchoredPosition = new(0, value ? 86 : 58);
            _words.Text = value ? LocalizeHelper.FromDescription("DESC_MAIL_LOST") : LocalizeHelper.FromName("NAME_MAIL_EMPTY");
            _explain.Text = LocalizeHelper.FromDescription("DESC_MAIL_EMPTY");
        }
    }

    protected override void OnDestroyed() => _cat.Dispose();

    sealed class Sleeper(NappingCat cat) : UiObject
    {
        protected override void Draw(SKCanvas canvas, float alpha)
        {
            if (alpha < 0.5f) return;
            canvas.Save();
            canvas.Scale(Size);
            cat.Draw(canvas, (float)GameLoop.Current.Clock.UnscaledTime, Theme.InkSoft);
            canvas.Restore();
        }
    }
}
