using System.Buffers;
using System.Globalization;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Save.Records;
using Quellor.Game.Server;
using Quellor.Game.Storage;
using Quellor.Wire;
using R3;

namespace Quellor.Game.Save;

/// <summary>
/// Decides when the player's save is written, uploaded and replaced. Features ask here; nobody else writes files.
/// </summary>
public static class BundleHelper
{
    const int ResetVersion = 13;
    const double SaveSeconds = 3;
    const int SavesBetweenWarnings = 20;

    static readonly RealTimer LocalTimer = new(SaveSeconds, SaveAndWatch);
    static readonly RealTimer CloudTimer = new(120, () => UploadIfAhead(forceSave: false).Forget());

    static Container? _gameScene;
    static CloudSave? _cloud;
    static IDisposable? _disconnect;
    static (int Level, double Exp)? _serverCopy;
    static (BundlePackage Package, DateTime Time)? _restore;
    static int _failedSaves;

    public static Type[] GetBundleTypes() => BundlePackage.GetAllBundleTypes();

    public static void SetGameSceneContainer(Container container) => _gameScene = container;

    /// <summary>
    /// Reading and writing are slow the first time. A worker takes that on itself while the game starts, from the moment
    /// the tables are there.
    /// </summary>
    public static Task WarmUpAsync() => Task.Run(() =>
    {
        var buffer = new ArrayBufferWriter<byte>();
        foreach (var type in GetBundleTypes())
        {
            buffer.ResetWrittenCount();
            RecordJson.Write(buffer, Activator.CreateInstance(type)!);
            ((VersionedBundle)RecordJson.Read(buffer.WrittenSpan, type)).Initialize();
        }

        RecordJson.Write(new BundlePackage());
        EasyFile.WarmUp();
    });

    /// <summary>Loads the save at the start of the game scene and keeps it safe from then on.</summary>
    public static void Initialize()
    {
        Load();
        _cloud = new CloudSave(ManagedBundleSystem.Default, () => _gameScene!.Resolve<StorageSaveUseCase>(), () => SaveToLocal(true));
        _disconnect = MessageBrokerHelper.Receive<ServerDisconnectMessage>().Subscribe(_ => Dispose());
        SaveToLocal(true); // the first save is the slowest: here it is part of loading
        CloudTimer.Restart();
    }

    /// <summary>Reads the save on this computer at sign-in. True when all of it was there.</summary>
    public static bool TestLoad() => Load();

    /// <summary>Starts the three seconds to the next save anew, and with force also saves now.</summary>
    public static void SaveToLocal(bool force)
    {
        if (_cloud is null) return; // a late call from a game that has ended
        if (force) Save();
        LocalTimer.Restart();
    }

    /// <summary>Saves now. True once all of it is on the disk; false when it can't get there, or the visit has ended.</summary>
    public static Task<bool> SaveToDiskAsync()
    {
        if (_cloud is null) return Task.FromResult(false);
        SaveToLocal(true);
        return Task.Run(ManagedBundleSystem.Default.Flush);
    }

    /// <summary>For the time in the background: saves once more, then waits for <see cref="SaveToLocal"/>.</summary>
    public static void StopAutoLocalSave()
    {
        if (_cloud is null) return;
        LocalTimer.Dispose();
        Save();
    }

    /// <summary>After something worth keeping, such as a purchase.</summary>
    public static void AutoSaveToServer()
    {
        if (!ConfigHelper.AutoSave || !CheckSaveToServer()) return;
        CloudTimer.Restart();
        Upload(forceSave: false).Forget();
    }

    /// <summary>The player waits for it. Cancelled when the server's copy is further than this one.</summary>
    public static Task<ServiceStatusCode> SaveToServerForceAsync()
    {
        CloudTimer.Restart();
        return UploadIfAhead(forceSave: true);
    }

    /// <summary>Whether this save may replace the server's copy: only one that is known, and not further.</summary>
    public static bool CheckSaveToServer()
    {
        var (level, exp) = ManagedBundleSystem.Default.GetBundle<AccountLevelBundle>()?.LoadLevelInfo ?? (0, 0);
        if (_serverCopy is not var (serverLevel, serverExp)) return Refuse("the server's copy is unknown");
        if (serverLevel > 0 && ManagedBundleSystem.Default.Lost.Count > 0) return Refuse("records of this save were lost");
        return level > serverLevel || (level == serverLevel && exp >= serverExp)
            || Refuse(string.Create(CultureInfo.InvariantCulture, $"Local : Lv {level}, Exp {exp:N0} vs Server : Lv {serverLevel}, Exp {serverExp:N0}"));
    }

    /// <summary>How far the server's copy is; (0, 0) when the server has said that there is none. Allows uploads.</summary>
    public static void SetServerLevel(int level, double exp) => _serverCopy = (level, exp);

    /// <summary>At the start of a sign-in, and whenever the server couldn't be asked: no upload until it is known.</summary>
    public static void ForgetServerLevel() => _serverCopy = null;

    /// <summary>The player goes on with the server's copy; the time is the server's.</summary>
    public static void SetBoundBundleData(BundlePackage bundlePackage, DateTime time) => _restore = (bundlePackage, time);

    /// <summary>The player goes on with what is on this computer.</summary>
    public static void DropBoundBundleData() => _restore = null;

    /// <summary>Keeps a copy of the save files, so that what replaces them can't cost the player everything.</summary>
    public static void BackUpFiles() => ManagedBundleSystem.Default.BackUp(GetBundleTypes(), TimeHelper.UtcNow);

    /// <summary>Puts the chosen copy in place of the files, whole, just before the game scene loads them.</summary>
    public static void TryResolveBoundBundleData()
    {
        if (_restore is not var (package, time)) return;
        if (!package.IsWhole) throw new InvalidDataException("The server's copy lacks records and can't replace this save");

        ManagedBundleSystem.Default.Replace(package.GetAllIBundles()!);
        ConfigHelper.Preferences.SaveDataTime = time;
        ConfigHelper.Preferences.Save();
        _restore = null;
    }

    /// <summary>Deletes the save on this computer. What is still in memory isn't written any more.</summary>
    public static void ClearBundleNameFiles() => ManagedBundleSystem.Default.Delete(GetBundleTypes());

    /// <summary>Ends the visit to the game: saves a last time and returns when it is on the disk.</summary>
    public static void Dispose()
    {
        if (_cloud is null) return;
        LocalTimer.Dispose();
        CloudTimer.Dispose();
        _disconnect?.Dispose();
        _cloud.Dispose();
        _cloud = null;
        DataFolder.Remake();
        ManagedBundleSystem.Default.Save();
        ManagedBundleSystem.Default.Flush();
    }

    /// <summary>Nobody should play for hours on a full disk without knowing.</summary>
    static void SaveAndWatch()
    {
        Log.Debug("저장保存", "保存到本地 : 自动");
        Save();
        if (ManagedBundleSystem.Default.LastFailure is not { } failure) _failedSaves = 0;
        else if (_failedSaves++ % SavesBetweenWarnings == 0)
            Tell(SafeFile.IsDiskFull(failure) ? "DESC_SAVE_NOT_WRITTEN" : "DESC_SAVE_FOLDER_CLOSED");
    }

    static void Save()
    {
        if (DataFolder.Remake()) Tell("DESC_SAVE_FOLDER_REMADE");
        ManagedBundleSystem.Default.Save();
    }

    static void Tell(string term) => NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription(term, DataFolder.Root), duration: 8);

    static bool Load()
    {
        Dispose();
        ManagedBundleSystem.Default.Clear();
        foreach (var type in GetBundleTypes()) ManagedBundleSystem.Default.Register(type);
        return ManagedBundleSystem.Default.Load(ResetVersion);
    }

    static Task<ServiceStatusCode> UploadIfAhead(bool forceSave) =>
        CheckSaveToServer() ? Upload(forceSave) : Task.FromResult(ServiceStatusCode.Cancelled);

    static Task<ServiceStatusCode> Upload(bool forceSave) =>
        _cloud?.SaveAsync(forceSave) ?? Task.FromResult(ServiceStatusCode.Cancelled);

    static bool Refuse(string reason)
    {
        Log.Warning("저장保存", "无法保存到服务器. " + reason);
        return false;
    }
}
