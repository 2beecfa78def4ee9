/*
 * Reports how something ended, with a title, a sentence and the items it brought. Open packs the
 * three into one Result and pushes the popup; With makes the same parameters without pushing.
 * OnPrepareAsync unpacks them and builds the sheet around an ItemGrid, whose wanted height decides
 * the sheet's. The items are only shown here, not added to what the player holds.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Player.Views;

/// <summary>How something went that the player didn't have to watch, and what it has brought. The harbour's gull reports.</summary>
public sealed class ResultPopupController : PopupController
{
    const string ResultParamKey = "result";
    const float HeadHeight = 132, GullUnit = 42;

    readonly record struct Result(string Title, string Explain, ItemBase[] Items);

    public static void Open(string title, string explain, params ItemBase[] items) => NavigationHelper.PushPopup(Popup.ResultPopup, With(title, explain, items));

    public static Parameters With(string title, string explain, params ItemBase[] items) => NavigationHelper.SpawnParam(ResultParamKey, new Result(title, explain, items));

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        var result = parameters.GetValue<Result>(ResultParamKey);
        // The grid loses 132 of height and moves down by 66, half of it, so that it fills exactly
        // what the head leaves free.
        var items = new ItemGrid(result.Items) { SizeDelta = new(0, -HeadHeight), AnchoredPosition = new(0, -HeadHeight / 2) };
        AddChild(new PopupSheet(this)
        {
            Title = result.Title, Icon = SystemIcons.News, SheetWidth = PopupArt.Medium, ContentHeight = HeadHeight + items.WantedHeight, HasCloseButton = false,
            Content =
            [
                new Label(result.Explain)
                {
                    // Narrower by 232 and moved left by 100, the text keeps 16 free on the left
                    // and 216 on the right, where the gull sits.
                    Anchor = Anchor.TopStrip, AnchoredPosition = new(-100, 0), SizeDelta = new(-232, HeadHeight - 20),
                    Size = 28, Wraps = true,
                },
                items,
                new PerchedGull { Anchor = Anchor.TopRight, AnchoredPosition = new(-128, 4 - HeadHeight), Unit = GullUnit },
            ],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_TAKE"), Click = OnClickClose }],
        });
        AudioHelper.Play(Fx.EFFECT_REWARD_GET);
        return base.OnPrepareAsync(parameters);
    }
}
