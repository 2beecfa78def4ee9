namespace Quellor.Game.Tutorial;

/// <summary>How far the player has come in the lessons.</summary>
public sealed class TutorialProgressModel
{
    /// <summary>The first flow that isn't done, from 1 on; one more than there are flows once all are over.</summary>
    public int TutorialIndex { get; set; }

    /// <summary>What that flow wants to remember; 0 at its start.</summary>
    public int FlowSequence { get; set; }
}
