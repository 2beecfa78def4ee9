/*
 * Serves the web page on which a player pays for an order or declines it, and takes the answer at
 * the same address. AnswerAsync sets the headers, turns foreign forms away and writes out what
 * Show returns. Show finds the order, passes a posted answer to the book of orders and has Write
 * render the state that results. The order is read and changed under the store's lock; the
 * finished page is sent after the lock is released.
 */
using System.Net;
using System.Text;
using Microsoft.AspNetCore.Http;
using Quellor.LocalServer.Data;

namespace Quellor.LocalServer.Market;

/// <summary>
/// The payment page in the player's browser. No money moves here, and the page says so. Whoever knows the order's id may answer:
/// only the game and its browser do.
/// </summary>
sealed class PayPage(ServerStore store, Orders orders, GameTexts texts)
{
    public const string Path = "/pay";

    const string Style = """
        body{margin:0;min-height:100vh;display:grid;place-items:center;font:600 19px/1.5 system-ui,sans-serif;color:#4b3040;background:linear-gradient(#ffe3b0,#8fd6cc 55%,#2f7e82)}
        main{width:min(460px,86vw);padding:34px 38px;text-align:center;background:#fff6e4;border-radius:30px;box-shadow:0 10px 0 #e3c59d,0 26px 50px #25304f55}
        h1{margin:0;font-size:31px}.price{margin:14px 0 22px;font-size:46px;font-weight:800}
        .test{padding:13px 18px;border-radius:16px;background:#d6efe6;color:#23686c}
        form{display:flex;gap:16px;margin-top:26px}
        button{flex:1;padding:15px;border:0;border-radius:20px;font:800 20px system-ui,sans-serif;cursor:pointer;background:#f6e2c3;color:#4b3040;box-shadow:0 6px 0 #e3c59d}
        button.pay{background:#eb6a4e;color:#fffdf4;box-shadow:0 6px 0 #c24f37}
        button:active{transform:translateY(4px);box-shadow:none}
        """;

    public async Task AnswerAsync(HttpContext http)
    {
        var (request, response) = (http.Request, http.Response);
        response.Headers.CacheControl = "no-store";
        response.Headers.ContentSecurityPolicy = "default-src 'none'; style-src 'unsafe-inline'; form-action 'self'; frame-ancestors 'none'";
        // The address holds the order's id, so other sites don't get it. The browser still sends a
        // real Origin with the page's own form; under no-referrer it would send "null", and
        // IsFromHere would refuse the answer.
        response.Headers["Referrer-Policy"] = "same-origin";
        // The origin is checked first, because Show can already pay or cancel the order.
        if (!IsFromHere(request) || Show(request) is not { } page)
        {
            response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }

        response.ContentType = "text/html; charset=utf-8";
        await response.Body.WriteAsync(Encoding.UTF8.GetBytes(page), http.RequestAborted);
    }

    /// <summary>Not another site's form.</summary>
    static bool IsFromHere(HttpRequest request) => request.Headers.Origin.Count == 0 || request.Headers.Origin == $"http://{request.Host}";

    string? Show(HttpRequest request)
    {
        // The request's path has to begin with Path: "/pay/abc" is cut to "/abc" and then to
        // "abc".
        var id = request.Path.Value![Path.Length..].TrimStart('/');
        var isChinese = request.Query["lang"] == "zh";
        // Calls of the game work on the same book.
        lock (store)
        {
            if (orders.Find(id) is not var (account, order) || orders.ProductOf(order) is not { } product) return null;
            // A posted answer other than "pay" cancels. Posting again changes nothing, since
            // Answer only acts on a waiting order, and the page then shows the state already
            // reached.
            if (HttpMethods.IsPost(request.Method)) orders.Answer(account, order, pays: request.Query["answer"] == "pay");
            return Write(order, product, term => WebUtility.HtmlEncode(texts.Find(term, isChinese)), isChinese ? "zh" : "en");
        }
    }

    /// <summary>
    /// What say returns goes into the page as it is, so it must be encoded already. The {0} of a
    /// text survives the encoding and is filled with the price afterwards.
    /// </summary>
    static string Write(Order order, ProductRow product, Func<string, string> say, string language)
    {
        var price = $"¥{product.Price}";
        // Only a waiting order gets buttons. Delivered shares the last arm with Paid, so a page
        // loaded again later still says that it was paid.
        var below = order.State switch
        {
            OrderState.Waiting => $"""
                <p class="test">{say("DESC_PAY_TEST")}</p>
                <form method="post">
                <button formaction="?lang={language}&amp;answer=no">{say("NAME_MARKET_NOT_NOW")}</button>
                <button class="pay" formaction="?lang={language}&amp;answer=pay">{say("DESC_PAY").Replace("{0}", price)}</button>
                </form>
                """,
            OrderState.Cancelled => $"""<p class="test">{say("DESC_PAY_PAGE_CANCELLED")}</p>""",
            _ => $"""<p class="test">{say("DESC_PAY_PAGE_PAID")}</p>""",
        };
        return $"""
            <!doctype html><html lang="{language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Quellor</title>
            <style>{Style}</style><main><h1>{say(product.Name)}</h1><div class="price">{price}</div>{below}</main></html>
            """;
    }
}
