/*
 * Gives game code static entry points to the one SingleNavigation: scene changes, pages, popups,
 * system dialogs, transitions, locks and queries. Pushes and scene changes turn an enum value or a
 * name into a Configuration through ViewOf or SceneOf, and the navigator does the work. Whatever
 * goes through the Navigation property throws while no navigator exists, whereas ReturnHomeAsync,
 * the network progress and the toasts then do nothing. Scene changes run through ChangeOrAskAsync,
 * which turns a failed start into a question to the player. The two static locks are kept here,
 * apart from the navigator's own.
 */
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Ui.Popups;
using SkiaSharp;

namespace Quellor.Game.Navigation;

/// <summary>
/// How the game opens and closes its screens. The forms without "Async" start the same work and don't wait for it.
/// </summary>
public static class NavigationHelper
{
    /// <summary>Whether a transition covers everything or leaves the pages visible.</summary>
    public enum TransitionLayerOrder { Global = SortingOrders.Transition, BehindToUI = SortingOrders.TransitionBehindPages }

    /// <summary>
    /// Read anew at each use, so no reference to an earlier navigator is kept. Members that may run
    /// before there is one must ask Instance with "?." instead.
    /// </summary>
    static SingleNavigation Navigation => SingleNavigation.Instance ?? throw new InvalidOperationException("The navigator hasn't been made yet.");

    /// <summary>While it is set, <see cref="BackKey"/> does nothing, whichever transitions end meanwhile.</summary>
    public static bool LockBackKeyOnHelper { get; set; }

    /// <summary>While it is set, none begins here.</summary>
    public static bool LockTransition { get; set; }

    /// <summary>Raised before an awaited scene change begins.</summary>
    public static event Action<Scene>? SceneChanging;

    public static Task ChangeSceneAsync(Scene scene, Parameters? parameters = null, TransitionType transitionType = TransitionType.Fade)
    {
        // ChangeScene and the way to the title after a failure bypass this event, so subscribers
        // hear only of changes asked for here. A handler that throws keeps the change from
        // starting.
        SceneChanging?.Invoke(scene);
        return ChangeOrAskAsync(scene, parameters, transitionType);
    }

    /// <summary>
    /// The caller can't learn when the scene stands, but the question after a failed start still
    /// appears, because this form runs ChangeOrAskAsync too.
    /// </summary>
    public static void ChangeScene(Scene scene, Parameters? parameters = null, TransitionType transitionType = TransitionType.Fade) =>
        ChangeOrAskAsync(scene, parameters, transitionType).Forget();

    public static Task<PageController?> GoBackHomeAsync(TransitionType transitionType = TransitionType.None) => Navigation.GoBackRoot<PageController>(transitionType);

    /// <summary>For who may be at home already.</summary>
    public static Task ReturnHomeAsync() => SingleNavigation.Instance?.IsInRoot() == false ? GoBackHomeAsync() : Task.CompletedTask;

    public static void GoBackHome() => GoBackHomeAsync().Forget();

    /// <summary>
    /// The member's name becomes both the view's name and its template's, so renaming a Page member
    /// needs a template of the new name.
    /// </summary>
    public static Task<PageController?> PushPageAsync(Page page, Parameters? parameters = null, TransitionType transitionType = TransitionType.None) =>
        PushPageAsync(page.ToString(), parameters, transitionType);

    /// <summary>The page of a content: "ShopPage" for Shop.</summary>
    public static Task<PageController?> PushPageAsync(ContentType contentType, Parameters? parameters = null, TransitionType transitionType = TransitionType.None) =>
        PushPageAsync($"{contentType}Page", parameters, transitionType);

    /// <summary>
    /// The other page pushes of this class end here, so what holds for all pages belongs in this
    /// expression. The name isn't checked against the Page enum; a content's page need not be a
    /// member of it.
    /// </summary>
    public static Task<PageController?> PushPageAsync(string contentPageName, Parameters? parameters = null, TransitionType transitionType = TransitionType.None) =>
        Navigation.PushAsync<PageController>(ViewOf(contentPageName, ContentLayer.Page, parameters).SetTransitionType(transitionType).Build());

    public static void PushPage(Page page, Parameters? parameters = null, TransitionType transitionType = TransitionType.None) =>
        PushPageAsync(page, parameters, transitionType).Forget();

    public static void PushPage(ContentType contentType, Parameters? parameters = null, TransitionType transitionType = TransitionType.None) =>
        PushPageAsync(contentType, parameters, transitionType).Forget();

    /// <param name="releaseLayer">All other views of this layer are closed.</param>
    public static Task<PopupController?> PushPopupAsync(Popup popup, Parameters? parameters = null, ContentLayer releaseLayer = ContentLayer.None) =>
        PushPopupAsync(popup.ToString(), parameters, releaseLayer);

    /// <summary>
    /// The release layer goes beside the configuration, because it concerns the views already open
    /// and not the new one.
    /// </summary>
    public static Task<PopupController?> PushPopupAsync(string contentPopupName, Parameters? parameters = null, ContentLayer releaseLayer = ContentLayer.None) =>
        Navigation.PushAsync<PopupController>(ViewOf(contentPopupName, ContentLayer.Popup, parameters).Build(), releaseLayer);

    public static void PushPopup(Popup popup, Parameters? parameters = null) => PushPopupAsync(popup, parameters).Forget();

    public static void PushPopup(string contentPopupName, Parameters? parameters = null) => PushPopupAsync(contentPopupName, parameters).Forget();

    /// <summary>Opens a popup and waits for its answer, which comes once it has left the screen.</summary>
    public static async Task<PopupResponse> WaitForPopPushPopupAsync(Popup popup, Parameters? parameters = null)
    {
        // Two waits follow each other, first for the push and then for the answer. Without a view
        // there is nobody to answer, so null becomes an exception that names the popup.
        var view = await PushPopupAsync(popup, parameters) ?? throw new NavigationException($"{popup} is no popup.");
        return await view.WaitForPopAsync();
    }

    /// <summary>
    /// System dialogs are pushed with automatic sorting off, while pages and popups keep the
    /// builder's default of true.
    /// </summary>
    public static Task<SystemDialogController?> PushSystemAsync(SystemPopup popup, Parameters? parameters = null) =>
        Navigation.PushAsync<SystemDialogController>(ViewOf(popup.ToString(), ContentLayer.System, parameters).SetAutoSorting(false).Build());

    public static async Task<DialogResult> WaitForPopPushSystemAsync(SystemPopup popup, Parameters? parameters = null)
    {
        var view = await PushSystemAsync(popup, parameters) ?? throw new NavigationException($"{popup} is no system dialog.");
        return await view.WaitForPopAsync();
    }

    /// <summary>An alert with nothing but a text and OK.</summary>
    public static Task WaitForPopSystemPopupAsync(string explain)
    {
        var parameters = SpawnParam();
        parameters[AlertController.ExplainParamKey] = explain;
        parameters["cancel"] = false;
        parameters["ok"] = true;
        // Handed back as a plain Task: callers learn that the alert is gone, but not with which
        // result.
        return WaitForPopPushSystemAsync(SystemPopup.Alert, parameters);
    }

    /// <summary>
    /// Unlike the other forms without "Async", Pop and PopTo hand back the navigator's task and
    /// don't call Forget, so waiting for it and handling its failure is up to the caller.
    /// </summary>
    public static Task Pop(bool restoreLast = true, TransitionType transitionType = TransitionType.None) => Navigation.PopAsync(restoreLast, transitionType);

    public static Task PopTo(Page toPage, bool restoreLast = true, TransitionType transitionType = TransitionType.None) =>
        Navigation.PopToAsync(toPage.ToString(), restoreLast, transitionType);

    public static Task PopTo(Popup toPopup, bool restoreLast = true, TransitionType transitionType = TransitionType.None) =>
        Navigation.PopToAsync(toPopup.ToString(), restoreLast, transitionType);

    /// <summary>Does something while the screen is covered.</summary>
    public static async Task TransitionActionAsync(TransitionType transitionType, Action? between, Action? complete = null)
    {
        // Stands before the try because Navigator takes its lock back itself when the cover can't
        // be shown; an end on top of that would lower the count twice. LockTransition isn't asked
        // here, and the canvas keeps its sorting order.
        await Navigation.BeginTransitionAsync(transitionType);
        try
        {
            between?.Invoke();
        }
        finally
        {
            await Navigation.EndTransitionAsync(transitionType);
        }
        // Reached only when the action and the uncovering have both succeeded. If the action
        // throws, the finally still lifts the cover, but this is skipped.
        complete?.Invoke();
    }

    /// <summary>Each begun transition needs its end, or the screen stays locked: use a finally.</summary>
    public static Task BeginTransitionAsync(TransitionType transitionType, TransitionLayerOrder transitionLayerOrder = TransitionLayerOrder.Global)
    {
        // Asked first, so that under the lock neither the canvas order nor the navigator's lock
        // count changes.
        if (LockTransition) return Task.CompletedTask;
        // Set before the cover shows, since it decides what the cover hides. Nothing here puts it
        // back afterwards, so the order outlasts the transition.
        Navigation.TransitionCanvas.SortingOrder = (int)transitionLayerOrder;
        return Navigation.BeginTransitionAsync(transitionType);
    }

    /// <summary>
    /// Pass the type that was begun. Fade hides the cover and lowers the lock count, None only
    /// lowers the count: None after a single Fade takes it from 1 to 0 and frees touches with the
    /// cover still up.
    /// </summary>
    public static Task EndTransitionAsync(TransitionType transitionType) => Navigation.EndTransitionAsync(transitionType);

    // Locks set by hand hold until the next transition ends.
    public static void LockBackKeyProcess(bool active) => Navigation.LockBackKey(active);
    /// <summary>
    /// Writes the same state that the navigator derives from its transition count, so false during
    /// a transition frees touches although the count is still 1.
    /// </summary>
    public static void SetLockTouch(bool active) => Navigation.LockTouch(active);
    public static void BackKey()
    {
        // This gate is only for calls through the helper; Navigator.OnUpdate calls ProcessBackKey
        // itself. Behind it the navigator still checks its own lock, the power-saving mode and
        // whether the top view takes the key.
        if (!LockBackKeyOnHelper) Navigation.ProcessBackKey();
    }

    // Asked in every frame: unlike ToString, GetName makes nothing new.
    public static bool IsTopMostView(Page page) => IsTopMostView(Enum.GetName(page)!);
    /// <summary>
    /// GetName gives null for a value without a declared member, so the "!" holds only for declared
    /// ones.
    /// </summary>
    public static bool IsTopMostView(Popup popup) => IsTopMostView(Enum.GetName(popup)!);
    public static bool IsTopMostView(string viewName) => Navigation.IsTopMostView(viewName);

    public static bool IsCovered(ViewController view) => Navigation.IsCovered(view);

    public static bool IsShowingView(Page page) => IsShowingView(Enum.GetName(page)!);
    public static bool IsShowingView(Popup popup) => IsShowingView(Enum.GetName(popup)!);
    public static bool IsShowingView(string viewName) => Navigation.IsShowingView(viewName);

    public static T? GetViewController<T>(Page page) where T : class => GetViewController<T>(page.ToString());
    public static T? GetViewController<T>(Popup popup) where T : class => GetViewController<T>(popup.ToString());
    public static T? GetViewController<T>(string viewName) where T : class => Navigation.GetViewController<T>(viewName);

    /// <summary>
    /// Upper and lower case must match. TryParse also accepts numbers as text, such as "12", so a
    /// true result means a page only if a view's name was passed.
    /// </summary>
    public static bool IsPage(string viewName) => Enum.TryParse<Page>(viewName, out _);
    public static bool IsPopup(string viewName) => Enum.TryParse<Popup>(viewName, out _);

    public static Parameters SpawnParam() => SingleNavigation.SpawnParam();

    /// <summary>With its only value.</summary>
    public static Parameters SpawnParam(string key, object? value)
    {
        var parameters = SpawnParam();
        parameters[key] = value;
        return parameters;
    }

    public static void DespawnParam(Parameters? parameters) => SingleNavigation.DespawnParam(parameters);

    /// <summary>All pages: its alpha and touches are theirs.</summary>
    public static UiObject GetContentCanvasGroup() => Navigation.ContentViewGroup;

    /// <param name="isLazy">The icon appears only after two seconds; touches are blocked at once.</param>
    public static void BeginNetworkProgress(bool isLazy = true) => SingleNavigation.Instance?.NetworkProgress.Play(isLazy);
    public static void EndNetworkProgress() => SingleNavigation.Instance?.NetworkProgress.Stop();

    public static void PushToastMessage(string message, float duration = 2, SKColor? textColor = null) => SingleNavigation.Instance?.PushToastMessage(message, duration, textColor);

    /// <param name="localKey">A term that starts with NAME or DESC.</param>
    public static void PushToastMessageWithLocalized(string localKey, float duration = 2) => PushToastMessage(LocalizeHelper.FromNameOrDesc(localKey), duration);

    public static void VisibleMapChangingTransition(bool visible) => Navigation.MapChangeTransition.SetVisible(visible);
    public static void VisibleSecretSeaTransition(bool visible) => Navigation.SecretSeaTransition.SetVisible(visible);
    /// <summary>
    /// Inactive children are searched too, or a power-saving screen that is switched off could not
    /// be found to be switched on. Without such a screen nothing happens.
    /// </summary>
    public static void VisibleSavePower(bool visible) =>
        Navigation.SystemViewGroup.GetInChildren<ISavePowerScreen>(includeInactive: true)?.EnableSavePowerMode(visible);

    /// <summary>A scene that can't start leaves an empty screen: the way out leads to the title, or out of the game.</summary>
    static async Task ChangeOrAskAsync(Scene scene, Parameters? parameters, TransitionType type)
    {
        try
        {
            await Navigation.ChangeSceneAsync(SceneOf(scene, parameters, type));
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // A cancelled change doesn't come here: the filter lets it pass to the caller. Other
            // failures of the change end in this log entry and the question, so whoever awaits it
            // doesn't get them as exceptions.
            Log.Error(nameof(NavigationHelper), $"{scene} could not start: {error}");
            var question = SpawnParam();
            question[AlertController.ExplainParamKey] = LocalizeHelper.FromDescription("DESC_SCENE_FAILED");
            // Only the captions are given. The "ok" and "cancel" flags that
            // WaitForPopSystemPopupAsync sets are left to the alert's defaults.
            question[AlertController.OkTextParamKey] = LocalizeHelper.FromName("NAME_TO_TITLE");
            question[AlertController.CancelTextParamKey] = LocalizeHelper.FromName("NAME_QUIT");
            // Only Ok leads to the title; Cancel, Close and Other1 all quit. If the title fails as
            // well, the recursion asks again. It passes null, which Build replaces from the pool,
            // so nothing meant for the failed scene goes along.
            if (await WaitForPopPushSystemAsync(SystemPopup.Alert, question) == DialogResult.Ok) await ChangeOrAskAsync(Scene.Title, null, type);
            else AppHelper.Quit();
        }
    }

    /// <summary>
    /// Scene.Title becomes the name "Title", by which Navigator.LoadSceneAsync loads it. That
    /// method reads only the name and the parameters, so layer and sorting stay at the builder's
    /// defaults.
    /// </summary>
    static Configuration SceneOf(Scene scene, Parameters? parameters, TransitionType type) =>
        new Configuration.Builder().SetName(scene.ToString()).SetParameters(parameters).SetTransitionType(type).Build();

    /// <summary>
    /// Gives the builder and not the finished configuration, so that callers can add what only
    /// their kind needs: pages a transition type, system dialogs the sorting flag. Null parameters
    /// may be passed on, as Build fills them in.
    /// </summary>
    static Configuration.Builder ViewOf(string name, ContentLayer layer, Parameters? parameters) =>
        new Configuration.Builder().SetName(name).SetLayer(layer).SetParameters(parameters);
}
