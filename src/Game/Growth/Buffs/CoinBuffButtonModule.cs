using Quellor.Engine.Injection;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using R3;

namespace Quellor.Game.Growth.Buffs;

/// <summary>A short cut to the coin buffs for screens where one of them helps.</summary>
public sealed class CoinBuffButtonModule : PaperButton
{
    [Inject] readonly BuffViewModel _buffViewModel = null!;
    [Inject] readonly IContentAccess _contents = null!;

    IDisposable? _subscription;

    public CoinBuffButtonModule() => Clicked += () => NavigationHelper.PushPopup(Popup.BuffPopup);

    /// <summary>The one that it shows.</summary>
    public int BuffIndex { get; init; }

    protected override void OnStart()
    {
        var buff = _buffViewModel.GetCoinBuffData(BuffIndex);
        (Icon, Text) = (buff.GetSprite, buff.GetName);
        _subscription = _contents.OnChangeOpenStateObservable(ContentType.CoinBuff).Subscribe(open => Active = open);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _subscription?.Dispose();
    }
}
