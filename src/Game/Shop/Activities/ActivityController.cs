using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Messages;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using Quellor.Wire;
using R3;

namespace Quellor.Game.Shop.Activities;

/// <summary>What the harbour celebrates, and how far the player is in it. The server counts and mails what is reached.</summary>
public sealed class ActivityController : ViewModelBase, IRefreshable
{
    [Inject] readonly Container _container = null!;

    readonly Dictionary<ActivitiesType, Activity> _activities = [];
    readonly Dictionary<ActivitiesType, int> _seen = [];
    IDisposable? _subscription;
    int _unreported;
    bool _isReporting;

    public IEnumerable<Activity> Running => _activities.Values.Where(activity => activity.IsRunning);

    /// <summary>Steps were reached since the player last looked.</summary>
    public bool HasNews => Running.Any(activity => activity.Reached > _seen.GetValueOrDefault(activity.Type));

    public override void InitializeFinally() => _subscription = MessageBrokerHelper.Receive<DailyTaskGachaEquipMsg>().Subscribe(draw => ReportAsync(draw.AddCount).Forget());

    public override void Dispose() => _subscription?.Dispose();

    public async Task UpdateActivityInfoAsync()
    {
        if (await _container.Resolve<ActivityUseCase>().ReadAsync() is not { } said) return;
        var activities = said.Where(activity => Enum.IsDefined(activity.ActType)).Select(Activity.Read).ToArray();
        // What can't be understood leaves everything as it was.
        if (Array.Exists(activities, activity => activity is null)) return;
        _activities.Clear();
        foreach (var activity in activities) _activities[activity!.Type] = activity;
        StateHasChanged(true);
    }

    /// <summary>The player looks at all of them.</summary>
    public void MarkSeen()
    {
        foreach (var activity in _activities.Values) _seen[activity.Type] = activity.Reached;
        StateHasChanged(false);
    }

    public void Refresh(RefreshDurationType durationType)
    {
        // Some end with a month, others begin with a day.
        if (durationType == RefreshDurationType.Daily) UpdateActivityInfoAsync().Forget();
    }

    /// <summary>Draws that the server didn't hear of are told with the next ones.</summary>
    async Task ReportAsync(int count)
    {
        if (!_activities.TryGetValue(ActivitiesType.NiuDan, out var draws) || !draws.IsRunning) return;
        _unreported += count;
        if (_isReporting) return;
        _isReporting = true;
        try
        {
            while (_unreported > 0)
            {
                var told = Math.Min(_unreported, IActivitiService.MostAtOnce);
                if (!await _container.Resolve<ActivityUseCase>().ReportDrawsAsync(told)) return;
                _unreported -= told;
            }
            await UpdateActivityInfoAsync();
        }
        finally
        {
            _isReporting = false;
        }
    }
}
