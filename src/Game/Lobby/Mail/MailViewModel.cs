using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Wire;

namespace Quellor.Game.Lobby.Mail;

/// <summary>The letters that can be opened, as the server listed them last.</summary>
public sealed class MailViewModel : ViewModelBase, IRefreshable
{
    [Inject] readonly Container _diContainer = null!;
    [Inject] readonly ViewContentManager _viewContentManager = null!;

    Dictionary<string, MailModel> _mailModelByMailType = [];
    int _requests;

    public int Count => _mailModelByMailType.Count;

    /// <summary>Rewards were received since the screen was last closed.</summary>
    public bool IsDirty { get; set; }

    /// <summary>The server couldn't be asked last time: the letters are those from before.</summary>
    public bool IsStale { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        IsDirty = false;
    }

    /// <summary>When the server can't be asked, the letters stay as they are. Of several answers the last question's holds.</summary>
    /// <param name="isAwaited">By the player: nothing can be touched until the answer is there.</param>
    public async Task RequestMailDatas(bool isAwaited = false)
    {
        var request = ++_requests;
        var mails = await _diContainer.Resolve<MailGetUserCase>().Execute(isAwaited);
        if (request != _requests) return;
        IsStale = mails is null;
        if (mails is null) return;
        // An answer may be older than what was received meanwhile.
        var opener = _diContainer.Resolve<LetterOpener>();
        _mailModelByMailType = mails.Where(mail => mail.Id is { } id && !opener.HasOpened(id))
            .DistinctBy(mail => mail.Id).ToDictionary(mail => mail.Id!, ConvertMailModel);
        CheckNoticeState();
        opener.PutAwayAsync().Forget();
    }

    /// <summary>With the day the boards of the league close, and their prizes come by letter.</summary>
    public void Refresh(RefreshDurationType durationType)
    {
        // Before the first look somebody else will look anyway.
        if (durationType == RefreshDurationType.Daily && _requests > 0) LookAgainAsync().Forget();
    }

    public List<MailModel> GetMailDatas(MailGroup mailGroup) => [.. _mailModelByMailType.Values.Where(mail => mail.MailGroup == mailGroup)];

    /// <returns>What the letter brought; nothing on failure.</returns>
    public async Task<ItemBase[]> ReceiveMail(MailModel mailModel)
    {
        var useCase = _diContainer.Resolve<MailTakeItemUseCase>();
        var (success, items) = await useCase.Execute(mailModel.MailId);
        var hasSunk = useCase.Refusal is ServiceStatusCode.NotFound or ServiceStatusCode.PeriodHasExpired;
        if (hasSunk) NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_MAIL_GONE"));
        if (success || hasSunk) Remove([mailModel]);
        return items;
    }

    /// <returns>What the group's letters brought; nothing on failure.</returns>
    public async Task<ItemBase[]> ReceiveAllMailAsync(MailGroup mailGroup)
    {
        var held = GetMailDatas(mailGroup);
        var (success, items) = await _diContainer.Resolve<MailTakeAllItemsUseCase>().Execute(mailGroup, [.. held.Select(mail => mail.MailId)]);
        if (success) Remove(held);
        return items;
    }

    /// <summary>Also for a box that is open.</summary>
    async Task LookAgainAsync()
    {
        await RequestMailDatas();
        StateHasChanged(true);
    }

    static MailModel ConvertMailModel(MailDto mail) =>
        new(mail.Id!, (MailGroup)mail.Group, LetterText.Of(mail.Subject), LetterText.Of(mail.Content), mail.RewardItems ?? [], mail.ExpiryTime?.UtcDateTime);

    void Remove(List<MailModel> mails)
    {
        foreach (var mail in mails) _mailModelByMailType.Remove(mail.MailId);
        CheckNoticeState();
        StateHasChanged(true);
    }

    void CheckNoticeState() => _viewContentManager.SetNotificationState(ContentType.Mail, Count > 0);
}
