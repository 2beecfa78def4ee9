using Quellor.Game.Lobby.Tasks;
using Quellor.Game.Save;

namespace Quellor.Game.Lobby.Developer;

/// <summary>The tasks of the day, as if they had been done.</summary>
sealed class TaskCommands(DailyTaskController tasks)
{
    public static IReadOnlyList<string> Words { get; } = ["DailyTaskProgress", "DailyTaskReceived", "ResetDailyTaskInfo", "WeeklyActivePoints"];

    public void Execute(CommandLine line)
    {
        var number = line.Number(1);
        switch (line.Word)
        {
            case "DailyTaskProgress":
                tasks.Tasks.SetDailyTaskProgress(number, line.Number(2));
                break;
            case "DailyTaskReceived":
                tasks.Tasks.SetDailyTaskReceived(number);
                break;
            case "ResetDailyTaskInfo":
                tasks.Tasks.ResetDailyTaskInfo(number);
                break;
            case "WeeklyActivePoints":
                tasks.Tasks.WeeklyActivePoints += number;
                break;
        }
        tasks.NoteChange();
        BundleHelper.SaveToLocal(true);
        BundleHelper.AutoSaveToServer();
    }
}
