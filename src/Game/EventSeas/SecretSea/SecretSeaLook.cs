using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using SkiaSharp;

namespace Quellor.Game.EventSeas.SecretSea;

/// <summary>What the screens of a secret sea are painted with, and their names.</summary>
/// <param name="Ground">Of its ticket.</param>
/// <param name="Term">In the names of its texts.</param>
public sealed record SecretSeaLook(Icon Sign, SKColor Ground, string Term, Page TripPage, Popup ResultPopup)
{
    /// <summary>Of what it brings, on a reward tray.</summary>
    public static readonly string[] Grounds = ["RR", "U", "A", "S"];

    static readonly SecretSeaLook
        Golden = new(SeaSigns.GoldenFishery, Tint.Hex("#F2A848"), "FISHERY", Page.SecretSeaGoldenFisheryPage, Popup.SecretSeaGoldenFisheryResultPopup),
        Contest = new(SeaSigns.Contest, Tint.Hex("#4FAF9C"), "CONTEST", Page.SecretSeaFishingContestPage, Popup.SecretSeaFishingContestResultPopup),
        Ruler = new(SeaSigns.Conqueror, Tint.Hex("#D8584E"), "RULER", Page.SecretSeaConquerorOfSeaPage, Popup.SecretSeaConquerorOfSeaResultPopup),
        Monsters = new(SeaSigns.Monsters, Tint.Hex("#7E5FA8"), "MONSTERS", Page.SecretSeaMonstersOfSeaPage, Popup.SecretSeaMonstersOfSeaResultPopup);

    public string TabName => LocalizeHelper.FromName("NAME_EVENT_SEA_" + Term);

    public static SecretSeaLook Of(SecretSeaViewModelBase sea) => sea.Mode switch
    {
        GameMode.GoldenFishery => Golden,
        GameMode.FishingContest => Contest,
        GameMode.ConquerorOfSea => Ruler,
        _ => Monsters,
    };
}
