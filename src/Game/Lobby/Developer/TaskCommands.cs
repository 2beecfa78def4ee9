/*
 * Maps command words to changes of the daily and weekly task state, each of which goes through
 * Change to be announced and saved.
 */
using Quellor.Game.Lobby.Tasks;
using Quellor.Game.Save;

namespace Quellor.Game.Lobby.Developer;

/// <summary>The tasks of the day, as if they had been done.</summary>
sealed class TaskCommands(DailyTaskController tasks)
{
    public Dictionary<string, Action<CommandLine>> All => new()
    {
        ["DailyTaskProgress"] = line => Change(() => tasks.Tasks.SetDailyTaskProgress(line.Number(1), line.Number(2))),
        ["DailyTaskReceived"] = line => Change(() => tasks.Tasks.SetDailyTaskReceived(line.Number(1))),
        ["ResetDailyTaskInfo"] = line => Change(() => tasks.Tasks.ResetDailyTaskInfo(line.Number(1))),
        ["WeeklyActivePoints"] = line => Change(() => tasks.Tasks.WeeklyActivePoints += line.Number(1)),
    };

    void Change(Action change)
    {
        // The arguments are read inside the change. A missing or malformed one throws here, so
        // nothing is announced or saved.
        change();
        tasks.NoteChange();
        BundleHelper.SaveToLocal(true);
        BundleHelper.AutoSaveToServer();
    }
}
