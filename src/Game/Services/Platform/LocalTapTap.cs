using Quellor.Engine;

namespace Quellor.Game.Services.Platform;

/// <summary>
/// One login a device, kept in the preferences: with it, accounts can be linked and found again as with the real one.
/// Its user is an adult.
/// </summary>
public sealed class LocalTapTap(PrefsFacade preferences) : ITapTapPlatform
{
    const string IdKey = "LocalTapTapId";
    const string SignedInKey = "LocalTapTapSignedIn";
    const int Adult = 18;

    public int AgeRange => Adult;

    public Task<TapTapLoginInfo?> GetCurrentUserAsync() =>
        Task.FromResult(preferences.GetInt(SignedInKey) != 0 ? User : null);

    public Task<TapTapLoginInfo?> LoginAsync()
    {
        if (!preferences.HasKey(IdKey)) preferences.SetString(IdKey, Guid.NewGuid().ToString("N"));
        SetSignedIn(true);
        return Task.FromResult<TapTapLoginInfo?>(User);
    }

    public Task LogoutAsync()
    {
        SetSignedIn(false);
        return Task.CompletedTask;
    }

    public void StartProtection(string objectId, Action<int, string> callback) => callback(TapTapHelper.Accepted, "");

    public void EnterGame()
    {
    }

    public void LeaveGame()
    {
    }

    public Task<bool> SubmitPayResultAsync(int fen) => Task.FromResult(true);

    public Task<bool> CheckPayLimitAsync(int fen) => Task.FromResult(true);

    TapTapLoginInfo User => new(preferences.GetString(IdKey), Environment.UserName);

    void SetSignedIn(bool isSignedIn)
    {
        preferences.SetInt(SignedInKey, isSignedIn ? 1 : 0);
        preferences.Save();
    }
}
