using R3;

namespace Quellor.Game.Ui.Controls;

public static class ReactiveExt
{
    /// <summary>The label shows each value as it comes.</summary>
    public static IDisposable SubscribeToText<T>(this Observable<T> source, Label text) => source.Subscribe(text, static (value, label) => label.Text = $"{value}");
}
