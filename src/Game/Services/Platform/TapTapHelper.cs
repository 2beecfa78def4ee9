using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.App.Settings;

namespace Quellor.Game.Services.Platform;

/// <summary>Social sign-in, and whether its user may play and pay.</summary>
public sealed class TapTapHelper(ITapTapPlatform platform)
{
    /// <summary>The code with which the protection of minors lets a user play.</summary>
    public const int Accepted = 500;

    const string Category = "TapTapHelper";

    static readonly Lazy<TapTapHelper> Shared = new(() => new TapTapHelper(new LocalTapTap(PrefsFacade.Default)));

    string? _watched;

    public static TapTapHelper Instance => Shared.Value;

    /// <summary>True once the user who signed in may play.</summary>
    public bool CanStartGame { get; private set; }

    /// <summary>Who is signed in from an earlier run, or nobody.</summary>
    public async Task<TapTapLoginInfo?> CheckLogin()
    {
        var user = await platform.GetCurrentUserAsync();
        Log.Info(Category, user is null ? "当前未登录TapTap" : "已登录TapTap");
        if (user is not null) Watch(user.ObjectId);
        return user;
    }

    /// <summary>Nobody when the player cancels or the sign-in fails.</summary>
    public async Task<TapTapLoginInfo?> Login()
    {
        try
        {
            var user = await platform.LoginAsync();
            Log.Info(Category, user is null ? "登录取消" : "login success");
            if (user is not null) Watch(user.ObjectId);
            return user;
        }
        catch (Exception e)
        {
            Log.Warning(Category, e.Message);
            return null;
        }
    }

    public void Logout()
    {
        Forget();
        platform.LogoutAsync().Forget();
    }

    public void EnterGame() => platform.EnterGame();

    public void LeaveGame()
    {
        platform.LeaveGame();
        Forget();
    }

    /// <summary>Whether a minor may pay that much, in yuan.</summary>
    public async Task<bool> SubmitPayResult(int amount) =>
        await platform.SubmitPayResultAsync(amount * 100) && await platform.CheckPayLimitAsync(amount * 100);

    /// <summary>Each user is checked: the one before may have been older.</summary>
    void Watch(string objectId)
    {
        if (_watched == objectId) return;
        _watched = objectId;
        CanStartGame = false;
        platform.StartProtection(objectId, (code, message) => OnProtection(objectId, code, message));
    }

    void OnProtection(string objectId, int code, string message)
    {
        Log.Info(Category, $"InitAntiAddiction-> code: {code} error Message: {message}");
        if (code != Accepted || objectId != _watched) return;
        ConfigHelper.UserAge = platform.AgeRange;
        CanStartGame = true;
    }

    void Forget()
    {
        _watched = null;
        CanStartGame = false;
    }
}
