/*
 * Looks after jewels, stars and the licence. LookAfterStars draws jewels, fuses them from the
 * lowest grade up, sets the best free ones and feeds the unique ones in their slots. NextStar only
 * names a star to buy; the shopping pays for it. LookAfterLicence promotes as far as it can and
 * then redraws abilities within a share of the medals, locking the good ones.
 */
using Quellor.Game.Growth.Constellations;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Shop.Draws;

namespace Quellor.Simulation;

/// <summary>Jewels for every open star, fused while there are enough; and the licence.</summary>
public sealed partial class Player
{
    /// <summary>Such a part of the medals goes into redraws; the rest is for the next licence.</summary>
    const double RedrawShare = 0.3;

    /// <summary>Shining jewels get such a part of the sea energy.</summary>
    const double JewelShare = 0.3;

    /// <summary>
    /// Slots are compared with this by enum order, so grades that count as better must have higher
    /// values.
    /// </summary>
    const LicenceAbilityGradeType WorthKeeping = LicenceAbilityGradeType.S;

    ConstellationViewModel Sky => _game.Get<ConstellationViewModel>();

    void LookAfterStars()
    {
        if (!HasScreen(ContentType.Constellation)) return;
        var draws = _game.Get<GachaViewModel>();
        while (draws.ConstellationJewelryGacha(draws.GetGachaInfo(GachaType.ConstellationJewelry), 0, false).Count > 0) Note("draw jewels", grows: false);
        // Lower grades come first, so that what they yield can go into the next fusion. The list
        // is a copy, and Fuse asks by group and grade rather than for one jewel, so an entry that
        // has been used up meanwhile does no harm.
        foreach (var jewel in Sky.AllOfJewelryModel().Where(jewel => !jewel.IsUniqueJewelry()).OrderBy(jewel => jewel.TableData.Grade).ToArray())
            while (Fuse(jewel.TableData)) Note("fuse jewels", grows: false);
        FillStars();
        foreach (var jewel in Sky.GetUniqueJewelryModels().Where(jewel => jewel is { InSlot: true, IsMaxLevel: false }).ToArray()) Feed(jewel);
    }

    bool Fuse(ConstellationJewelry kind)
    {
        if (!Sky.CanRandomSynthetic(kind.GroupIndex, kind.Grade)) return false;
        // The kind of currency that this grade asks for decides between the two ways of fusing. A
        // null result counts as a failure and ends the caller's loop.
        var keepsCut = Sky.GetCurrencyVoForSynthetic(kind.Grade).Type == CurrencyType.SyntheticSaveTypeTicket;
        return (keepsCut ? Sky.SaveSyntheticJewelry(kind.GroupIndex, kind.Grade) : Sky.RandomSyntheticJewelry(kind.GroupIndex, kind.Grade)) is not null;
    }

    /// <summary>Empty stars first, then those with something poorer.</summary>
    void FillStars()
    {
        // Stars are visited in the order of boards and slots, and the best free jewel is looked up
        // again for each. An empty star counts as grade 0, and only a higher grade goes in: a star
        // with grade 3 takes a 4 but not another 3.
        foreach (var board in Sky.ConstellationDict.Values.Where(board => board.Unlocked))
            foreach (var star in board.SlotModels.Where(star => star.UnlockState))
                if (Sky.AllOfJewelryModel().Where(jewel => jewel.Replacable).MaxBy(jewel => jewel.TableData.Grade) is { } best
                    && best.TableData.Grade > (star.JewelryModelBase?.TableData.Grade ?? 0) && Sky.EquipConstellationJewelry(board, star, best)) Note("set jewel");
    }

    void Feed(ConstellationJewelryUniqueModel jewel)
    {
        var meal = new TemporaryInvestmentData(jewel.RemainExp, [CurrencyType.EnergyOfSea]);
        // The offer is rounded down to whole units: of 1005 sea energy, 30 percent is 301.5, so
        // 301 is offered. The amount is read again for each jewel, so a later one gets a share of
        // what is left.
        var (count, ratio) = ((int)(Amount(CurrencyType.EnergyOfSea) * JewelShare), _game.Get<ConstellationSetting>().GetRatio(CurrencyType.EnergyOfSea));
        meal.AddCount(CurrencyType.EnergyOfSea, meal.CountFor(count, ratio), ratio);
        // A jewel with full experience gets no meal but can still be raised below.
        if (!jewel.MaxExp) Sky.InvestigateExpJewelry(jewel, meal);
        if (ConstellationViewModel.CanEnhance(jewel) && Sky.EnhanceJewelry(jewel)) Note("raise jewel");
    }

    /// <summary>The next star to buy, while there is a jewel for it.</summary>
    (ConstellationModel Board, ConstellationSlotModel Star)? NextStar()
    {
        if (!HasScreen(ContentType.Constellation) || !Sky.AllOfJewelryModel().Any(jewel => jewel.Replacable)) return null;
        var closed = from board in Sky.ConstellationDict.Values
                     where board.Unlocked
                     from star in board.SlotModels
                     where !star.UnlockState
                     orderby star.TableData.OpenCurrencyAmount
                     select (board, star);
        // The query sorts closed stars by price, so the first is the cheapest. The cast to a
        // nullable pair makes FirstOrDefault give null when there is none, instead of a pair of
        // nulls that would pass as a star.
        return closed.Cast<(ConstellationModel, ConstellationSlotModel)?>().FirstOrDefault();
    }

    void LookAfterLicence()
    {
        var licence = _game.Get<LicenceViewModel>();
        // A tab of the growth panel, without a screen of its own.
        if (!_game.Get<ViewContentManager>().GetOpenState(ContentType.License) || licence.CurrentLicenceGrade == 0) return;
        while (licence.GetNextGradeState() == LicenceNextGradeState.Possible && _game.Get<LicencePromoteUseCase>().Execute(false)) Note("licence");
        var medals = Diary.Flows[CurrencyType.FishMedal];
        // Past redraws and the next one together must stay below 30 percent of the medals earned.
        // Of 1000 earned, 250 spent and a cost of 40 pass with 290, while a cost of 50 reaches 300
        // and stops. The key must match the label given to Diary.Do below.
        while (medals.Uses.GetValueOrDefault("redraws") + licence.GetResetCost().Amount < RedrawShare * medals.In && licence.GetGradeSlots().Exists(slot => slot is { Opened: true, Locked: false }))
        {
            var isDrawn = false;
            Diary.Do("redraws", () => isDrawn = _game.Get<LicenceResetUseCase>().Execute());
            if (!isDrawn) return;
            Note("redraw");
            // Good abilities are locked before the next redraw. Once no open slot is left
            // unlocked, the loop has nothing to draw for and ends.
            foreach (var slot in licence.GetGradeSlots().Where(slot => slot is { Opened: true, Locked: false, AbilityGrade: >= WorthKeeping })) licence.ChangeGradeSlotState(slot.LicenceGrade, true);
        }
    }
}
