using Quellor.Game.App;

namespace Quellor.Game.Player;

public sealed class AccountPlayCountIncreaseUseCase(AccountRepository repository) : IUseCase
{
    /// <summary>True when the account plays for the first time.</summary>
    public bool Execute() => repository.PlayCount++ == 0;
}
