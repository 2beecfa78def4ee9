/*
 * Shows a status button while there is a maintenance notice and marks it with a dot until its text
 * has been opened. Construct takes the present text as read, then asks the server again each
 * minute; Open marks the newest text as read before it pushes the popup. Both end in Refresh,
 * which alone sets visibility and dot.
 */
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Notices;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using R3;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>There while the server's keepers have something to say; its dot until that was read.</summary>
public sealed class MaintenanceButton() : StatusButton(SystemIcons.Info, "NAME_CONTENT_0017")
{
    static readonly TimeSpan Interval = TimeSpan.FromMinutes(1);

    [Inject(Optional = true)] readonly Maintenance? _maintenance = null;
    [Inject(Optional = true)] readonly ServerClient? _server = null;

    string _read = "";

    internal void Construct()
    {
        if (_maintenance is not { } maintenance) return;
        _read = maintenance.Desc; // who is here has seen it at the start
        Refresh(maintenance);
        if (_server is { } server) Observable.Interval(Interval).Subscribe(_ => LookAsync(maintenance, server).Forget()).RegisterTo(Life);
    }

    protected override string Explain() => LocalizeHelper.FromDescription("DESC_MAINTENANCE_TIP");

    protected override void Open()
    {
        if (_maintenance is not { } maintenance) return;
        _read = maintenance.Desc;
        Refresh(maintenance);
        NavigationHelper.PushPopup(Popup.MaintenancePopup, maintenance.ToParameters());
    }

    async Task LookAsync(Maintenance maintenance, ServerClient server)
    {
        await maintenance.UpdateAsync(server);
        // The button may have been destroyed while the server was answering.
        if (IsAlive) Refresh(maintenance);
    }

    void Refresh(Maintenance maintenance)
    {
        Active = maintenance.Active;
        // Compares the text itself, so a changed notice brings the dot back even after an earlier
        // one was read.
        HasNotice = maintenance.Desc != _read;
    }
}
