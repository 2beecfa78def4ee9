/*
 * Shows the products of one tank in a grid and hands them over when the player confirms. Open
 * passes the tank as a parameter, and OnPrepareAsync reads it back and lists the products without
 * taking them. The taking happens in Collect, which then closes the popup with an Ok result.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>The gear that the heart of a tank has made, before it is taken.</summary>
public sealed class AquariumEquipmentRewardCollectPopupController : BrinefoldPopupController
{
    const string TankParamKey = "tank";
    const float NoteHeight = 50;

    [Inject] readonly NewAquariumObtainMainObjectRewardUseCase _obtain = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CommonInPage;

    public static void Open(NewAquariumModel tank) =>
        NavigationHelper.PushPopup(Popup.AquariumEquipmentRewardCollectPopup, NavigationHelper.SpawnParam(TankParamKey, tank));

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        var tank = parameters.GetValue<NewAquariumModel>(TankParamKey) ?? throw new NavigationException("Which tank?");
        // The grid gives up 50 of the height and shifts by half of that, 25, so the strip at the
        // top stays free for the note. The sheet's ContentHeight adds the same 50 back.
        var items = new ItemGrid(NewAquariumObtainMainObjectRewardUseCase.ProductsOf(tank))
        {
            SizeDelta = new(0, -NoteHeight), AnchoredPosition = new(0, -NoteHeight / 2),
        };
        // Title and note have their own term for each tank, with the index padded to four digits:
        // tank 3 uses NAME_AQUARIUM_PRODUCTS_0003.
        AddChild(new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName($"NAME_AQUARIUM_PRODUCTS_{tank.Index:0000}"), Icon = MenuIcons.Gear, SheetWidth = Art.Ui.PopupArt.Medium,
            ContentHeight = items.WantedHeight + NoteHeight,
            Content =
            [
                new Label(LocalizeHelper.FromDescription($"DESC_AQUARIUM_PRODUCTS_{tank.Index:0000}"))
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(0, 36),
                    Size = 25, Weight = Weight.Semi, Color = Theme.InkSoft, Align = Alignment.MiddleCenter,
                },
                items,
            ],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_COLLECT"), Sound = Fx.EFFECT_AQUARIUM_COLLECT, Click = () => Collect(tank) }],
        });
        return base.OnPrepareAsync(parameters);
    }

    void Collect(NewAquariumModel tank)
    {
        // Checked before the products are taken, so nothing is handed over while the popup may not
        // close.
        if (!CanClose) return;
        _obtain.Execute(tank);
        // Set before the closing starts, so that the result is already Ok by then.
        SetResult(DialogResult.Ok);
        OnClickClose();
    }
}
