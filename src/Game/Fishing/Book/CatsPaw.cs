/*
 * Draws the paw by the unscaled clock, so a change of the game's time scale doesn't alter its
 * pace, and disposes it on destruction.
 */
using Quellor.Art.Book;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Fishing.Book;

/// <summary>Somebody else is interested in fish, too.</summary>
sealed class CatsPaw : UiObject
{
    readonly CuriousPaw _paw = new();

    protected override void Draw(SKCanvas canvas, float alpha) => _paw.Draw(canvas, default, (float)GameLoop.Current.Clock.UnscaledTime);

    protected override void OnDestroyed() => _paw.Dispose();
}
