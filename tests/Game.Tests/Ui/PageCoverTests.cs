/*
 * Follows a page through showing, hiding and destruction, and records each GameCameraMessage that
 * it causes. False is expected once the page has fully opened, and true once it no longer covers
 * the sea.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Tests.Ui;

public sealed class PageCoverTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly List<bool> _told = [];
    readonly IDisposable _listening;

    public PageCoverTests() => _listening = MessageBrokerHelper.Receive<GameCameraMessage>().Subscribe(message => _told.Add(message.Visible));

    public void Dispose()
    {
        _listening.Dispose();
        _loop.Dispose();
    }

    /// <summary>
    /// In the first case hiding and destroying together tell true only once; in the second,
    /// destroying alone has to tell it.
    /// </summary>
    [Theory]
    [InlineData(true, true, new[] { false, true })]
    [InlineData(true, false, new[] { false, true })] // The scene ended below it.
    [InlineData(false, true, new bool[0])] // Closed before it had opened.
    public void A_page_hides_the_sea_while_it_covers_it(bool opens, bool hides, bool[] told)
    {
        var page = _loop.Stage.Add(new BlankPage());
        page.ShowAsync().Forget();
        _loop.Run(0.3);
        if (opens) page.TransitionComplete();
        if (hides) page.HideAsync().Forget();
        _loop.Run(0.3);
        // Here the opening completes after the page was hidden. It must not hide the sea then,
        // since nothing would follow to show it again.
        if (!opens) page.TransitionComplete();
        page.Destroy();
        _loop.Run(0.3);
        Assert.Equal(told, _told);
    }

    sealed class BlankPage : BrinefoldPageController
    {
        protected override StatusBarOption StatusBarOption => new();
    }
}
