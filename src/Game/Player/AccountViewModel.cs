/*
 * Holds the account's name, level and experience for the running game. Initialize fills
 * AccountData from the authentication and account repositories; IncreaseExp turns gains into
 * levels, reports them, stores the result and then announces it. Rename changes only the name in
 * memory and announces that.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Messages;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Combat;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Server;
using Quellor.Game.Services.Analytics;
using R3;

namespace Quellor.Game.Player;

/// <summary>The player's account and its level.</summary>
public sealed class AccountViewModel : ViewModelBase, IAccountExperience
{
    const int LevelBoard = 2000, NoFish = -2;

    [Inject] readonly IAuthenticationRepository _authenticationRepository = null!;
    [Inject] readonly AccountRepository _accountRepository = null!;
    [Inject] readonly ITrackingManageable _behaviourTrackingManager = null!;
    [Inject(Optional = true)] readonly ILeagueReport? _league = null;

    public AccountData AccountData { get; } = new();
    public ReadOnlyReactiveProperty<int> Level => AccountData.LevelAsObservable();

    /// <summary>After each change of the name, the level or the experience.</summary>
    public Subject<AccountData> AccountInfoChangedMsg { get; } = new();

    /// <summary>
    /// Follows the current level, so its value changes in the middle of IncreaseExp's loop.
    /// </summary>
    public double RequireExp => FormulaHelper.GetAccountRequireExp(AccountData.Level);

    public override void Initialize()
    {
        (AccountData.AccountName, AccountData.AccountID) = (_authenticationRepository.Nickname, _authenticationRepository.VeskoId);
        (AccountData.Level, AccountData.Exp) = _accountRepository.ReadUseLevelInfo();
        TapDBHelper.TrackEvent(TapDBHelper.CreateLoginGameEvent(AccountData.AccountID, AccountData.AccountName, AccountData.Level));
    }

    public void Rename(string name)
    {
        AccountData.AccountName = name;
        AccountInfoChangedMsg.OnNext(AccountData);
    }

    public void IncreaseExp(double exp)
    {
        // Infinity must not get in: subtracting from it leaves infinity, and the loop below would
        // never end.
        if (!double.IsFinite(exp) || exp <= 0) return;
        var before = AccountData.Level;
        AccountData.Exp += exp;
        while (AccountData.Exp >= RequireExp)
        {
            // Subtract before raising the level, since RequireExp would otherwise already be the
            // next level's price. If two levels cost 100 and 150, a gain of 270 from zero leaves
            // 170 after the first and 20 after the second.
            AccountData.Exp -= RequireExp;
            AccountData.Level++;
            _behaviourTrackingManager.AddBehaviourValue(TrackingType.AccountLevelUp, CustomIdentifierType.None, 1);
            AnalyticsHelper.LevelUp(AccountData.Level);
            _league?.ReportAsync(AccountData.Level, NoFish, LevelBoard).Forget();
        }
        // Stored once per gain, after the loop, so that experience is kept even when no level was
        // reached.
        _accountRepository.UpdateUserLevelExp(AccountData.Level, AccountData.Exp);
        // However many levels at once, they are celebrated together.
        if (AccountData.Level > before) MessageBrokerHelper.Publish(new ToastImagePopupContentMsg(ToastImageType.LevelUp));
        AccountInfoChangedMsg.OnNext(AccountData);
    }
}
