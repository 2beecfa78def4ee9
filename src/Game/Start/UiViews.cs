using Quellor.Art.Ui;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Views;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Start;

/// <summary>The popups that serve the whole game.</summary>
public static class UiViews
{
    public static void Register()
    {
        ViewTemplates.Add<AlertController>();
        ViewTemplates.Add<MessagePopupController>();
        ViewTemplates.Add<CommonInputPopupController>();
        ViewTemplates.Add<ConfirmPopupController>();
        ViewTemplates.Add<ResultPopupController>();
        ViewTemplates.Add<RewardPopupController>();
        ViewTemplates.Add<ContentOpenPopupController>();
        ViewTemplates.Add<GiftFilmPopupController>();
    }

    /// <summary>Paints what most screens stand on, so that the first of them opens as quickly as the others.</summary>
    public static void Prepare()
    {
        PageGround.Prepare();
        Scrim.Prepare();
        TitledPaper.Prepare(SidePanel.Area);
    }
}
