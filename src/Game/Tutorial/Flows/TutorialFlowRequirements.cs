using Quellor.Engine.Ui;
using Quellor.Game.Tutorial.Guide;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>What a flow has on the screen and remembers while it runs. Its end takes away all that waits for something there.</summary>
public sealed class TutorialFlowRequirements : UiObject
{
    public TutorialFlowRequirements(TutorialDialogController dialogController)
    {
        (Anchor, DialogController) = (Anchor.Fill, dialogController);
        AddChild(IndicatorRect);
    }

    public TutorialDialogController DialogController { get; }
    public PawIndicator IndicatorRect { get; } = new() { Active = false };
    public int TutorialIndex { get; set; }

    /// <summary>What the player did last, in the flow's own numbers. It begins with the one that was saved.</summary>
    public int FlowProgress { get; set; }
}
