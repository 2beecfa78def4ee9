/*
 * Joins the goal table with the saved progress by group index and returns one model for each
 * chain, listed by type.
 */
using Quellor.Game.App;
using Quellor.Game.Growth.Character;
using Quellor.Game.MasterData;

namespace Quellor.Game.Lobby.Missions;

/// <summary>All chains of goals, as far as the save knows them, by kind.</summary>
public sealed class AchievementGetListUseCase(AchievementRepository repository, CharacterViewModel characterViewModel) : IUseCase
{
    public Dictionary<AchievementType, List<AchievementProgressModel>> Execute()
    {
        var saved = repository.ReadAll().ToDictionary(progress => progress.GroupIndex);
        // A group without a saved record gets the default struct, so it starts at 0 throughout.
        return Achievement.Manager.GroupBy(row => row.GroupIndex)
            .Select(group => Load([.. group], saved.GetValueOrDefault(group.Key)))
            .GroupBy(model => model.AchievementType)
            .ToDictionary(type => type.Key, type => type.ToList());
    }

    AchievementProgressModel Load(Achievement[] rows, AchievementProgressDto saved)
    {
        var model = new AchievementProgressModel(rows, saved.ProgressValue, saved.InProgressArrIndex, saved.ClearanceLevel, characterViewModel);
        // A single daily goal of 10, saved at index 1 with progress 10, stays finished; with
        // progress 3 it goes back to index 0.
        if (model.AchievementType == AchievementType.Daily && saved.InProgressArrIndex > 0 && saved.ProgressValue < model.RequireProgressValue)
            model.InProgressArrayIndex = 0;
        return model;
    }
}
