using Quellor.Engine.Ui;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Tests.Lobby.Deck;

public sealed class QuickUpgradesTests : IDisposable
{
    readonly Visit _game = new();
    readonly UpgradeSkillController _strip = new();

    public void Dispose() => _game.Dispose();

    int Shown => _strip.EnhanceButtons.Count(button => button.Active);

    [Theory]
    [InlineData(false, false, 0)]
    [InlineData(true, false, 2)]
    [InlineData(false, true, 5)]
    [InlineData(true, true, 5)]
    public void Skills_come_first_and_only_open_contents_are_offered(bool skills, bool abilities, int shown)
    {
        Learn(2);
        Start(gold: 1e6, skills, abilities);

        Assert.Equal(shown, Shown);
        if (!skills) return;
        var level = _game.Get<CharacterSkillViewModel>().GetCellModels().Sum(skill => skill.Level);
        _strip.EnhanceButtons[0].Submit();
        Assert.Equal(level + 1, _game.Get<CharacterSkillViewModel>().GetCellModels().Sum(skill => skill.Level));
    }

    [Fact]
    public void A_button_buys_once_in_a_second_and_the_strip_goes_with_the_gold()
    {
        Start(gold: 1e6, skills: false, abilities: true);
        var purse = _game.Get<ItemViewModel>();

        for (var press = 0; press < 4; press++) _strip.EnhanceButtons[0].Submit();
        Assert.Equal(1, Levels());
        _game.Loop.Run(0.8);
        _strip.EnhanceButtons[0].Submit();
        Assert.Equal(1, Levels());
        _game.Loop.Run(0.5);
        _strip.EnhanceButtons[0].Submit();
        Assert.Equal(2, Levels());

        purse.VariateCurrency(CurrencyType.Gold, -purse.GetCurrencyAmount(CurrencyType.Gold));
        _game.Loop.Run(2);
        Assert.Equal(0, Shown);

        int Levels() => _game.Get<CharacterViewModel>().SetAbilityCellViewData().Sum(ability => ability.Level - 1);
    }

    [Fact]
    public void Attack_leads_and_nothing_moves_when_more_can_be_had()
    {
        var attack = NormalAbilityUpgrade.Manager.First(row => row.AbilityType == AbilityType.AttackDamage);
        Start(2 * attack.BasePrice, skills: true, abilities: true);
        var before = Offers();
        Assert.Same(attack, Assert.IsType<NormalAbilityUpgradeModel>(before[0]).Model);

        _game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, 1e6);
        Learn(2);
        _game.Loop.Run(1);

        Assert.Equal(5, Shown);
        Assert.Equal(before, Offers()[..before.Length]);
    }

    [Fact]
    public void A_full_strip_keeps_what_can_be_had_though_better_things_come()
    {
        Start(gold: 1e6, skills: true, abilities: true);
        var before = Offers();
        Learn(2);
        _game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, 1);
        _game.Loop.Run(1);
        Assert.Equal(before, Offers());
    }

    /// <summary>The press may have been meant for what was there before.</summary>
    [Fact]
    public void What_has_just_come_cannot_be_pressed_yet()
    {
        Start(gold: 0, skills: false, abilities: true);
        _game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, 1e6);
        while (Shown == 0) _game.Loop.Run(0.05);
        var ability = Assert.IsType<NormalAbilityUpgradeModel>(_strip.EnhanceButtons[0].Offer);

        _strip.EnhanceButtons[0].Submit();
        Assert.Equal(1, ability.Level);
        _game.Loop.Run(1);
        _strip.EnhanceButtons[0].Submit();
        Assert.Equal(2, ability.Level);
    }

    object?[] Offers() => [.. _strip.EnhanceButtons.Where(button => button.Active).Select(button => button.Offer)];

    void Learn(int count)
    {
        foreach (var skill in _game.Get<CharacterSkillViewModel>().GetCellModels().Take(count))
        {
            skill.IsGet = true;
            _game.Get<EquipmentViewModel>().VariateItem(new ItemBase(skill.GetGIdForEnhanceSkill, 9));
        }
    }

    void Start(double gold, bool skills, bool abilities)
    {
        _game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, gold);
        _game.Contents.SetOpenState(ContentType.CharacterSkill, skills);
        _game.Contents.SetOpenState(ContentType.Character, abilities);
        _game.Scene.Inject(_strip);
        _game.Loop.Stage.Add(new UiObject { Anchor = Anchor.Fill, Children = [_strip] });
        _game.Loop.Run(1);
    }
}
