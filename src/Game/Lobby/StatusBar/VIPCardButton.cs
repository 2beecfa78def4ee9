/*
 * Shows a dot for a waiting present or, until the first opening, as an invitation. Changes in the
 * savings and achievement models refresh Active, _hadPresent and HasNotice together; a click
 * fetches the savings anew before the popup is pushed. _wasOpened lives only in this object, so a
 * new button invites again.
 */
using Quellor.Art.Market;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Ui.Controls;
using R3;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>The cards of honour. A dot tells that one of them has a present today, and that nobody has looked at them yet.</summary>
public sealed class VIPCardButton() : StatusButton(Goods.CaptainsCard, "NAME_CARDS")
{
    [Inject] readonly SavingPotAndVIPController _savings = null!;
    [Inject] readonly AchievementViewModel _achievementViewModel = null!;
    [Inject] readonly MailViewModel _mailViewModel = null!;
    [Inject] readonly IContentAccess _contents = null!;

    bool _hadPresent, _wasOpened;

    internal void Construct() => _savings.StateChangedAsObservable().Merge(_achievementViewModel.StateChangedAsObservable()).Prepend(default(bool)).Subscribe(_ =>
    {
        Active = _achievementViewModel.IsPastFirstSteps;
        // What was taken comes by mail.
        if (_hadPresent && !_savings.HasPresent) _mailViewModel.RequestMailDatas().Forget();
        // Stored only after the comparison above: the mail is asked for when true turns to false,
        // and storing earlier would hide that.
        _hadPresent = _savings.HasPresent;
        HasNotice = _hadPresent || !_wasOpened;
    }).RegisterTo(Life);

    protected override DotRank DotRank => _hadPresent ? DotRank.Present : DotRank.Invitation;

    protected override string Explain() => LocalizeHelper.FromDescription(_savings.HasPresent ? "DESC_CARD_WAITS" : "DESC_CARD_DAILY");

    protected override void Open() => OpenAsync().Forget();

    async Task OpenAsync()
    {
        await _savings.GetSavingPotAndVIPInfoAsync();
        _contents.PushAndRelease(Popup.VIPInfoPopup, null, ContentLayer.Popup);
        // Not reached if the request throws, so the invitation then stays.
        _wasOpened = true;
        HasNotice = _savings.HasPresent;
    }
}
