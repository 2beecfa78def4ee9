using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Wire;

namespace Quellor.Game.Lobby.Mail;

/// <summary>The mails whose rewards can be taken, as the server listed them last.</summary>
public sealed class MailViewModel : ViewModelBase
{
    [Inject] readonly Container _diContainer = null!;
    [Inject] readonly ViewContentManager _viewContentManager = null!;

    Dictionary<string, MailDto> _mails = [];

    public int Count => _mails.Count;

    /// <summary>When the server can't be asked, the mails stay as they are.</summary>
    public async Task RequestMailDatas()
    {
        if (await _diContainer.Resolve<MailGetUserCase>().Execute() is not { } mails) return;
        _mails = mails.ToDictionary(mail => mail.Id ?? "");
        _viewContentManager.SetNotificationState(ContentType.Mail, Count > 0);
    }
}
