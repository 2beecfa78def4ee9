/*
 * Keeps each account's progress in the monthly activities and mails the items of the steps it
 * reaches. Progress arrives in two ways: the game reports NiuDan through a route, while LeiChong
 * moves on when Orders raises Paid. Both end in Count, which works on the state that StateOf finds
 * or begins in the account. Tell and Greet read the same state to answer the game.
 */
using MessagePack;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.LocalServer.Market;
using Quellor.Wire;

namespace Quellor.LocalServer.Activities;

/// <summary>Counts for the activities under way. What a step brings is mailed when it is reached.</summary>
sealed class ActivityService
{
    readonly ServerStore _store;
    readonly Post _post;
    readonly TimeProvider _clock;

    public ActivityService(ServerStore store, Orders orders, Post post, TimeProvider clock)
    {
        (_store, _post, _clock) = (store, post, clock);
        orders.Paid += (account, _) => CountDay(account);
    }

    DateOnly Today => DateOnly.FromDateTime(_clock.GetUtcNow().UtcDateTime);

    IEnumerable<Activity> Running => Activity.All.Where(activity => activity.In(_clock.GetUtcNow()) is var (start, stop) && start <= _clock.GetUtcNow() && _clock.GetUtcNow() <= stop);

    public void Map(RpcRoutes routes)
    {
        routes.MapSignedIn<string, List<ActivitiesResponse>>("/IActivitiService/GetActiviti", (account, _) => Tell(account));
        routes.MapSignedIn<(string VeskoId, ActivitiesType Type, int Progress), ResponseBase>("/IActivitiService/UpActivitiProgress", (account, request) =>
        {
            // Purchases are counted here, whatever the game says.
            if (request.Type != ActivitiesType.NiuDan || request.Progress is < 1 or > IActivitiService.MostAtOnce) return ResponseBase.Fail(ServiceStatusCode.Cancelled);
            // Count doesn't call Save itself, so the route does it afterwards.
            Count(account, request.Type, request.Progress);
            _store.Save();
            return ResponseBase.Ok();
        });
        routes.MapSignedIn<Nil, List<JumpPicDto>>("/IActivitiService/GetJumpPic", (account, _) => Greet(account));
    }

    /// <summary>Only what the player can still finish.</summary>
    public List<JumpPicDto> Greet(Account account) =>
        [.. Running.Where(activity => CanFinish(account, activity)).Select((activity, i) => new JumpPicDto { order = i, picName = activity.Picture, URL = "" })];

    public List<ActivitiesResponse> Tell(Account account) => [.. Running.Select(activity => new ActivitiesResponse
    {
        ActType = activity.Type,
        ActDetail = activity.Type == ActivitiesType.NiuDan ? $"1;1;{StateOf(account, activity).Progress}" : $"{StateOf(account, activity).Progress}",
        StartTime = activity.In(_clock.GetUtcNow()).Start.UtcDateTime,
        StopTime = activity.In(_clock.GetUtcNow()).Stop.UtcDateTime,
        Rewards = [.. activity.Steps.Select(step => new ActivitiesReward { Aim = step.Aim, Rewards = Activity.Write(step.Items) })],
    })];

    public void Count(Account account, ActivitiesType type, int more)
    {
        // Outside the activity's days nothing is counted, and the route still answers Ok.
        if (Running.FirstOrDefault(activity => activity.Type == type) is not { } activity) return;
        var state = StateOf(account, activity);
        var before = state.Progress;
        state.Progress += more;
        // Compares the progress before and after, so one call can pass several steps and no step
        // is mailed twice in a month: from 40 to 160 sends the letters for 50 and 150, and a later
        // call starts above both.
        foreach (var (aim, items) in activity.Steps)
            if (before < aim && aim <= state.Progress) _post.Send(account, new Letter("NAME_MAIL_ACTIVITY|NAME_ACTIVITIES", "DESC_MAIL_ACTIVITY") { Sender = MailSender.Event, Items = items });
    }

    /// <summary>However much is bought on it. The order is written with it.</summary>
    void CountDay(Account account)
    {
        if (Running.FirstOrDefault(activity => activity.Type == ActivitiesType.LeiChong) is not { } activity) return;
        var state = StateOf(account, activity);
        // Later orders of the same UTC day stop here, so a day adds one at most.
        if (state.LastDay == Today) return;
        state.LastDay = Today;
        Count(account, ActivitiesType.LeiChong, 1);
    }

    /// <summary>Bottles can be opened all at once; of purchases each day that is left counts once.</summary>
    bool CanFinish(Account account, Activity activity)
    {
        var state = StateOf(account, activity);
        // Today is among the days left only until it has been counted. With the last day 25 and
        // the highest aim 5, on the 22nd without a purchase today 4 days are left, so a progress
        // of 1 is enough and 0 isn't.
        var daysLeft = activity.LastDay - Today.Day + (state.LastDay == Today ? 0 : 1);
        return activity.Type != ActivitiesType.LeiChong || state.Progress + daysLeft >= activity.Steps[^1].Aim;
    }

    /// <summary>Each month begins anew.</summary>
    ActivityState StateOf(Account account, Activity activity)
    {
        var start = activity.In(_clock.GetUtcNow()).Start;
        // A state from another month has a different Start and is replaced, even when the caller
        // only wants to read. The object returned is the one kept in the account, so what callers
        // change in it stays.
        return account.Activities.TryGetValue(activity.Type, out var state) && state.Start == start ? state : account.Activities[activity.Type] = new ActivityState { Start = start };
    }
}
