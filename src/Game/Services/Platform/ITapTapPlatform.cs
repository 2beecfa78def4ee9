namespace Quellor.Game.Services.Platform;

/// <summary>The social login, and the protection of minors that comes with it.</summary>
public interface ITapTapPlatform
{
    /// <summary>Who is signed in, or nobody.</summary>
    Task<TapTapLoginInfo?> GetCurrentUserAsync();

    /// <summary>Nobody when the player has changed their mind.</summary>
    Task<TapTapLoginInfo?> LoginAsync();

    Task LogoutAsync();

    /// <summary>Starts to watch a user's playing time. Each result comes as a code; see <see cref="TapTapHelper.Accepted"/>.</summary>
    void StartProtection(string objectId, Action<int, string> callback);

    /// <summary>The lowest age of the watched user's age group.</summary>
    int AgeRange { get; }

    void EnterGame();

    void LeaveGame();

    /// <summary>Reports a payment, in hundredths of a yuan. False when the report failed.</summary>
    Task<bool> SubmitPayResultAsync(int fen);

    Task<bool> CheckPayLimitAsync(int fen);
}

public sealed record TapTapLoginInfo(string ObjectId, string Name);
