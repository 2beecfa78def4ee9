/*
 * Prepares the game behind a progress display and then changes to the title scene.
 * OnTransitionCompleteAsync repeats TryLoadAsync until it succeeds or the player declines another
 * try, which quits. After that a maintenance check can still end the game. The load runs in a
 * fixed order, from tables through platform services and the maintenance binding to the server and
 * its clock. A retry runs the whole order again, so its steps must bear repeating.
 */
using System.Diagnostics;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Notices;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Services.Platform;
using Quellor.Game.Services.Reminders;
using Quellor.Game.Shop;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Start;

/// <summary>Loads tables, services and the server's time, then goes to the title. A step that fails can be tried again.</summary>
public sealed class EntryPointPageController : PageController
{
    const int LoadingStepMax = 7;
    const float Pause = 0.1f;

    [Inject] readonly ServerClient _serverClient = null!;
    [Inject] readonly LoadingView _loading = null!;
    readonly Maintenance _maintenance = new();
    /// <summary>
    /// Counts from 1 within an attempt; each new attempt sets it back to 0 first.
    /// </summary>
    int _loadingStep;

    protected override async Task OnTransitionCompleteAsync()
    {
        await Frame.DelayUnscaled(Pause, Token);
        while (!await TryLoadAsync())
        {
            if (await Notice.AskToRetryAsync(LocalizeHelper.FromDescription("DESC_START_FAILED"))) continue;
            AppHelper.Quit();
            return;
        }
        SetNextLoadingProgress();
        await Frame.DelayUnscaled(Pause, Token);
        if (!await TryMaintenanceAsync())
        {
            AppHelper.Quit();
            return;
        }
        try
        {
            await NavigationHelper.ChangeSceneAsync(Scene.Title, transitionType: TransitionType.None);
        }
        finally
        {
            // Runs even when the scene change throws, and isn't waited for.
            _loading.OpenAsync().Forget();
        }
    }

    /// <summary>Shows what the server's keepers have to say. False when the player may not go on.</summary>
    async Task<bool> TryMaintenanceAsync()
    {
        await _maintenance.UpdateAsync(_serverClient);
        // Without active maintenance no popup is shown and the player goes on. Otherwise only an
        // Ok from the popup lets them through.
        return !_maintenance.Active
            || (await NavigationHelper.WaitForPopPushPopupAsync(Popup.MaintenancePopup, _maintenance.ToParameters(blocks: true))).Result == DialogResult.Ok;
    }

    async Task<bool> TryLoadAsync()
    {
        _loadingStep = 0;
        try
        {
            SetNextLoadingProgress();
            await InitializeAsync();
            // True ends the loop in OnTransitionCompleteAsync; false leads to the retry question.
            // Cancellation is let through, so leaving the page doesn't raise that question.
            return true;
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error(nameof(EntryPointPageController), error);
            return false;
        }
    }

    async Task InitializeAsync()
    {
        Log.Info(nameof(EntryPointPageController), $"Now Time : {TimeHelper.Now}");
        SetNextLoadingProgress();
        await LoadMasterDataAsync();
        PushHelper.Init();
        SetNextLoadingProgress();
        await InitializePlatformAsync();
        SetNextLoadingProgress();
        // A retry finds the binding of the attempt before, so it is removed before this page's
        // instance is bound.
        Scenes.ProjectContainer.Unbind<Maintenance>();
        Scenes.ProjectContainer.BindInstance(_maintenance);
        SetNextLoadingProgress();
        await _serverClient.InitializeAsync();
        TimeHelper.SetServerTime(await _serverClient.GetServerTimeNowAsync());
    }

    /// <summary>The game can be played without a store.</summary>
    static async Task InitializePlatformAsync()
    {
        // A failure skips the remaining platform steps but is only logged, so loading goes on to
        // the server.
        try
        {
            IAPHelper.SetupService();
            MediationHelper.SetupService();
            await VeskoService.Instance.InitializeAsync();
            // Removing the handler before adding it keeps it subscribed once, however often
            // loading is retried. It must be in place before Restore is called.
            IAPHelper.onRestoreProduct -= ShopViewModel.AddRestoreProduct;
            IAPHelper.onRestoreProduct += ShopViewModel.AddRestoreProduct;
            await IAPHelper.Restore();
            TapMomentHelper.SetCallback();
        }
        catch (Exception error)
        {
            Log.Warning(nameof(EntryPointPageController), $"InitializePlatformAsync Exception: {error}");
        }
    }

    async Task LoadMasterDataAsync()
    {
        Log.Debug(nameof(EntryPointPageController), "Load MasterData");
        // Tables stay loaded across retries, so a second attempt skips both the reading and the
        // warm-up.
        if (TsvTableData.IsLoaded) return;
        var time = Stopwatch.StartNew();
        // Reading is pure work on files: the picture goes on meanwhile.
        await Task.Run(() => TsvTableData.Load(), Token);
        Log.Info(nameof(EntryPointPageController), $"All tables in {time.ElapsedMilliseconds} ms");
        BundleHelper.WarmUpAsync().Forget();
    }

    void SetNextLoadingProgress()
    {
        _loadingStep++;
        // The step picks both the share and the text: step 3 gives 3 / 7 of the way and
        // DESC_LOADING_3. A further step needs its own text and a look at LoadingStepMax.
        _loading.SailTo(_loadingStep / (float)LoadingStepMax, LocalizeHelper.FromDescription($"DESC_LOADING_{_loadingStep}"), $"{_loadingStep} / {LoadingStepMax}");
    }
}
