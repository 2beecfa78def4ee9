/*
 * Lets the open tanks work, both while the game runs and for the time it was away.
 * CheckOfflineSeconds makes up for the absence and starts the repeating round; PassTime skips
 * ahead by moving dates back. Products follow each tank's NextProduct, which is also saved,
 * whereas gifts come in rounds common to all tanks. Results go into the save through the
 * repository, and ShowNotice then sets the mark and the reminder by what lies there.
 */
using Quellor.Engine;
using Quellor.Game.App.Clocks;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;
using Quellor.Game.Services.Reminders;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>What the hearts of the tanks produce, and what their fish find.</summary>
public sealed partial class NewAquariumViewModel
{
    const string AlarmKey = "NewAquariumFishReward";
    /// <summary>Of absence: a day.</summary>
    const int MostRounds = 48;

    /// <summary>
    /// Null until CheckOfflineSeconds has run, which keeps a second call from giving the gifts of
    /// the absence again.
    /// </summary>
    TimeCheckForRepeatModel? _rounds;

    public override void CheckOfflineSeconds(double seconds)
    {
        if (_rounds is not null) return;
        // A clock that was set back can give a negative absence, which counts as none.
        seconds = Math.Max(0, seconds);
        double round = _setting.MakeForFishRewardDurationSeconds;
        LookForGifts(seconds);
        _rounds = new TimeCheckForRepeatModel(round, MakeProducts, () =>
        {
            LookForGifts();
            StateHasChanged(false);
        });
        // The rest counts towards the running round: with rounds of 600 seconds, 1500 give two
        // rounds at once and 300 here.
        _rounds.SetElapsedSeconds(seconds % round);
        _timeManager.RegistAlarmForRepeatly(AlarmKey, _rounds);
        _rounds.Start();
        // Before the notice, which has to see the piles as they are after the absence.
        MakeProducts();
        ShowNotice();
    }

    public override void PassTime(double seconds)
    {
        // Bringing the due dates nearer has the same effect as waiting, and MakeProducts below
        // catches up on them.
        foreach (var tank in Aquariums)
            if (tank.IsOpen) SetNextProduct(tank, tank.NextProduct.AddSeconds(-seconds));
        LookForGifts(seconds);
        MakeProducts();
        HasChanged();
    }

    /// <summary>Runs in every frame.</summary>
    void MakeProducts()
    {
        var now = TimeHelper.UtcNow;
        var hasMade = false;
        // The |= doesn't stop at the first success, so each open tank gets its turn, and the
        // change is told once for all.
        for (var i = 0; i < Aquariums.Count; i++)
            if (Aquariums[i].IsOpen) hasMade |= MakeProducts(Aquariums[i], now);
        if (hasMade) HasChanged();
    }

    /// <summary>
    /// Catches up cycle by cycle from the old due date, so no time is lost: due 1500 seconds ago
    /// with a cycle of 600, a heart with enough room makes three products and the next is due in
    /// 300 seconds.
    /// </summary>
    bool MakeProducts(NewAquariumModel tank, DateTime now)
    {
        var isDue = tank.NextProduct <= now;
        // One second of leeway. If a better ornament shortens the cycle from 600 to 500 with 550
        // left, the date is drawn in to 500.
        if (!isDue && (tank.NextProduct - now).TotalSeconds <= tank.Cycle + 1) return false;
        if (isDue && tank.IsPileFull) return false;
        // Further off than it can be: never set, or set while the clock was wrong.
        var next = isDue ? tank.NextProduct : now.AddSeconds(tank.Cycle);
        while (next <= now && !tank.IsPileFull) next = Make(tank) ? next.AddSeconds(tank.Cycle) : now.AddSeconds(tank.Cycle);
        SetNextProduct(tank, next);
        // A date that was merely set anew made nothing, so it reports no change.
        return isDue;
    }

    bool Make(NewAquariumModel tank)
    {
        // Cut to the room that is left: with a limit of 100 and 90 lying there, an amount of 40
        // becomes 10.
        var amount = Math.Min(tank.Amount, tank.Limit - tank.Pile);
        if (tank.MainObject.AquariumProductType == AquariumProductType.EnergyOfLife)
        {
            Keep(tank, (int)CurrencyType.EnergyOfLife, amount);
            return true;
        }
        var odds = NewAquariumEquipmentProb.Manager.Where(row => row.GroupIndex == tank.MainObject.ProbGroupIndex && row.Level == tank.MainLevel.Level).ToArray();
        // On false the caller waits a whole cycle from now, so the error isn't logged in every
        // frame.
        if (odds.Length == 0)
        {
            Log.Error(nameof(NewAquariumViewModel), $"Nothing says what tank {tank.Index} makes at level {tank.MainLevel.Level}.");
            return false;
        }
        // All of one cycle are of a kind.
        var kind = 1000 * ((int)Util.Choice(Enum.GetValues<EquipmentType>()) + 1);
        // Each piece draws its own grade. The draws happen only as CountBy runs through them;
        // going through a second time would draw others.
        var grades = Enumerable.Range(0, amount).Select(_ => odds[Util.RandomPerTenThousandSignList(odds.Select(row => row.Probability))].ItemGradeType);
        // One entry for each grade drawn: kind 2000 with grade 3 is item 2003.
        foreach (var (grade, pieces) in grades.CountBy(grade => grade)) Keep(tank, kind + (int)grade, pieces);
        return true;
    }

    void Keep(NewAquariumModel tank, int item, int amount) => _repository.Update(new NewAquariumProduceObjectRewardDto(tank.Index, item, amount));

    /// <summary>
    /// Model and save must hold the same date, so it is set through here.
    /// </summary>
    void SetNextProduct(NewAquariumModel tank, DateTime next)
    {
        tank.NextProduct = next;
        _repository.Update(new NewAquariumObjectRewardDateTimeChangeDto(tank.Index, next));
    }

    void LookForGifts(double seconds)
    {
        for (var i = Math.Min(Math.Floor(seconds / _setting.MakeForFishRewardDurationSeconds), MostRounds); i > 0; i--) LookForGifts();
    }

    /// <summary>A round in which every fish without a present may find one.</summary>
    void LookForGifts()
    {
        foreach (var tank in Aquariums)
        {
            // Without fish there may be no fitting row in the chances, and Last would throw.
            if (tank.Fishes.Count == 0) continue;
            Look(tank, CurrencyType.EnergyOfLife, _setting.EnergyOfLifeRewardAmountPerFishAmount, _setting.EnergyOfLifeRewardAmountPerMainObjLv);
            Look(tank, CurrencyType.VeskoCoin, _setting.VeskoCoinRewardAmountPerFishAmount, _setting.VeskoCoinRewardAmountPerMainObjLv);
        }
    }

    void Look(NewAquariumModel tank, CurrencyType currency, IReadOnlyList<(int Fish, int Rewards)> chances, IReadOnlyList<(int Min, int Max)> amounts)
    {
        // Levels past the end of the list use its last row.
        var (min, max) = amounts[Math.Clamp(tank.MainLevel.Level, 1, amounts.Count) - 1];
        // The rows must rise by number of fish, as the last that fits decides: with (1, 1), (6, 2)
        // and (12, 3), eight fish get two tries. A try may still find nothing.
        for (var i = chances.Last(row => row.Fish <= tank.Fishes.Count).Rewards; i > 0; i--)
        {
            if (!ProbabilityHelper.Chance(_setting.MakeForFishRewardProbability)) continue;
            // Looked up anew for each try, since the one before may have filled a place.
            int[] free = [.. Enumerable.Range(0, tank.Fishes.Count).Where(position => tank.PlaceOf(position).itemAmount <= 0)];
            if (free.Length == 0) return;
            _repository.Update(new NewAquariumProduceFishRewardDto(tank.Index, Util.Choice(free), (int)currency, Util.RandomRange(min, max + 1)));
        }
    }

    void ShowNotice()
    {
        _contents.SetNotificationState(ContentType.NewAquarium, Aquariums.Any(tank => tank.IsPileFull));
        // Comes first, so that an earlier reminder is gone even when no heart is working any more.
        PushHelper.Cancel(PushType.NewAquariumReward);
        // One reminder serves all: for the pile that will be full first.
        var working = Aquariums.Where(tank => tank.IsOpen && !tank.IsPileFull).ToArray();
        // The due dates are in UTC but the reminder is set by TimeHelper.Now, so only the time
        // left is carried over.
        if (working.Length > 0) PushHelper.Send(PushType.NewAquariumReward, TimeHelper.Now + (working.Min(FullAt) - TimeHelper.UtcNow));
    }

    /// <summary>
    /// The first product still needed comes at NextProduct itself, hence the - 1: with 70 missing
    /// and 40 a cycle, two are needed and the pile is full one cycle after that date. The cast
    /// keeps the division from dropping the fraction.
    /// </summary>
    static DateTime FullAt(NewAquariumModel tank) => tank.NextProduct.AddSeconds((Math.Ceiling((tank.Limit - tank.Pile) / (double)tank.Amount) - 1) * tank.Cycle);
}
