/*
 * Compares the explanation of an ability's sources with its total: the percentages named in the
 * text have to add up to the number. Relics and a coin buff are handed out first, so that there
 * are sources to explain.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Character;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.Growth;

public sealed partial class AbilitySourcesTests : IDisposable
{
    readonly Visit _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_a_tip_tells_adds_up_to_the_number()
    {
        var character = _game.Get<CharacterViewModel>();
        _game.Get<GetItemUseCase>().Execute([.. Artifact.Manager.Select(relic => new ItemBase(relic.GlobalIndex, 3))]);
        _game.Get<BuffViewModel>().UseCoinBuff(2);
        // Rows with a limit other than -1 are left out, since a capped total needn't equal the sum
        // of its parts.
        var percentages = Ability.Manager.Where(row => row.AbilityProcType == AbilityProcType.PercentOnly && row.LimitAbilityValue == -1 && !character.GetTotalAbilityValue(row.AbilityType).IsZero).ToList();
        // Guards against an empty list, with which the check below would pass unnoticed.
        Assert.Contains(percentages, row => row.AbilityType == AbilityType.AddGoldPercent);
        // Totals count hundredths of a percent, so 1250 has to match parts that add up to 12.5.
        Assert.All(percentages, row => Assert.Equal(
            (double)character.GetTotalAbilityValue(row.AbilityType) / 100,
            Percentage().Matches(character.ExplainSources(row.AbilityType)).Sum(part => double.Parse(part.Groups[1].Value, CultureInfo.InvariantCulture)), 6));
    }

    [GeneratedRegex(@"([\d,.]+)%")]
    private static partial Regex Percentage();
}
