using Quellor.Engine;

namespace Quellor.Game.Services.Platform;

public enum IpaynowRespCode { None, Success, Failed, Cancel, Error, Unknown }

/// <summary>Payments through a plugin of the device. Whoever has started one looks at <see cref="RespCode"/> until it tells the end.</summary>
public sealed class IpaynowHelper(INativeObject? plugin = null, INativeObject? activity = null)
{
    static readonly Lazy<IpaynowHelper> Shared = new(() => new IpaynowHelper());

    public static IpaynowHelper Instance => Shared.Value;

    public IpaynowRespCode RespCode { get; private set; }
    public string ErrorMsg { get; private set; } = "";

    public void Init() => TryCall("Init", activity is null ? [] : [activity]);

    /// <param name="requestMsg">Prepared and signed elsewhere.</param>
    public void Pay(string requestMsg)
    {
        (RespCode, ErrorMsg) = (IpaynowRespCode.None, "");
        // Nobody would ever answer.
        if (TryCall("Pay", requestMsg) is { } failure) OnPluginError(failure);
    }

    public void ShowProgress() => TryCall("ShowProgress");

    public void ReleasePaynowPlugin() => TryCall("ReleasePaynowPlugin");

    public void OnPluginError(string args) => (RespCode, ErrorMsg) = (IpaynowRespCode.Error, args);

    public void OnWxPayRequest(string args) => ShowProgress();

    /// <param name="args">Code, something unused, and a message, between strokes.</param>
    public void OnIpaynowTransResult(string args)
    {
        if (args.Split('|') is not [var code, _, var message, ..]) throw new FormatException($"No result of a payment: {args}");
        ErrorMsg = message;
        RespCode = code switch
        {
            "00" => IpaynowRespCode.Success,
            "01" => IpaynowRespCode.Failed,
            "02" => IpaynowRespCode.Cancel,
            _ => IpaynowRespCode.Unknown,
        };
    }

    /// <returns>Why it failed; null when it didn't.</returns>
    string? TryCall(string method, params object[] arguments)
    {
        try
        {
            if (plugin is null) throw new PlatformNotSupportedException("There is no such plugin here");
            plugin.Call(method, arguments);
            return null;
        }
        catch (Exception error)
        {
            Log.Error(nameof(IpaynowHelper), $"call sdk get exception methodName:{method} message: {error.Message}");
            return error.Message;
        }
    }
}
