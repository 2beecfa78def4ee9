using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;

namespace Quellor.Game.Ui.Controls;

/// <summary>Enter presses the button that most players want next, while no other control has the keyboard.</summary>
public static class EnterKey
{
    /// <summary>Call it in each frame. What a click couldn't reach isn't pressed.</summary>
    public static void Presses(Selectable? button)
    {
        var loop = GameLoop.Current;
        if (button is null || !loop.Keys.WentDown(Key.Enter) || !loop.Screen.IsInputEnabled) return;
        if (loop.Screen.Focus is not Selectable { IsUsable: true } && loop.Screen.IsReachable(button)) button.Submit();
    }
}
