/*
 * Parses a JSON message from the device into a type and its parameters, and leaves acting on it to
 * the caller.
 */
using System.Text.Json;
using Quellor.Engine;

namespace Quellor.Game.Services.Platform;

/// <summary>What the device around the game tells by itself.</summary>
public static class MessageReceiver
{
    public sealed record AndroidMessage(string? MsgType, string? Params);

    /// <returns>Nothing when it can't be read.</returns>
    public static AndroidMessage? ReceiveMessage(string param)
    {
        Log.Debug(nameof(MessageReceiver), $"MessageReceiver ReceiveMessage {param}");
        try
        {
            // Property names must match in case, so "msgType" leaves MsgType null; the JSON
            // literal null gives a null message without an exception.
            var message = JsonSerializer.Deserialize<AndroidMessage>(param);
            if (message?.MsgType == "BindAliPay") Log.Debug(nameof(MessageReceiver), "同步绑定信息");
            return message;
        }
        catch (JsonException error)
        {
            Log.Error(nameof(MessageReceiver), error.Message);
            return null;
        }
    }
}
