using System.Globalization;
using Quellor.Art.Icons;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Growth.Skills;

/// <summary>What the player reads about a skill.</summary>
public partial class CharacterSkillModel
{
    public Icon? GetSprite => Pictures.Find(row.IconIndex);

    /// <param name="number">How each number is written: "{0}" or with tags around it.</param>
    public string GetDescription(string number = "{0}") =>
        LocalizeHelper.FromDescription(row.DescIndex, [.. GetEnhanceParams(0).Select(value => string.Format(number, value))]);

    /// <summary>The numbers of the description, some levels further on. Which ones they are depends on the skill.</summary>
    public List<string> GetEnhanceParams(int addLevel)
    {
        var ahead = new CharacterSkillModel(IsGet, EffectLevel + addLevel, row);
        var number = GetRefValue(row, ahead.Level);
        var percent = AbilityExtension.ToPercentValueString(number);
        var value = row.AbilityRefValueType == AbilityRefType.Number ? number.ToString(CultureInfo.InvariantCulture) : percent;
        var duration = Text(ahead.GetDuration());
        var stateDuration = Text(ahead.GetStateDuration());
        return row.Index switch
        {
            1 or 3 or 6 or 7 or 10 => [value],
            2 or 8 => [duration, value],
            4 => [stateDuration],
            5 or 14 => [value, Text(ahead.GetNumberOfTicks())],
            9 => [percent],
            12 => [value, stateDuration],
            13 => [stateDuration, value, value],
            _ => [],
        };
    }

    static string Text(float number) => number.ToString("0.##", CultureInfo.InvariantCulture);
}
