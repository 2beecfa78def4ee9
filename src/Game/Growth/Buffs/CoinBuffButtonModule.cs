using Quellor.Engine.Injection;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Growth.Buffs;

/// <summary>A short cut to the coin buffs for screens where one of them helps.</summary>
public sealed class CoinBuffButtonModule : PaperButton
{
    [Inject] readonly BuffViewModel _buffViewModel = null!;

    public CoinBuffButtonModule()
    {
        Clicked += () => NavigationHelper.PushPopup(Popup.BuffPopup);
        Add(new ContentAccessibleChecker(ContentType.CoinBuff, disableAtAccessible: false));
    }

    /// <summary>The one that it shows.</summary>
    public int BuffIndex { get; init; }

    protected override void OnStart()
    {
        var buff = _buffViewModel.GetCoinBuffData(BuffIndex);
        (Icon, Text) = (buff.GetSprite, buff.GetName);
    }
}
