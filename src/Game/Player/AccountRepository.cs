/*
 * Passes the account's counters, level and experience through to the loaded save bundle, keeping
 * no copy of its own.
 */
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Player;

public sealed class AccountRepository : IRepository
{
    /// <summary>
    /// Null until Initialize has run; the other members fail before that.
    /// </summary>
    AccountLevelBundle _account = null!;

    public int PlayCount { get => _account.playCount; set => _account.playCount = value; }
    public int NickNameChangeCount { get => _account.nickNameChangeCount; set => _account.nickNameChangeCount = value; }

    public void Initialize() => _account = Loaded.Bundle<AccountLevelBundle>();

    public (int Level, double Exp) ReadUseLevelInfo() => _account.LoadLevelInfo;

    public void UpdateUserLevelExp(int level, double exp) => _account.SaveLevelInfo(level, exp);
}
