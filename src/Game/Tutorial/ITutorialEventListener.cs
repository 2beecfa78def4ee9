using Quellor.Game.MasterData;

namespace Quellor.Game.Tutorial;

/// <summary>Whom a flow tells how it goes.</summary>
public interface ITutorialEventListener
{
    void CompleteFlowSequence(int subProgress);
    void CompleteTutorialFlow(int unused);
    void TryNextTutorialFlow(int unused);
    void OpenContent(ContentType contentType);

    /// <summary>The player has pressed something that waits for the end of the lesson.</summary>
    void OnBlockRayCastButton_Click();
}
