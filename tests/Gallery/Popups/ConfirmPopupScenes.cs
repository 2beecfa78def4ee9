/*
 * Shows the confirm popup once for each of several confirm types, and the popup that announces
 * newly opened contents. ConfirmPopupScene wraps a type and its parameter for the controller, and
 * PopupScene.Build asks for them when it pushes the popup. Scenes whose parameter comes from the
 * game's tables override Param instead of passing a value to the constructor. Those that need
 * further views register them before calling the base Build.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Growth;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Inventory;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Shop;

namespace Quellor.Gallery.Popups;

/// <summary>
/// The param argument is evaluated while the scene is constructed, before Build has loaded the
/// tables, so it may hold only what needs no table.
/// </summary>
public abstract class ConfirmPopupScene(ConfirmType type, object? param = null) : PopupScene
{
    /// <summary>Asked for once the tables are there.</summary>
    protected virtual object? Param => param;

    /// <summary>
    /// Sealed together with Parameters, so a derived scene can vary the type and Param but not the
    /// popup or the key it reads.
    /// </summary>
    protected sealed override ViewController View() => new ConfirmPopupController();
    protected sealed override Parameters Parameters() => new() { [ConfirmPopupController.ConfirmPopupParamKey] = new ConfirmPopupParameter(type, Param) };
}

public sealed class ConfirmNoticeScene() : ConfirmPopupScene(ConfirmType.Notice, new NoticeParameter("Leave these waters?", "The fight isn't over.", true));

/// <summary>
/// Six equal lines joined by line breaks, to make the text long.
/// </summary>
public sealed class ConfirmLargeNoticeScene() : ConfirmPopupScene(ConfirmType.LargeNotice,
    new LargeNoticeParameter("A letter from the harbour master, who writes at length", string.Join("\n", Enumerable.Repeat("The lamp of the outer light is mended. Ships may pass by night again.", 6))));

public sealed class ConfirmLargeNoticeChineseScene() : ConfirmPopupScene(ConfirmType.LargeNotice,
    new LargeNoticeParameter("港务长来信", string.Join("\n", Enumerable.Repeat("外港灯塔已修复，船只可再次夜间通行。", 6)), CenterAlignment: true))
{
    protected override string Language => "zh";
}

public sealed class ConfirmOneItemScene() : ConfirmPopupScene(ConfirmType.ReceiveItem, new ItemBase((int)CurrencyType.Pearl, 3));

public sealed class ConfirmFewItemsScene() : ConfirmPopupScene(ConfirmType.ReceiveItems, new ReceiveItemsParameter(new ItemBase((int)CurrencyType.VeskoCoin, 1200)));

/// <summary>
/// 28 items with consecutive ids from VeskoCoin on. The amounts are powers of nine that start again
/// after twelve: item 0 has 9, item 11 has 9^12 = 282,429,536,481, and item 12 has 9 again. This
/// puts short and very long numbers side by side.
/// </summary>
public sealed class ConfirmManyItemsScene() : ConfirmPopupScene(ConfirmType.ReceiveItems,
    new ReceiveItemsParameter([.. Enumerable.Range(0, 28).Select(i => new ItemBase((int)CurrencyType.VeskoCoin + i, Math.Pow(9, i % 12 + 1)))]));

public sealed class ConfirmUpdateScene() : ConfirmPopupScene(ConfirmType.GameUpdate, "https://example.org");

public sealed class ConfirmEvaluateScene() : ConfirmPopupScene(ConfirmType.ToEvaluate)
{
    protected override string Language => "zh";
}

public class ConfirmSellScene() : ConfirmPopupScene(ConfirmType.SellItem)
{
    /// <summary>
    /// Needs loaded tables with at least one artifact, since First throws on an empty one. Each
    /// read builds a new model.
    /// </summary>
    protected override object Param => new SellableItemModel(new InventoryItemModel(new ArtifactModel(Artifact.Manager.First(), 3, 40)), 12);

    public override void Build(UiObject root, GameLoop loop)
    {
        // Before the base Build, because that pushes the popup at once and its views must be
        // registered by then.
        GrowthViews.Register();
        base.Build(root, loop);
    }
}

public sealed class ConfirmSellChineseScene : ConfirmSellScene
{
    protected override string Language => "zh";
}

public class ConfirmLicenceScene() : ConfirmPopupScene(ConfirmType.LicenceInfo)
{
    public override void Build(UiObject root, GameLoop loop)
    {
        // Registered first for the same reason as in ConfirmSellScene: the base Build already
        // pushes the popup.
        GrowthViews.Register();
        base.Build(root, loop);
    }
}

public sealed class ConfirmLicenceChineseScene : ConfirmLicenceScene
{
    protected override string Language => "zh";
}

public class ConfirmPackageScene(ConfirmType type, int product) : ConfirmPopupScene(type)
{
    /// <summary>
    /// Gives the scene a constructor without arguments, with an ordinary package as its product;
    /// ConfirmHardPackageScene passes its own type and product instead.
    /// </summary>
    public ConfirmPackageScene() : this(ConfirmType.NoticeInAppPackage, 10001) { }

    /// <summary>
    /// Looked up on each read and not in the constructor, so the shop table is loaded by the time
    /// Parameters asks for it.
    /// </summary>
    protected override object Param => Game.MasterData.Shop.Manager.GetItemByGlobalIndex(product);

    public override void Build(UiObject root, GameLoop loop)
    {
        // The shop's views must be known before the base Build pushes the popup.
        ShopViews.Register();
        base.Build(root, loop);
    }
}

public sealed class ConfirmHardPackageScene() : ConfirmPackageScene(ConfirmType.NoticeInAppHardMapPackage, 10801)
{
    protected override string Language => "zh";
}

public sealed class ContentOpenScene : PopupScene
{
    protected override ViewController View() => new ContentOpenPopupController();
    /// <summary>
    /// The controller takes an array under this key, even for few contents; the scenes below pass
    /// three entries each.
    /// </summary>
    protected override Parameters Parameters() => new() { [ContentOpenPopupController.ContentsParamKey] = new[] { ContentType.License, ContentType.Achievement } };
}

public sealed class ContentOpenManyScene : PopupScene
{
    protected override string Language => "zh";
    protected override ViewController View() => new ContentOpenPopupController();
    protected override Parameters Parameters() => new() { [ContentOpenPopupController.ContentsParamKey] = new[] { ContentType.ProskillUpgrade, ContentType.NewAquarium, ContentType.Constellation } };
}

/// <summary>The harbour opens.</summary>
public sealed class ContentOpenHarbourScene : PopupScene
{
    protected override ViewController View() => new ContentOpenPopupController();
    protected override Parameters Parameters() => new()
    {
        [ContentOpenPopupController.ContentsParamKey] = new[] { ContentType.SecretSea, ContentType.Aquarium, ContentType.Artifact },
    };
}
