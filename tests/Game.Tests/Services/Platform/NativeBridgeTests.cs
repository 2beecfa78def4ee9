/*
 * Tests the code that talks to native SDKs, with the test class as the native side. Call notes the
 * method and its arguments as text and then gives back _answer, so a test sets that field before
 * the call it is meant for. Objects built without a native side run through the same calls and
 * must do no harm.
 */
using Quellor.Game.Services.Platform;

namespace Quellor.Game.Tests.Services.Platform;

public sealed class NativeBridgeTests : INativeObject
{
    readonly List<string> _calls = [];
    object? _answer;

    object? INativeObject.Call(string method, params object[] arguments)
    {
        _calls.Add($"{method}({string.Join(',', arguments)})");
        // An exception in _answer is thrown instead of returned, which lets one field stand for
        // results and failures.
        return _answer is Exception error ? throw error : _answer;
    }

    [Fact]
    public void The_channel_is_called_by_its_own_names_and_without_it_nothing_happens()
    {
        var (channel, none) = (new SDKAndroidDouaiwanImpl(this), new SDKAndroidDouaiwanImpl());
        foreach (var sdk in new[] { channel, none })
        {
            sdk.Login();
            sdk.Pay(6, "p", "Pearl", "r", "Marlin", "s", "Harbour", "x");
            sdk.ShowRolWnd();
        }
        // Three entries for two objects show that the one without a native side called nothing.
        // The native names are part of the contract: ShowRolWnd has to arrive as showRodWin.
        Assert.Equal(["login(True)", "pay(6,p,Pearl,r,Marlin,s,Harbour,x)", "showRodWin()"], _calls);

        Assert.Equal((null, -1, false), (none.GetToken(), none.GetAdState(), none.GetPaySuccess()));
        _answer = 2;
        Assert.Equal(2, channel.GetAdState());
        _answer = "t";
        Assert.Equal("t", channel.GetToken());
    }

    /// <summary>
    /// The first field between the bars decides the code and the third is the message. The second
    /// is ignored, as is anything after the third, so "02||paid|more" gives Cancel and "paid".
    /// </summary>
    [Theory]
    [InlineData("00||paid", IpaynowRespCode.Success)]
    [InlineData("01|x|paid", IpaynowRespCode.Failed)]
    [InlineData("02||paid|more", IpaynowRespCode.Cancel)]
    [InlineData("03||paid", IpaynowRespCode.Unknown)]
    public void A_payment_is_open_until_its_result_comes(string result, IpaynowRespCode expected)
    {
        var payment = new IpaynowHelper(this);
        payment.OnPluginError("an earlier one");
        payment.Pay("request");
        // Pay has to wipe the earlier error, or an old result could be taken for that of the new
        // payment.
        Assert.Equal((IpaynowRespCode.None, ""), (payment.RespCode, payment.ErrorMsg));
        // Two fields are one too few. The exception comes before anything is stored, so the
        // payment stays open although 00 would mean success.
        Assert.Throws<FormatException>(() => payment.OnIpaynowTransResult("00|"));
        Assert.Equal(IpaynowRespCode.None, payment.RespCode);

        payment.OnIpaynowTransResult(result);
        Assert.Equal((expected, "paid"), (payment.RespCode, payment.ErrorMsg));
    }

    [Fact]
    public void A_payment_that_cannot_begin_is_no_open_one()
    {
        _answer = new IOException("gone");
        // The first fails because the native call throws, the second because there is no native
        // side. Both have to end in Error, as None would look like a payment still waiting for its
        // result.
        foreach (var payment in new[] { new IpaynowHelper(this), new IpaynowHelper() })
        {
            payment.Pay("request");
            Assert.Equal(IpaynowRespCode.Error, payment.RespCode);
        }
    }

    [Fact]
    public void A_message_that_cannot_be_read_disturbs_nobody()
    {
        Assert.Equal(new("BindAliPay", "1"), MessageReceiver.ReceiveMessage("""{"MsgType":"BindAliPay","Params":"1"}"""));
        Assert.Null(MessageReceiver.ReceiveMessage("{"));
    }
}
