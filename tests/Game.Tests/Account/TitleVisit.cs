/*
 * Drives the game's title screen from a test: a game loop, stepped by hand, talks to a
 * LocalGameServer running in the same process, with the saves and the server's file in a temporary
 * folder. The constructor wipes preferences and tokens and calls Start, which a test may call
 * again to reopen the game against the same server and save folder. The helpers that press, type
 * and ask step the loop until a condition holds, so the game stands still between calls. Scenes,
 * ManagedBundleSystem.Default and the preferences are static, so a second visit would overwrite
 * the state of one still open, and Dispose has to run before the next.
 */
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Server;
using Quellor.Game.Start;
using Quellor.Game.Storage;
using Quellor.Game.Ui.Controls;
using Quellor.LocalServer;
using Quellor.Simulation;
using Quellor.Wire;

namespace Quellor.Game.Tests.Account;

/// <summary>A player before the title, with a real server behind it and an empty scene in the game's place.</summary>
sealed class TitleVisit : IDisposable
{
    /// <summary>
    /// Measured on the real clock, while the loop's own time moves by Frame at each step. A wait
    /// can therefore cover far more or less than 30 seconds of game time.
    /// </summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    const double Frame = 1 / 60.0;

    readonly string _folder = Directory.CreateTempSubdirectory("quellor-title").FullName;
    readonly LocalGameServer _host;
    GameLoop _loop = null!;

    /// <param name="clock">The computer's, as the server reads it.</param>
    public TitleVisit(TimeProvider? clock = null)
    {
        if (!TsvTableData.IsLoaded) TsvTableData.Load();
        PrefsFacade.Default.DeleteAll();
        AuthenticationTokenStorage.Current.Clear();
        ConfigHelper.Preferences.Save();
        _host = new LocalGameServer(new LocalServerSettings(Path.Combine(_folder, "server.json")) { Port = 0, Clock = clock ?? TimeProvider.System });
        AppHelper.QuitRequested += NoteQuit;
        Start();
    }

    public string SaveFolder => Directory.CreateDirectory(Path.Combine(_folder, "saves")).FullName;
    public bool HasQuit { get; private set; }
    public bool IsInGame { get; private set; }
    /// <summary>Names of the server's calls that fail.</summary>
    public HashSet<string> Failing { get; } = [];

    public IAuthenticationRepository Account => Scenes.ProjectContainer.Resolve<IAuthenticationRepository>();
    public IStorageService Storage => Scenes.ProjectContainer.Resolve<IStorageService>();

    /// <summary>Closes the game and opens it again at the title.</summary>
    /// <param name="withGame">The real game lies behind the title.</param>
    public void Start(bool withGame = false)
    {
        // Has to come before the new bundle system is installed, since End flushes and clears
        // whichever one is the default at that moment.
        End();
        (HasQuit, IsInGame) = (false, false);
        // Reads the same folder at each start, so a restarted game finds what the previous run
        // flushed there.
        ManagedBundleSystem.Default = new ManagedBundleSystem(EasyFile.In(SaveFolder));
        _loop = new GameLoop();
        GameStart.Prepare(_loop, _host);
        // The factory doubles as the signal that the title has let the player through: IsInGame
        // turns true when the scene is built.
        Scenes.Add(nameof(Scene.Game), () =>
        {
            IsInGame = true;
            return withGame ? new GameSceneController() : new UiObject();
        });
        var container = Scenes.ProjectContainer;
        var client = container.Resolve<ServerClient>();
        client.InitializeAsync();
        // Account calls have to work before anyone is signed in, hence the plain pipe, while
        // storage calls use the signed-in one. Both are wrapped with Failing, which outlives
        // Start, so a name added there still counts after a restart.
        container.BindTransient(_ => Faults<IAccountService>.Before(new Game.Server.Clients.AccountServiceClient(client.CreatePipe()), Failing), ServerClientExtension.NoAuthFilter);
        container.BindTransient(_ => Faults<IStorageService>.Before(new Game.Server.Clients.StorageServiceClient(client.CreateSignedInPipe()), Failing));
        NavigationHelper.ChangeScene(Scene.Title);
    }

    /// <summary>
    /// Dispose calls DisposeAsync on the same host again, so that method has to bear a second call.
    /// </summary>
    public void StopServerForGood() => Wait(_host.DisposeAsync().AsTask());

    /// <summary>Presses the button with these words once it can be reached, and read.</summary>
    /// <param name="first">Of several with the same words; else the last one.</param>
    public void Press(string term, bool first = false)
    {
        Wait(() => Button(term, first) is { } button && IsOnTop(button), $"a button \"{term}\"");
        _loop.Run(0.6);
        // Looks the button up again, because the screen may have been rebuilt during the 0.6
        // seconds just run.
        _loop.ClickOn(Button(term, first)!);
    }

    /// <summary>
    /// Waits for the last field in the tree to have the focus, then replaces its whole text
    /// directly, without key strokes.
    /// </summary>
    public void Type(string text)
    {
        Wait(() => Find<PaperField>(_ => true) is { IsFocused: true }, "a field to write in");
        Find<PaperField>(_ => true)!.Text = text;
    }

    public void TickConsent()
    {
        Wait(() => Find<PaperCheckBox>(_ => true) is { } box && IsOnTop(box), "the consent box");
        _loop.ClickOn(Find<PaperCheckBox>(_ => true)!, 0.3f);
    }

    /// <summary>
    /// Returns right after the last press, so callers wait for the outcome themselves, for example
    /// with CanSetSail.
    /// </summary>
    public void Register(string name)
    {
        TickConsent();
        Press("NAME_TITLE_GUEST");
        Type(name);
        Press("NAME_TITLE_BEGIN");
    }

    /// <summary>
    /// Tests the condition before the first step, so one that already holds costs no frame. It is
    /// evaluated again for each frame and may have side effects: IsOnTop moves the pointer.
    /// </summary>
    public void Wait(Func<bool> condition, string what)
    {
        var end = DateTime.UtcNow + Patience;
        while (!condition())
        {
            if (DateTime.UtcNow > end) throw new TimeoutException($"Waited in vain for {what}; on the screen: {string.Join(" | ", Texts())}");
            _loop.Step(Frame);
            // Gives the server's threads, which share this process, a chance to run between
            // frames.
            Thread.Yield();
        }
    }

    public bool CanSetSail => Button("NAME_TITLE_SET_SAIL") is { } button && IsOnTop(button);

    /// <summary>
    /// The card is found by the exact name of its runtime type, so renaming that class, or deriving
    /// from it, makes the lookup return null.
    /// </summary>
    public void OpenAccount()
    {
        Wait(() => CanSetSail, "the account");
        _loop.ClickOn(Find<PaperButton>(button => button.GetType().Name == "AccountCard")!);
    }

    public void WaitForGame() => Wait(() => IsInGame, "the game");

    /// <summary>
    /// Keeps stepping the loop instead of blocking, since the task may need frames to finish. A
    /// failed task throws its own exception here, not an AggregateException.
    /// </summary>
    public T Ask<T>(Task<T> task)
    {
        Wait(() => task.IsCompleted, "the server");
        return task.GetAwaiter().GetResult();
    }

    /// <summary>
    /// Compares whole texts. Texts puts button captions in square brackets, so a term is matched
    /// against labels in practice.
    /// </summary>
    public bool Shows(string term) => Texts().Any(text => text == LocalizeHelper.FromDescription(term));

    /// <summary>A save of that level on this device.</summary>
    public void KeepSave(int level)
    {
        // Makes a fresh record of each bundle type, so that Replace receives a full set and not
        // just the level.
        var records = BundleHelper.GetBundleTypes().Select(Make).ToList();
        records.OfType<AccountLevelBundle>().Single().levelValue = level;
        ManagedBundleSystem.Default.Replace(records);
    }

    public int SavedLevel()
    {
        BundleHelper.TestLoad();
        return ManagedBundleSystem.Default.GetBundle<AccountLevelBundle>()!.levelValue;
    }

    /// <summary>A copy of that level on the server, as another device would leave it.</summary>
    public DateTime KeepCopy(int level)
    {
        var package = new BundlePackage();
        // Fills the package by reflection. Each public field must have a type derived from
        // VersionedBundle with a parameterless constructor, or Make throws.
        foreach (var field in typeof(BundlePackage).GetFields()) field.SetValue(package, Make(field.FieldType));
        package.accountLevelBundle!.levelValue = level;
        return KeepCopy(RecordJson.Write(package));
    }

    /// <summary>
    /// Sends the bytes unchecked, so a test can also leave a copy that isn't a valid package. It
    /// needs a signed-in player and returns the server's own modification time.
    /// </summary>
    public DateTime KeepCopy(byte[] bytes) =>
        Ask(Storage.CreateStorageAsync(new StorageDto { Name = "Default", Bytes = bytes })).LastModifiedDate!.Value.UtcDateTime;

    /// <summary>Everything in the save folder, by name and content.</summary>
    public string Files()
    {
        // A save under way moves them.
        ManagedBundleSystem.Default.Flush();
        // Sorted by path, so that two calls can be compared as strings. With no bundle in the
        // folder the result is empty.
        return string.Join('\n', Directory.EnumerateFiles(SaveFolder, "*Bundle").Order()
            .Select(file => $"{Path.GetFileName(file)} {Convert.ToHexString(File.ReadAllBytes(file))}"));
    }

    /// <summary>
    /// The order matters: End still flushes saves into the folder and the server keeps its file
    /// there, so both must be finished before the folder is deleted.
    /// </summary>
    public void Dispose()
    {
        End();
        AppHelper.QuitRequested -= NoteQuit;
        Wait(_host.DisposeAsync().AsTask());
        PrefsFacade.Default.DeleteAll();
        Directory.Delete(_folder, recursive: true);
    }

    void End()
    {
        // The constructor's call to Start arrives here before there is a loop.
        if (_loop is null) return;
        // The loop goes first, so that no further frame changes the records while they are flushed
        // and cleared.
        _loop.Dispose();
        ManagedBundleSystem.Default.Flush();
        ManagedBundleSystem.Default.Clear();
        Scenes.ProjectContainer.Dispose();
    }

    static VersionedBundle Make(Type type)
    {
        var record = (VersionedBundle)Activator.CreateInstance(type)!;
        record.Migrations();
        record.Initialize();
        return record;
    }

    /// <summary>For work that needs no frames.</summary>
    static void Wait(Task task) => task.GetAwaiter().GetResult();

    void NoteQuit() => HasQuit = true;

    PaperButton? Button(string term, bool first = false)
    {
        var buttons = All().OfType<PaperButton>().Where(button => button.Text == LocalizeHelper.FromName(term));
        // The last match in tree order is the one added latest among siblings, such as a popup's
        // button over a page's.
        return first ? buttons.FirstOrDefault() : buttons.LastOrDefault();
    }

    /// <summary>
    /// Moves the pointer onto the target and asks the screen what it hits there, so anything lying
    /// over the target makes this false.
    /// </summary>
    bool IsOnTop(Engine.Ui.UiObject target)
    {
        _loop.PointAt(target, 0.3f);
        return _loop.Screen.Hit(_loop.Pointer.Position) == target;
    }

    IEnumerable<string> Texts() => All().OfType<Label>().Select(label => label.Text).Concat(All().OfType<PaperButton>().Select(button => $"[{button.Text}]"));

    T? Find<T>(Func<T, bool> fits) where T : class => All().OfType<T>().LastOrDefault(fits);

    IEnumerable<SceneObject> All() => _loop.Stage.Roots.SelectMany(All);

    /// <summary>
    /// Parents come before their children, and an inactive object hides its whole subtree.
    /// </summary>
    static IEnumerable<SceneObject> All(SceneObject root) => root.ActiveInHierarchy ? [root, .. root.Children.SelectMany(All)] : [];
}
