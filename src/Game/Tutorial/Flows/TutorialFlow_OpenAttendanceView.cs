/*
 * Opens the attendance calendar, has today's present taken if there is one, and then has the
 * calendar closed. TeachAsync sets the order: FindReceiveButton locks the popup's other ways out
 * until the present is gone, and FindCloseButtonInPopup unlocks them and watches for the view to
 * be popped. Their signals, Taken and IsClosed, carry the flow on.
 */
using Quellor.Art.Scene;
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.Attendances;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>The calendar opens by itself, with today's present.</summary>
public sealed class TutorialFlow_OpenAttendanceView(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    const int Taken = 1, IsClosed = 2;

    bool _hasOpened;

    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => [ContentType.Aquarium, ContentType.Attendance, ContentType.NewAquarium];

    /// <summary>
    /// &amp;&amp; binds tighter than ||: either the closing was signalled, or the calendar is shut
    /// and no reward is left to fetch.
    /// </summary>
    protected override bool IsDone => FlowProgress == IsClosed || !IsOpen(Calendar) && !Container.Resolve<AttendanceViewModel>().ExistAnyAttendanceReward;

    protected override void SetFlowSequence()
    {
        OpenContents(0);
        FlowSequenceList.AddRange([FindReceiveButton, FindCloseButtonInPopup]);
    }

    protected override async Task TeachAsync()
    {
        if (!_hasOpened)
        {
            await Calm();
            // Set before the call, so that another run of TeachAsync doesn't open the calendar a
            // second time.
            _hasOpened = true;
            await Container.Resolve<ViewContentManager>().TryOpenContent(ContentType.Attendance);
        }
        // Whoever was faster than the cat is shown the way without words.
        Indicate(static () => Door(ContentType.Attendance));
        await WaitForPushView(Calendar);
        StaysIn(Calendar);
        if (TodaysPresent() is not null)
        {
            Next(FindReceiveButton);
            await Say(1, CatMood.Greeting);
            await WaitFor(Taken);
        }
        // The present is shown first.
        await Calm(seconds: AdmireSeconds);
        Next(FindCloseButtonInPopup);
        await Say(2, CatMood.Explaining);
    }

    protected override Task PraiseAsync() => Say(3, CatMood.Yawning);

    void FindReceiveButton()
    {
        // The ! relies on TeachAsync having waited for Calendar to be pushed before this step.
        var popup = View<PopupController>(Calendar)!;
        Lock(popup, popup.CloseButton, popup.BackgroundButton);
        Indicate(TodaysPresent);
        SignalWhen(static () => TodaysPresent() is null, Taken);
    }

    void FindCloseButtonInPopup()
    {
        Unlock();
        DetectPoppedView(View<PopupController>(Calendar), () => Signal(IsClosed));
        Indicate(static () => CloseOf(Calendar));
    }

    /// <summary>
    /// Serves both as the paw's target and as the test for Taken: null means that no cell has a
    /// button left.
    /// </summary>
    static Selectable? TodaysPresent() => In<PaperButton>(Calendar, static button => button.Parent is AttendanceCellView);
}
