using Quellor.Game.Tutorial.Flows;

namespace Quellor.Game.Tutorial;

/// <summary>A flow whose turn has come, with the progress that was saved for it.</summary>
public readonly record struct TutorialFlowModel(int TutorialIndex, int FlowSequence, TutorialFlowRunner FlowRunner);
