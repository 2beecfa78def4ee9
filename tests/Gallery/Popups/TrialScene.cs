/*
 * Offers one page for trying the navigator by hand: a chain of message popups, a popup that fails,
 * a button that acts while held, and three tabs. Build registers the views, lets PopupScene open
 * the page and then replaces the navigator's way of making views by name. From then on the page's
 * buttons drive everything, and answers come back to the label on the page.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Start;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Popups;

namespace Quellor.Gallery.Popups;

/// <summary>To try by hand: stacked popups and their answers, a view that fails, tabs to hammer, a button to hold.</summary>
public sealed class TrialScene : PopupScene
{
    /// <summary>
    /// The Fail button raises an exception on purpose, so faults are expected here.
    /// </summary>
    public override bool HoldsFaults => true;

    protected override ViewController View() => new TrialPageController();

    public override void Build(UiObject root, GameLoop loop)
    {
        UiViews.Register();
        // The Fail button opens this popup by name, so its template has to be registered before
        // anyone can press it.
        ViewTemplates.Add<BrokenPopupController>();
        base.Build(root, loop);
        // Set after the base Build, since the navigator instance is made there. Popups asked for
        // by name are now copied from the registered templates; a name without a template ends in
        // a null reference.
        SingleNavigation.Instance!.SpawnAsync = (name, parent) =>
        {
            var view = (ViewController)Engine.Templates.Resources.Find("View/" + name)!.Copy();
            parent.AddChild(view);
            return Task.FromResult(view);
        };
    }

    sealed class BrokenPopupController : PopupController
    {
        /// <summary>
        /// Throws before returning a task, so the navigator meets the exception at the call itself
        /// and not on awaiting.
        /// </summary>
        protected override Task OnShowAsync() => throw new InvalidDataException("This popup always fails.");
    }

    sealed class TrialPageController : PageController
    {
        readonly Label _answer = new("Every popup asks for one more.") { Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -110), SizeDelta = new(0, 60), Size = 28 };
        readonly PaperButton _buy = new() { SizeDelta = new(360, 84), Text = "Hold to buy", Kind = ButtonKind.Buy, Icon = CurrencyIcons.Gold };
        int _bought;

        protected override IReadOnlyList<UiObject> Build()
        {
            // Counts before writing, so the first firing shows "Bought 1". The button is a field,
            // so running Build twice on one controller would add a second module and count double;
            // each controller made by View has its own.
            _buy.Add(new HoldOnModule(() => _buy.Text = $"Bought {++_bought}"));
            return
            [
                new PageSheet(this)
                {
                    Title = "Trial of the navigator", Icon = MenuIcons.Goals,
                    Content =
                    [
                        new Row
                        {
                            Anchor = Anchor.TopStrip, SizeDelta = new(0, 84), Spacing = 24,
                            Children =
                            [
                                new PaperButton { SizeDelta = new(360, 84), Text = "Ask me", Click = () => AskAsync(1).Forget() },
                                new PaperButton { SizeDelta = new(360, 84), Text = "Fail", Kind = ButtonKind.Calm, Click = () => NavigationHelper.PushPopup("BrokenPopup") },
                                _buy,
                            ],
                        },
                        _answer,
                        new TabViewController
                        {
                            SizeDelta = new(0, -200), AnchoredPosition = new(0, -100), StartTabIndex = 1,
                            Tabs = new BrinefoldTabToggleContainer(TabLook.Strip, "Cod", "Mackerel", "Herring") { Anchor = Anchor.TopStrip, SizeDelta = new(0, 58) },
                            SheetControllers = [new FishSheet("Cod"), new FishSheet("Mackerel"), new FishSheet("Herring")],
                        },
                    ],
                },
            ];
        }

        /// <summary>
        /// Opens popup number depth and waits for its answer. Its other button calls this method
        /// again with depth + 1, so the chain has no end of its own: "Ask me" opens popup 1, whose
        /// other button opens popup 2, and so on.
        /// </summary>
        async Task AskAsync(int depth)
        {
            var parameters = NavigationHelper.SpawnParam();
            parameters[nameof(MessagePopupParameter)] = new MessagePopupParameter
            {
                Explain = $"This is popup {depth}.", CancelButton = new() { Visible = true }, OtherButton = new() { Visible = true }, OtherAction = () => AskAsync(depth + 1).Forget(),
            };
            // Each call waits on its own popup, so several may be waiting at once while the chain
            // grows.
            var response = await NavigationHelper.WaitForPopPushPopupAsync(Popup.MessagePopup, parameters);
            // All calls write to the same label, so it shows the answer that came last, whatever
            // its depth.
            _answer.Text = $"Popup {depth} answered: {response.Result}";
        }
    }

    sealed class FishSheet(string name) : TabSheetController
    {
        /// <summary>
        /// The tray is 70 shorter than the sheet and moved down by 35, which keeps its lower edge
        /// in place and leaves 70 free at the top, enough for the tab strip of 58.
        /// </summary>
        protected override IReadOnlyList<UiObject> Build() =>
        [
            new Picture((canvas, area) => Tray.Draw(canvas, area)) { Anchor = Anchor.Fill, SizeDelta = new(0, -70), AnchoredPosition = new(0, -35) },
            new Label(name) { Size = 60, Align = Alignment.MiddleCenter },
        ];
    }
}
