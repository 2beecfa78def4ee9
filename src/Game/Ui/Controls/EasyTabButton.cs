using Quellor.Engine.Objects;
using Quellor.Engine.Ui;

namespace Quellor.Game.Ui.Controls;

/// <summary>A row of buttons in two looks, of which the highlighted one marks a single place.</summary>
public sealed class EasyTabButton : Component
{
    /// <summary>Both rows in the same order.</summary>
    public Selectable[] NormalButtons { get; set; } = [];
    public Selectable[] HighlightButtons { get; set; } = [];

    /// <summary>Marks a place; none when it lies outside the row.</summary>
    public void SetActive(int index)
    {
        for (var i = 0; i < NormalButtons.Length; i++)
        {
            NormalButtons[i].Active = i != index;
            HighlightButtons[i].Active = i == index;
        }
    }
}
