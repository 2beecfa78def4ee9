using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Game.Shop.Activities;

/// <param name="MainImgName">A picture that the game brings.</param>
/// <param name="URL">Where it leads; empty: to the activities themselves.</param>
public readonly record struct ActivityNotice(string MainImgName, string URL);

/// <summary>Notices of what is being celebrated. Each of the first three is shown once a day, if the player doesn't mind.</summary>
public sealed class ActivityNoticeController(Container container, IContentAccess contents) : IRefreshable
{
    const int Most = 3;

    public List<ActivityNotice> DataList { get; } = [];

    public async Task GetJumpPicAsync()
    {
        if (await container.Resolve<ActivityUseCase>().ReadNoticesAsync() is not { } notices) return;
        DataList.Clear();
        DataList.AddRange(notices.OrderBy(notice => notice.order).Select(notice => new ActivityNotice(notice.picName ?? "", notice.URL ?? "")));
    }

    /// <summary>The next one that the player hasn't seen today; it counts as seen from now on.</summary>
    public ActivityNotice? TakeUnseen()
    {
        if (!contents.MayShowToday(Popup.ActivityNoticePopup)) return null;
        for (var i = 0; i < Math.Min(Most, DataList.Count); i++)
        {
            if (IsSeen(i)) continue;
            MarkSeen(i);
            return DataList[i];
        }
        return null;
    }

    public void Refresh(RefreshDurationType durationType)
    {
        if (durationType != RefreshDurationType.Daily) return;
        ConfigHelper.Welcome1 = ConfigHelper.Welcome2 = ConfigHelper.Welcome3 = false;
        GetJumpPicAsync().Forget();
    }

    static bool IsSeen(int notice) => notice switch { 0 => ConfigHelper.Welcome1, 1 => ConfigHelper.Welcome2, _ => ConfigHelper.Welcome3 };

    static void MarkSeen(int notice)
    {
        switch (notice)
        {
            case 0: ConfigHelper.Welcome1 = true; break;
            case 1: ConfigHelper.Welcome2 = true; break;
            default: ConfigHelper.Welcome3 = true; break;
        }
    }
}
