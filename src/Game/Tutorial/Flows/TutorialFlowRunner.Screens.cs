using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using R3;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>What stories change on the game's screens. All of it is put back when they begin anew.</summary>
public abstract partial class TutorialFlowRunner
{
    /// <summary>Signals that several flows share.</summary>
    protected const int Closed = 0, OtherTab = 1, RightTab = 2, Done = 3;

    TutorialLock? _lock;

    /// <summary>The paw points at a button whose next press is free.</summary>
    /// <param name="taken">The progress to save, so that it comes only once.</param>
    protected void Give(Func<Selectable?> button, int taken, Action gift, Func<string?>? words = null)
    {
        Indicate(button);
        if (IsGiftTaken) return;
        Requirements.IndicatorRect.IsFree = true;
        AddToScene(new TutorialGift(() => IsTop(Place) && button() is { IsUsable: true } found ? found : null, Take, words));

        void Take()
        {
            DisableIndicator();
            IsGiftTaken = true;
            SendCustomEvent("CompleteFlowSequence", taken);
            gift();
            Signal(taken);
            // Both in one save: it comes once, and isn't lost.
            BundleHelper.SaveToLocal(true);
        }
    }

    /// <summary>Only what the paw points at can be pressed there, until the story leaves it.</summary>
    protected void Lock(ViewController view, params IEnumerable<Selectable?> buttons)
    {
        _lock = new TutorialLock(Place, view, buttons.OfType<Selectable>(), Requirements.IndicatorRect, () => _hasWords, TutorialEventListener.OnBlockRayCastButton_Click);
        AddToScene(_lock);
    }

    protected void Unlock() => _lock?.Destroy();

    protected void Unlock(Selectable button) => _lock?.Free(button);

    protected void IndicateTab(string view, int tab) => Indicate(() => TabsOf(view)?.Tabs[tab]);

    protected void WatchTab(string view, int tab) => Watch(() => TabsOf(view)?.Tabs.Chosen == tab);

    /// <summary>Signals whether the player is at the right tab, until they have done there what they came for.</summary>
    protected void Watch(Func<bool> isRightTab)
    {
        Signal(isRightTab() ? RightTab : OtherTab);
        WatchAsync().Forget();

        async Task WatchAsync()
        {
            while (true)
            {
                await Frame.Next(_telling);
                if (FlowProgress is not (OtherTab or RightTab)) return;
                Signal(isRightTab() ? RightTab : OtherTab);
            }
        }
    }

    protected async Task LeadToTab(Action findTab)
    {
        if (FlowProgress == OtherTab)
        {
            Next(findTab);
            await Say(2, CatMood.Pointing, () => FlowProgress == RightTab);
            await WaitFor(RightTab);
        }
        StaysWhile(() => FlowProgress != OtherTab);
    }

    void AddToScene(UiObject part)
    {
        Requirements.AddChild(part);
        Disposable.Create(part.Destroy).AddTo(_scene);
    }
}
