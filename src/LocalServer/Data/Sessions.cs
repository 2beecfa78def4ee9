/*
 * Signs players in and recognises them by random tokens, of which just the hashes stay in the
 * accounts' sessions. Open adds a session, Renew gives it a new pair, and Authenticate finds the
 * account behind an access token; the first two share Issue. Nothing here locks, so callers must
 * hold the lock on the store, as the handlers in RpcRoutes do. Renew saves by itself, while Open
 * leaves that to its caller.
 */
using System.Security.Cryptography;
using System.Text;
using Quellor.LocalServer.Hosting;

namespace Quellor.LocalServer.Data;

readonly record struct IssuedTokens(string Access, string Refresh, DateTimeOffset End);

/// <summary>Issues, renews and checks the tokens of signed-in players.</summary>
sealed class Sessions(ServerStore store, TimeProvider clock)
{
    static readonly TimeSpan AccessLife = TimeSpan.FromHours(1);
    static readonly TimeSpan PairLife = TimeSpan.FromDays(30);
    static readonly TimeSpan OldRefreshGrace = TimeSpan.FromMinutes(1);
    const int MostPerAccount = 8;

    const string Scheme = "Bearer ";

    /// <summary>Signs the account in. The caller saves.</summary>
    public IssuedTokens Open(Account account)
    {
        var now = clock.GetUtcNow();
        account.Sessions.RemoveAll(s => s.End <= now);
        // Sessions are appended and renewed in place, so the first is the earliest sign-in, even
        // if it was renewed lately.
        if (account.Sessions.Count >= MostPerAccount) account.Sessions.RemoveAt(0);

        var session = new Session { AccessHash = "", RefreshHash = "" };
        account.Sessions.Add(session);
        return Issue(session, now);
    }

    /// <summary>
    /// Renews a pair, also when its access token has expired. The refresh token before stays good for a moment,
    /// because the answer that carried its successor may have been lost.
    /// </summary>
    public IssuedTokens? Renew(string? refreshToken)
    {
        var now = clock.GetUtcNow();
        var hash = Hash(refreshToken ?? "");
        var session = store.Data.Accounts.SelectMany(a => a.Sessions).FirstOrDefault(s =>
            s.End > now && (s.RefreshHash == hash || (s.PreviousRefreshHash == hash && s.PreviousRefreshEnd > now)));
        if (session is null) return null;

        // The token just presented becomes the previous one. If the answer with R2 was lost and R1
        // comes again in time, R1 stays here and R3 replaces R2, which then no longer works.
        session.PreviousRefreshHash = hash;
        session.PreviousRefreshEnd = now + OldRefreshGrace;
        var tokens = Issue(session, now);
        // When this throws, the store has gone back to its last saved data, so the old pair still
        // counts and the new one is never handed out.
        store.Save();
        return tokens;
    }

    public Account Authenticate(string? authorization)
    {
        if (authorization?.StartsWith(Scheme, StringComparison.Ordinal) == true)
        {
            var now = clock.GetUtcNow();
            var hash = Hash(authorization[Scheme.Length..]);
            var account = store.Data.Accounts.Find(a => a.Sessions.Exists(s => s.AccessHash == hash && s.AccessEnd > now));
            if (account is not null) return account;
        }

        throw new RpcFailure(RpcStatus.Unauthenticated, "sign in first");
    }

    static IssuedTokens Issue(Session session, DateTimeOffset now)
    {
        var tokens = new IssuedTokens(NewToken(), NewToken(), now + PairLife);
        session.AccessHash = Hash(tokens.Access);
        session.RefreshHash = Hash(tokens.Refresh);
        session.AccessEnd = now + AccessLife;
        // Counted from now, so each renewal gives the session another 30 days.
        session.End = tokens.End;
        return tokens;
    }

    static string NewToken() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));

    static string Hash(string token) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(token)));
}
