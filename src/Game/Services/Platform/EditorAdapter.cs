/*
 * Signs players in without a platform: both logins store the guest state and the given id through
 * LoginHelper and succeed at once. Only IsLoggedIn and the settable name and picture live here;
 * the guest checks ask LoginHelper.
 */
using Quellor.Engine;
using SkiaSharp;

namespace Quellor.Game.Services.Platform;

/// <summary>Stands in where there is no platform: everybody gets in, as the guest they say they are.</summary>
public sealed class EditorAdapter : IGameAdapter
{
    public string PlayerId => "";
    public string PlayerName { get; set; } = "";
    public SKImage? PlayerImage { get; set; }
    public string PlayerImageUrl { get; set; } = "";
    public bool IsAuthenticated => LoginHelper.IsGuest();
    public bool IsLoggedIn { get; private set; }
    public bool IsPlatformAuth => true;
    public string PlatformTag => "n";
    public bool IsGuestUser => LoginHelper.IsGuest();

    public void Initialize()
    {
        Log.Verbose(nameof(EditorAdapter), "EditorAdapter Initialize");
        IsLoggedIn = false;
    }

    public Task<bool> LoginGuest(string id)
    {
        LoginHelper.SetLoginState(LoginState.Guest);
        LoginHelper.SetNewUID(id);
        return Task.FromResult(true);
    }

    /// <summary>
    /// Differs from LoginGuest only in setting IsLoggedIn; the stored state is Guest here too.
    /// </summary>
    public Task<bool> Login(string id)
    {
        IsLoggedIn = true;
        return LoginGuest(id);
    }

    /// <summary>
    /// Clears both halves of a login, the flag here and the id and state in LoginHelper.
    /// </summary>
    public void Logout()
    {
        IsLoggedIn = false;
        LoginHelper.DeleteUID();
        LoginHelper.SetLoginState(LoginState.None);
    }
}
