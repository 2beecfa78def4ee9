using System.Globalization;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account.SignIn;

/// <summary>Registers the player's real name. The number goes to the server and nowhere else: it is neither kept nor logged.</summary>
/// <param name="service">A client whose calls carry no token: nobody is signed in yet.</param>
public sealed class CertifyUseCase(IAccountService service, IServerNotices notices) : ServerServiceUseCaseBase(notices)
{
    public const int NumberLength = 18;

    const int BirthPlace = 6, BirthLength = 8;

    public async Task<bool> Execute(string veskoId, string name, string number)
    {
        if (AgeOf(number) is not { } age) return false;
        var answer = await AskAsync(() => service.ShiMingAsync(new ReqShiMing { VeskoId = veskoId, Name = name, IdNum = number }));
        if (answer is not { StatusCode: ServiceStatusCode.Ok }) return false;
        ConfigHelper.UserAge = age;
        ConfigHelper.Save();
        return true;
    }

    /// <summary>The number holds the date of birth.</summary>
    static int? AgeOf(string number)
    {
        if (number.Length != NumberLength
            || !DateTime.TryParseExact(number.AsSpan(BirthPlace, BirthLength), "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var birth)) return null;
        var today = TimeHelper.Now.Date;
        var age = today.Year - birth.Year - (today < birth.AddYears(today.Year - birth.Year) ? 1 : 0);
        return age >= 0 ? age : null;
    }
}
