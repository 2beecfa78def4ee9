/*
 * Checks the strip of quick upgrade buttons in the lobby: which abilities and skills it offers,
 * where they stand, and how presses buy them. Start pays in gold, sets which contents are open and
 * only then injects the strip and puts it on the stage. Learn gives skills together with the items
 * to enhance them. After a change the loop has to run before Offers or Shown is read, because the
 * buttons follow the state with the frames.
 */
using Quellor.Engine.Ui;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Lobby.Deck;

public sealed class QuickUpgradesTests : IDisposable
{
    readonly Visit _game = new();
    readonly UpgradeSkillController _strip = new();

    public void Dispose() => _game.Dispose();

    int Shown => _strip.EnhanceButtons.Count(button => button.Active);

    /// <summary>
    /// Two learned skills fill two places when abilities are closed. With abilities open all five
    /// places are taken, whether skills are open or not.
    /// </summary>
    [Theory]
    [InlineData(false, false, 0)]
    [InlineData(true, false, 2)]
    [InlineData(false, true, 5)]
    [InlineData(true, true, 5)]
    public void Only_open_contents_are_offered(bool skills, bool abilities, int shown)
    {
        Learn(2);
        Start(gold: 1e6, skills, abilities);
        Assert.Equal(shown, Shown);
    }

    [Fact]
    public void No_press_is_swallowed_and_holding_goes_on()
    {
        Start(gold: 1e6, skills: false, abilities: true);
        var button = _strip.EnhanceButtons[0];
        var attack = Assert.IsType<NormalAbilityUpgradeModel>(button.Offer);

        // Six clicks on a level 1 ability must give level 7, so one lost click shows at once.
        for (var press = 0; press < 6; press++) _game.Loop.ClickOn(button);
        Assert.Equal(7, attack.Level);

        _game.Loop.PressOn(button);
        _game.Loop.Run(1.5);
        _game.Loop.Release();
        // From level 7, one and a half seconds of holding buy three to seven more.
        Assert.InRange(attack.Level, 10, 14);
    }

    [Fact]
    public void Each_ability_has_its_place_again_when_the_gold_is_back()
    {
        Start(gold: 1e6, skills: false, abilities: true);
        var purse = _game.Get<ItemViewModel>();
        var before = Offers();
        Assert.Equal(AbilityType.AttackDamage, Assert.IsType<NormalAbilityUpgradeModel>(before[0]).AbilityType);

        SetGold(0);
        Assert.Equal(0, Shown);
        // Health is the cheapest one, and stands in its own place.
        SetGold(_game.Get<CharacterViewModel>().RequirePriceForNormalUpgrade((NormalAbilityUpgradeModel)before[1]!));
        // The gold is exactly the price of this one upgrade, which is enough to offer it.
        Assert.Equal([before[1]], Offers());
        // The button with index 1 is the lit one: an offer keeps its place and doesn't slide to
        // the front.
        Assert.True(_strip.EnhanceButtons[1].Active);
        SetGold(1e6);
        Assert.Equal(before, Offers());

        void SetGold(double gold)
        {
            // VariateCurrency adds to the purse, so the difference is passed: going from 1000000
            // to 0 adds -1000000.
            purse.VariateCurrency(CurrencyType.Gold, gold - purse.GetCurrencyAmount(CurrencyType.Gold));
            _game.Loop.Run(1);
        }
    }

    [Fact]
    public void A_skill_takes_the_last_place_until_it_is_enhanced()
    {
        Start(gold: 1e6, skills: true, abilities: true);
        var before = Offers();
        Learn(1);
        _game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, 1);
        _game.Loop.Run(1);
        // The four abilities in front stay where they were; just the fifth gives way to the skill.
        Assert.Equal(before[..4], Offers()[..4]);
        var skill = Assert.IsAssignableFrom<CharacterSkillModel>(Offers()[4]);

        while (_game.Get<CharacterSkillViewModel>().CanEnhanceCharacterSkill(skill)) _strip.EnhanceButtons[4].Submit();
        _game.Loop.Run(1);
        Assert.Equal(before, Offers());
    }

    /// <summary>
    /// Hidden buttons are left out, so an index here equals the index of the button only while no
    /// button before it is hidden.
    /// </summary>
    object?[] Offers() => [.. _strip.EnhanceButtons.Where(button => button.Active).Select(button => button.Offer)];

    void Learn(int count)
    {
        foreach (var skill in _game.Get<CharacterSkillViewModel>().GetCellModels().Take(count))
        {
            skill.IsGet = true;
            // A skill is offered only if it can be enhanced, so owning it isn't enough: nine of
            // its enhancing items come along.
            _game.Get<EquipmentViewModel>().VariateItem(new ItemBase(skill.GetGIdForEnhanceSkill, 9));
        }
    }

    void Start(double gold, bool skills, bool abilities)
    {
        _game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, gold);
        // Both states are set, also to false, so a test doesn't depend on what a new visit has
        // open.
        _game.Contents.SetOpenState(ContentType.CharacterSkill, skills);
        _game.Contents.SetOpenState(ContentType.Character, abilities);
        _game.Scene.Inject(_strip);
        _game.Loop.Stage.Add(new UiObject { Anchor = Anchor.Fill, Children = [_strip] });
        _game.Loop.Run(1);
    }
}
