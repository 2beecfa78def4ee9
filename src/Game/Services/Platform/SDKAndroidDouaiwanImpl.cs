/*
 * Passes requests by method name to the channel's activity; no callback here brings back how they
 * end. A caller starts a login, payment or ad and then polls the getters. Those go through Ask,
 * which puts a fallback in place of a missing answer.
 */
using Quellor.Engine;

namespace Quellor.Game.Services.Platform;

/// <summary>
/// A channel's login, payments and ads. How they end is asked for by the getters. Without the channel's activity nothing happens.
/// </summary>
public sealed class SDKAndroidDouaiwanImpl(INativeObject? activity = null)
{
    public void Login() => activity?.Call("login", true);

    public void Logout() => activity?.Call("logout");

    /// <summary>
    /// The arguments go over by position, with money boxed as a float, so their order and types
    /// must agree with the other side.
    /// </summary>
    public void Pay(float money, string productId, string productName, string roleId, string roleName, string serverId, string serverName, string extra) =>
        activity?.Call("pay", money, productId, productName, roleId, roleName, serverId, serverName, extra);

    public string? GetCuid() => Ask<string?>("getCuid", null);

    public string? GetToken() => Ask<string?>("getToken", null);

    public bool GetPaySuccess() => Ask("getPaySuccess", false);

    public bool GetPayFlowFinished() => Ask("getPayFlowFinished", false);

    public void ShowAd() => activity?.Call("showAd");

    public void Report(string gameId, string roleId, string roleName, string serverId, string serverName, string level, string power, int vipLevel, string extra) =>
        activity?.Call("report", gameId, roleId, roleName, serverId, serverName, level, power, vipLevel, extra);

    public void OpenDrawMoneyDialog()
    {
        Log.Debug("SDKManager", "SDKManager OpenDrawMoneyDialog");
        activity?.Call("openDrawMoneyDialog");
    }

    public int GetAdState() => Ask("getAdState", -1);

    public bool GetAdLoading() => Ask("getAdLoading", false);

    public bool GetSdkLogout() => Ask("getSdkLogout", false);

    public void BindAliPay() => activity?.Call("bindAliPay");

    public void ShowRolWnd()
    {
        Log.Debug("SDKManager", "ShowRolWnd");
        activity?.Call("showRodWin"); // its name on the other side
    }

    /// <summary>
    /// The type test converts nothing: a boxed long 1 from getAdState is no int, so -1 comes back,
    /// just as for null or without an activity.
    /// </summary>
    T Ask<T>(string method, T otherwise) => activity?.Call(method) is T answer ? answer : otherwise;
}
