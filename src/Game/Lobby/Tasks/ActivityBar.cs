/*
 * Draws the gifts at their aims and a boat at the current points. Update compares points and stops
 * with the last ones and refreshes only on a difference, while DrawOver places the boat by _boat,
 * which a tween moves. ActivityGift children mark the touchable places; their clicks go to
 * Receive, which claims through the controller and shows what was handed out.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Confirm;
using SkiaSharp;

namespace Quellor.Game.Lobby.Tasks;

/// <summary>The points of a day, or of a week: a paper boat sails from gift to gift.</summary>
sealed class ActivityBar : Painted
{
    const float SailSeconds = 0.8f;

    readonly DailyTaskController _controller;
    readonly bool _isWeekly;
    GiftStop[] _stops = [];
    /// <summary>
    /// -1 stands for "not updated yet" and makes the first Update set the boat down without
    /// sailing.
    /// </summary>
    int _points = -1;
    float _boat;

    public ActivityBar(DailyTaskController controller, bool isWeekly, SKRect place)
    {
        (_controller, _isWeekly, Area) = (controller, isWeekly, place);
        var gifts = Gifts;
        for (var i = 0; i < gifts.Length; i++)
        {
            // The click handler captures this copy. Had it captured i, a click would read past the
            // last gift, since the loop has ended by then.
            var index = gifts[i].Index;
            AddChild(new ActivityGift(gifts[i].Item, () => Receive(index)) { Area = ActivityRoute.GiftPlace(SKRect.Create(place.Width, place.Height), i, gifts.Length) });
        }
    }

    /// <summary>
    /// Built anew from table and record at each read, so a caller that needs it several times keeps
    /// the array, as the constructor does.
    /// </summary>
    public ActivityGiftInfo[] Gifts => _isWeekly
        ? [.. WeeklyActiveReward.Manager.Select(row => new ActivityGiftInfo(row.Index, row.Aim, row.Rewards, _controller.Tasks.GetWeeklyActiveState(row.Index)))]
        : [.. DailyActiveReward.Manager.Select(row => new ActivityGiftInfo(row.Index, row.Aim, row.Rewards, _controller.Tasks.GetDailyActiveState(row.Index)))];

    int Points => _isWeekly ? _controller.Tasks.WeeklyActivePoints : _controller.Tasks.DailyActivePoints;

    public void Update()
    {
        GiftStop[] stops = [.. Gifts.Select(gift => new GiftStop(gift.Aim, ItemHelper.GetItemIconSprite(gift.Item.ItemGlobalIndex)!, gift.Item.AmountText, (Claim)gift.State))];
        // Both are compared because a claim changes a stop's state but leaves the points alone.
        if (Points == _points && stops.SequenceEqual(_stops)) return;
        // The boat jumps at the first update and when points fall, as after a reset. If they rise
        // from 20 to 40, it sails on from wherever it is.
        if (_points < 0 || Points < _points) _boat = Points;
        else Tweens.Value(_boat, Points, SailSeconds, at => _boat = at).With(Easing.InOutSine).Unscaled().On(this, "boat");
        (_points, _stops) = (Points, stops);
        Refresh();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        // The week's total is its furthest aim; the day's is what all tasks bring together, which
        // need not equal the last gift's aim.
        var all = _isWeekly ? WeeklyActiveReward.Manager.Max(row => row.Aim) : DailyTask.Manager.Sum(row => row.Integral);
        ActivityRoute.Ground(
            canvas, area, LocalizeHelper.FromName(_isWeekly ? "NAME_MISSIONS_WEEK" : "NAME_MISSIONS_TODAY"), _points,
            LocalizeHelper.FromDescription("DESC_MISSIONS_POINTS", all), _stops);
    }

    protected override void DrawOver(SKCanvas canvas, float alpha)
    {
        if (alpha > 0.5f) ActivityRoute.DrawBoat(canvas, Bounds, _boat, _stops, (float)GameLoop.Current.Clock.UnscaledTime + (_isWeekly ? 0.7f : 0));
    }

    void Receive(int index)
    {
        var items = _isWeekly ? _controller.ClickWeeklyActiveRewards(index) : _controller.ClickDailyActiveRewards(index);
        // A refused claim comes back empty, and the controller has already told the reason in a
        // toast.
        if (items.Length == 0) return;
        AudioHelper.Play(Fx.EFFECT_REWARD_GET);
        ReceivedNote.ShowAsync(items, Life).Forget();
    }
}
