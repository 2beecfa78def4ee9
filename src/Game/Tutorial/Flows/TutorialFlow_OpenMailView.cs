/*
 * Guides the player through the mail: to Letters, to the button that receives everything, and on
 * to the confirmation in Received. If there is nothing to receive, TeachAsync points at the way
 * out of Letters instead. The flow is done once the goal is reached and Deck is on top again.
 */
using Quellor.Art.Scene;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.MasterData;
using Quellor.Game.Ui.Controls;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>Letters, and the presents in them.</summary>
public sealed class TutorialFlow_OpenMailView(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => [ContentType.Mail];

    protected override bool IsDone => IsReached && IsTop(Deck);

    static PaperButton? ReceiveAll => View<MailPopupController>(Letters)?.MailSheet.AllReceiveButton;

    protected override void SetFlowSequence()
    {
        OpenContents(0);
        FlowSequenceList.AddRange([FindMailButton, FindAllReceiveButtonInPopup, FindConfirmButtonInPopup]);
    }

    protected override async Task TeachAsync()
    {
        Next(FindMailButton);
        await LeadTo(Letters, 1, CatMood.Musing);
        await Calm();
        // An open Received counts too, as the player may have pressed during Calm. A missing
        // button fails the pattern just as a disabled one does.
        if (IsOpen(Received) || ReceiveAll is { Interactable: true })
        {
            Next(FindAllReceiveButtonInPopup);
            await LeadTo(Received, 2, CatMood.Pointing);
            await Calm(seconds: AdmireSeconds);
            Next(FindConfirmButtonInPopup);
            await Say(3, CatMood.Startled);
        }
        else
        {
            StaysWhile(static () => !IsOpen(Received));
            Indicate(static () => CloseOf(Letters));
            await Say(4, CatMood.Explaining);
        }
    }

    void FindMailButton() => Indicate(static () => Door(ContentType.Mail));

    void FindAllReceiveButtonInPopup() => Indicate(static () => ReceiveAll);

    /// <summary>
    /// Leaving out CloseButton keeps the paw on the popup's other button.
    /// </summary>
    void FindConfirmButtonInPopup() => Indicate(static () => In<PaperButton>(Received, static button => button is not CloseButton));
}
