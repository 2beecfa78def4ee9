using MessagePack;
using Quellor.LocalServer.Hosting;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

/// <summary>Reads out what whoever keeps this server has written into a file. "closed:" before it asks players to stay away.</summary>
sealed class NoticeService(string file)
{
    const string ClosedMark = "closed:";
    const int Open = 1, Closed = 2, MostLetters = 400;

    public void Map(RpcRoutes routes) => routes.Map<Nil, ResBase>("/IAccountService/GetNotify", _ => Read());

    ResBase Read()
    {
        var text = SpokenText.Clean(Load(), MostLetters);
        var isClosed = text.StartsWith(ClosedMark, StringComparison.OrdinalIgnoreCase);
        if (isClosed) text = text[ClosedMark.Length..].TrimStart();
        return new() { StrVal = text, IntVal = text.Length == 0 ? 0 : isClosed ? Closed : Open };
    }

    string Load()
    {
        try
        {
            return File.Exists(file) ? File.ReadAllText(file) : "";
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return ""; // it is being written just now
        }
    }
}
