/*
 * Shows one fish design at a time over a darkened sea, with a bar of controls to change it. The
 * text of the index field is the single record of which design is chosen: Step rewrites it, Index
 * reads it, and Create shows what it names. Create and the hue slider both end in Turn, which
 * hands a recoloured design to the tank. The swim buttons go straight to the tank and leave the
 * design alone.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Fish;
using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Fishing.Drawing;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Gallery.Fishing;

/// <summary>Every kind of fish from close by: leaf through them, let them swim, and turn their colours.</summary>
public sealed class FishTestScene : GalleryScene
{
    readonly FishTank _tank = new();
    readonly Label _name = new() { Anchor = Anchor.TopLeft, AnchoredPosition = new(80, -60), SizeDelta = new(700, 80), Size = 52, Weight = Weight.Heavy, Color = Theme.Cloud, Outline = Theme.Night };
    readonly Label _hueValue = new("1.000") { SizeDelta = new(90, 60), Weight = Weight.Figures };
    readonly PaperField _index = new() { SizeDelta = new(130, 64), Text = "6", MaxLength = 3 };
    readonly PaperSlider _hue = new() { SizeDelta = new(360, 48) };

    public override void Build(UiObject root, GameLoop loop)
    {
        _index.Submitted = _ => Create();
        _hue.ValueChanged = Turn;
        root.AddChild(new SeaView(SeaMaps.Amber, AnglerKit.Of("R")));
        root.AddChild(new Picture((canvas, area) => canvas.DrawColor(Theme.Night.Fade(0.35f))) { Anchor = Anchor.Fill, Bleed = 0 });
        root.AddChild(_tank);
        root.AddChild(_name);
        root.AddChild(new Picture((canvas, area) => Panel.Sheet(canvas, area))
        {
            Anchor = Anchor.Bottom, AnchoredPosition = new(0, 40), SizeDelta = new(1560, 120), Bleed = 60,
            Children =
            [
                new Row
                {
                    Anchor = Anchor.Fill, Padding = new(28, 14), Spacing = 18, ChildAlignment = Alignment.MiddleCenter,
                    Children =
                    [
                        Act("‹", 80, () => Step(-1)), _index, Act("›", 80, () => Step(1)),
                        Act("Swim", 160, () => _tank.Play(FishAnimatorState.Swimming)), Act("Wring", 160, () => _tank.Play(FishAnimatorState.Wring)), Act("Shake", 160, () => _tank.Play(FishAnimatorState.ShakeBody)),
                        _hue, _hueValue,
                    ],
                },
            ],
        });
        // Comes last so that the tank has a sprite and the label a name from the start; the field
        // begins at 6.
        Create();
    }

    static PaperButton Act(string text, float width, Action click) => new() { SizeDelta = new(width, 66), Text = text, Kind = ButtonKind.Calm, Click = click };

    void Step(int by)
    {
        // Adding the length before the remainder keeps it from going negative: with 50 designs, a
        // step of -1 from 0 gives 49 % 50 = 49.
        _index.Text = $"{(Index + by + FishCatalog.All.Length) % FishCatalog.All.Length}";
        Create();
    }

    /// <summary>
    /// Typed text may be anything: what doesn't parse counts as 0, and a number beyond the
    /// catalogue is clamped to its last design.
    /// </summary>
    int Index => int.TryParse(_index.Text, CultureInfo.InvariantCulture, out var index) ? Math.Clamp(index, 0, FishCatalog.All.Length - 1) : 0;

    void Create()
    {
        // Set without notice because Turn(0) below does the drawing; otherwise the sprite could be
        // built twice.
        _hue.SetWithoutNotify(0);
        _name.Text = FishCatalog.All[Index].Name;
        Turn(0);
    }

    void Turn(float part)
    {
        // The figure runs against the slider: a part of 0.25 reads 0.750 and turns the colours by
        // 90.
        _hueValue.Text = (1 - part).ToString("F3", CultureInfo.InvariantCulture);
        _tank.Show(FishCatalog.All[Index].Turned(360 * part));
    }

    sealed class FishTank : UiObject
    {
        const float Length = 560;

        FishSprite? _fish;
        Swim _swim = Swim.Cruising;

        public FishTank() => Anchor = Anchor.Fill;

        public void Show(FishDesign design)
        {
            // The tank owns its sprite. Every move of the slider builds a new one, so the old one
            // is disposed first.
            _fish?.Dispose();
            _fish = new FishSprite(design, Length);
        }

        public void Play(FishAnimatorState state) => _swim = FishDirector.SwimOf(state);

        protected override void Draw(SKCanvas canvas, float alpha)
        {
            // Moves the origin to 30 above the middle, then makes one unit 560 long, so the sprite
            // is drawn in units of its own length.
            canvas.Translate(Width / 2, Height / 2 - 30);
            canvas.Scale(Length);
            _fish?.Draw(canvas, (float)GameLoop.Current.Clock.Time, _swim);
        }

        protected override void OnDestroyed() => _fish?.Dispose();
    }
}
