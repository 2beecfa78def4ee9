/*
 * Sells one upgrade, a skill or an ability, by click or by holding. SetData chooses the model and
 * ShowTongue makes the picture from it. EnhanceSkillButton_Click buys a level, renews the picture,
 * and then lets a copy fly off if another level can be had, or bursts if not. The effects are no
 * tweens: they are times stored in fields, which Draw and OnUpdate compare with Now. After the
 * burst, or after a refused purchase, Leave publishes EffectCompleteMsg.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Lobby.Deck;

/// <summary>Raises one skill or ability right beside the fight, for as long as it is held.</summary>
public sealed class UpgradeSkillButton : KitControl
{
    const float FadeInSeconds = 0.5f;

    readonly CharacterViewModel _character;
    readonly CharacterSkillViewModel _skills;
    readonly HoldOnModule _hold;
    /// <summary>
    /// Grows with the place, so that buttons side by side get different values: place 2 gets 0.46.
    /// </summary>
    readonly float _hopsAt;

    /// <summary>
    /// SetData fills one of the two and clears the other. Offer, Wording, CanRaise and the purchase
    /// all ask for the skill first and rely on this.
    /// </summary>
    CharacterSkillModel? _characterSkillModel;
    NormalAbilityUpgradeModel? _abilityUpgradeModel;
    QuickUpgrade? _tongue;
    (object? Model, string Name, string Level, string Price) _shown;
    /// <summary>
    /// The lowest possible time makes the last purchase look endlessly old, so no copy flies before
    /// the first one.
    /// </summary>
    double _paidAt = double.MinValue, _burstsAt, _arrivesAt;

    public UpgradeSkillButton(CharacterViewModel character, CharacterSkillViewModel skills, int place)
    {
        (_character, _skills, _hopsAt) = (character, skills, place * 0.23f);
        (SizeDelta, Sound, Active) = (new(QuickUpgrade.Width, QuickUpgrade.Height), null, false);
        // Holding repeats the same method that a click runs, so each step is checked and paid like
        // a single purchase.
        Components = [new HasTip(Explain), _hold = HoldOnModule.ForPurchases(EnhanceSkillButton_Click)];
    }

    /// <summary>Tells this button once it has nothing more to offer and its place is free.</summary>
    public MessageBroker EffectCompleteMsg { get; } = new();

    /// <summary>It was raised as far as possible, and is on its way out.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>The skill or ability that it raises.</summary>
    public object? Offer => (object?)_characterSkillModel ?? _abilityUpgradeModel;

    protected override bool HasPicture => false;
    protected override string Wording => _characterSkillModel?.LocalizedName ?? _abilityUpgradeModel?.GetName ?? "";

    /// <summary>
    /// False as well while neither model is set.
    /// </summary>
    bool CanRaise => _characterSkillModel is { } skill ? _skills.CanEnhanceCharacterSkill(skill)
        : _abilityUpgradeModel is { } ability && _character.CanNormalAbilityLevelUp(ability);

    static double Now => GameLoop.Current.Clock.UnscaledTime;

    public void SetData(CharacterSkillModel skill)
    {
        (_characterSkillModel, _abilityUpgradeModel) = (skill, null);
        ShowTongue();
    }

    public void SetData(NormalAbilityUpgradeModel ability)
    {
        (_characterSkillModel, _abilityUpgradeModel) = (null, ability);
        ShowTongue();
    }

    /// <summary>Fades in.</summary>
    public void Arrive(double delay) => _arrivesAt = Now + delay;

    public void EnhanceSkillButton_Click()
    {
        // While it bursts, a finger still held down must not buy more.
        if (IsLeaving || Offer is null) return;
        // Asked again at the press: gold or skill items may have been spent elsewhere since the
        // picture was made.
        if (!CanRaise)
        {
            Notice.Refuse(_characterSkillModel is null ? ItemHelper.GetLocalizedLackDescription(CurrencyType.Gold) : LocalizeHelper.FromDescription("DESC_SKILL_TIP_0000"));
            // A refusal skips the burst and frees the place at once.
            Leave();
            return;
        }
        if (_characterSkillModel is { } skill)
        {
            AudioHelper.Play(Fx.EFFECT_SKILL_UPGRADE);
            _skills.EnhanceCharacterSkill(skill, false);
        }
        else
        {
            AudioHelper.Play(Fx.EFFECT_ENHANCE);
            _character.NormalAbilityLevelUp(_abilityUpgradeModel!, false);
        }
        // The level and price have changed with the purchase, so the picture is renewed before an
        // effect draws it.
        ShowTongue();
        if (CanRaise) UpgradeFadeEffect();
        else PlayExplosionEffect();
    }

    /// <summary>A copy flies off, and the button stays: there is more to be had.</summary>
    public void UpgradeFadeEffect() => _paidAt = Now;

    /// <summary>It bursts: that was all for now.</summary>
    public void PlayExplosionEffect() => (IsLeaving, _burstsAt) = (true, Now);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Leave clears IsLeaving, so this happens once per burst and not in each later frame.
        if (IsLeaving && Now - _burstsAt >= QuickUpgrade.BurstLength) Leave();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (_tongue is null) return;
        var at = new SKPoint(0, Height / 2);
        if (IsLeaving)
        {
            _tongue.DrawBurst(canvas, at, (float)(Now - _burstsAt));
            return;
        }
        var age = (float)(Now - _arrivesAt);
        // Negative during the delay given to Arrive: with a delay of 0.2 nothing is drawn for the
        // first 0.2 seconds.
        if (age <= 0) return;
        var rest = at with { X = State switch { SelectableState.Pressed => -8, SelectableState.Highlighted or SelectableState.Selected => 8, _ => 0 } };
        // The remainder is taken while the time is still a double; after hours of play a float
        // would be too coarse for smooth motion. The fade is halfway at an age of 0.25.
        _tongue.Draw(canvas, rest, (float)(Now % 1000), _hopsAt, alpha * Ease.Clamp(age / FadeInSeconds));
        var paid = Now - _paidAt;
        // The copy starts from the plain position, not from the one shifted by a press.
        if (paid < QuickUpgrade.FadeLength) _tongue.DrawFading(canvas, at, (float)paid);
    }

    /// <summary>
    /// Left empty because Draw paints the tongue directly in each frame.
    /// </summary>
    protected override void Paint(SKCanvas canvas, SKRect area)
    {
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _tongue?.Dispose();
    }

    void ShowTongue()
    {
        // Set before the early return below: whether a level can be paid may change while the
        // name, level and price stay the same.
        _hold.UseModule = CanRaise;
        // Expects one of the models to be set, as both SetData methods see to before they call
        // this.
        var (icon, level, coin, price) = _characterSkillModel is { } skill
            ? (skill.GetSprite, skill.EffectLevel, ItemHelper.GetItemIconSprite(skill.GetGIdForEnhanceSkill), Constants.AMOUNT_FOR_CHARACTER_SKILL_LEVEL_UP.ToPriceString())
            : (_abilityUpgradeModel!.GetSprite, _abilityUpgradeModel.Level, CurrencyIcons.Gold, ItemHelper.ToPriceString(
                CurrencyType.Gold, _character.RequirePriceForNormalUpgrade(_abilityUpgradeModel)));
        var now = (Offer, Wording, StringDefines.ToFullLevelString(level), price);
        // The tongue is made anew only if something visible changed. The wording is part of the
        // comparison, so a name in another language counts too.
        if (now == _shown) return;
        _shown = now;
        // This button owns its tongue: the old one is disposed here, the last one in OnDestroyed.
        _tongue?.Dispose();
        _tongue = new QuickUpgrade(icon ?? MenuIcons.Growth, now.Wording, now.Item3, coin ?? MenuIcons.Skills, price, skill: _characterSkillModel is not null);
    }

    void Leave()
    {
        // Cleared before the message goes out, so a receiver can give this button a new offer
        // right away and it will take clicks again.
        IsLeaving = false;
        EffectCompleteMsg.Publish(this);
    }

    Tip? Explain()
    {
        if (_characterSkillModel is { } skill) return Tip.Of(skill, skill.GetDescription("*{0}*"));
        if (_abilityUpgradeModel is not { } ability) return null;
        var price = ItemHelper.ToPriceString(CurrencyType.Gold, _character.RequirePriceForNormalUpgrade(ability));
        var cost = LocalizeHelper.FromDescription("DESC_SAYS", ItemHelper.GetTranslatedItemName((int)CurrencyType.Gold), price);
        // Shows the value now and after one more level, so at level 4 it compares 4 with 5, and
        // puts the price below.
        return Tip.Of(ability, $"{ValueAt(ability.Level)} → *{ValueAt(ability.Level + 1)}*\n{cost}");

        string ValueAt(int level) => _character.GetNormalUpgradeValue(ability, level).ToAbilityString(ability.AbilityType);
    }
}
