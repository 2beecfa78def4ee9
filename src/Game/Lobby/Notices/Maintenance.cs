using System.Text.RegularExpressions;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Lobby.Notices;

/// <summary>A notice of the server's keepers. While it is active the status bar offers to read it.</summary>
public sealed partial class Maintenance
{
    const int Closed = 2, MostLetters = 400;

    public bool Active { get; set; }
    public string Desc { get; set; } = "";
    public bool CantPlay { get; set; }

    /// <summary>Asks the server. Without an answer all stays as it was.</summary>
    public async Task UpdateAsync(ServerClient server)
    {
        if (await server.GetNoticeAsync() is not { StatusCode: ServiceStatusCode.Ok } notice) return;
        // Somebody else may keep the server: no tags of theirs.
        Desc = SpokenText.Clean(notice.StrVal, MostLetters).Replace('<', '‹');
        (Active, CantPlay) = (Desc.Length > 0, Desc.Length > 0 && notice.IntVal >= Closed);
    }

    /// <param name="blocks">There is no way around it, and no way on where the notice forbids to play.</param>
    public Parameters ToParameters(bool blocks = false)
    {
        var isClosed = blocks && CantPlay;
        return NavigationHelper.SpawnParam(nameof(MaintenancePopupParameter), new MaintenancePopupParameter
        {
            TitleTerm = "NAME_CONTENT_0017", Explain = WebAddress().Replace(Desc, "<link=$0><#2F7E82>$0</color></link>"), ActiveBackKey = !blocks, VisibleCloseButton = false,
            OkButton = new() { Visible = !isClosed }, CancelButton = new() { Visible = isClosed, CaptionTerm = "NAME_SERVER_QUIT" },
        });
    }

    /// <summary>Without the stop of the sentence that it ends.</summary>
    [GeneratedRegex("https?://[!-;=?-~]*[/0-9A-Za-z]")]
    private static partial Regex WebAddress();
}
