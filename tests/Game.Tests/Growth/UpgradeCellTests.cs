/*
 * Puts the upgrade cell of the attack ability on a simulated stage and checks how many levels
 * pointer input buys. ShowAttack pays gold into the purse, builds the cell around the ability's
 * model and hands both back, so a test presses the cell and reads the result from the model. Both
 * tests hang on how much loop time passes between press, release and check.
 */
using Quellor.Engine.Ui;
using Quellor.Game.Growth.Character;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Tests.Lobby;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Growth;

public sealed class UpgradeCellTests : IDisposable
{
    readonly Visit _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>Some touchpads press and release within one frame.</summary>
    [Fact]
    public void An_instant_tap_buys_one_level()
    {
        var (cell, attack) = ShowAttack();
        _game.Loop.PointAt(cell.EnhanceButton);
        _game.Loop.Run(0.5);

        for (var taps = 1; taps <= 3; taps++)
        {
            // No frame runs between press and release, so a button that merely looked at the
            // pointer once a frame would miss this tap.
            _game.Loop.Pointer.Press();
            _game.Loop.Pointer.Release();
            _game.Loop.Run(1);
            Assert.Equal(1 + taps, attack.Level);
        }
    }

    [Fact]
    public void Holding_buys_level_after_level_until_the_gold_is_gone()
    {
        var (cell, attack) = ShowAttack();
        var (character, purse) = (_game.Get<CharacterViewModel>(), _game.Get<ItemViewModel>());

        _game.Loop.PressOn(cell.GetInChildren<CurrencyButtonModule>()!);
        Assert.Equal(1, attack.Level);
        _game.Loop.Run(0.5);
        var afterHalfASecond = attack.Level;
        _game.Loop.Run(6);
        _game.Loop.Release();

        Assert.InRange(afterHalfASecond, 2, 3);
        // The hold has to end for lack of gold: the next level can't be paid, and what is left
        // lies between zero and its price.
        Assert.True(attack.Level > afterHalfASecond);
        Assert.False(character.CanNormalAbilityLevelUp(attack));
        Assert.InRange(purse.GetCurrencyAmount(CurrencyType.Gold), 0, character.RequirePriceForNormalUpgrade(attack));
    }

    (AbilityCellView Cell, NormalAbilityUpgradeModel Attack) ShowAttack()
    {
        var character = _game.Get<CharacterViewModel>();
        var attack = character.CurrentCharacter.NormalAbilityDatas[AbilityType.AttackDamage];
        // 2000 gold covers three single taps, yet is used up within 6.5 seconds of holding.
        _game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, 2000);
        var cell = new AbilityCellView(attack, character) { Area = new(0, 0, 632, 80) };
        _game.Scene.Inject(cell);
        _game.Loop.Stage.Add(new UiObject { Anchor = Anchor.Fill, Children = [cell] });
        _game.Loop.Run(0.1);
        return (cell, attack);
    }
}
