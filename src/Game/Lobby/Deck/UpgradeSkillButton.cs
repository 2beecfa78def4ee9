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

/// <summary>Raises one skill or ability right beside the fight. What was pressed flies away, and the strip fills its place.</summary>
public sealed class UpgradeSkillButton : KitControl
{
    /// <summary>After a press, so that nobody spends more than they see. The arrow is missing meanwhile.</summary>
    const double RestSeconds = 1;
    /// <summary>Before something new can be pressed: the press may have been meant for what was here.</summary>
    const double ReadSeconds = 0.8;
    const float FadeInSeconds = 0.5f, SpringSeconds = 0.6f, MarkSeconds = 0.15f;

    readonly CharacterViewModel _character;
    readonly CharacterSkillViewModel _skills;
    readonly float _hopsAt;

    CharacterSkillModel? _characterSkillModel;
    NormalAbilityUpgradeModel? _abilityUpgradeModel;
    QuickUpgrade? _tongue;
    (object? Model, string Level) _shown;
    Leaving _leaving;
    double _restsUntil = double.MinValue, _leavesAt, _arrivesAt;
    float _drop;

    public UpgradeSkillButton(CharacterViewModel character, CharacterSkillViewModel skills, int place)
    {
        (_character, _skills, _hopsAt) = (character, skills, place * 0.23f);
        (SizeDelta, Sound, Active, Components) = (new(QuickUpgrade.Width, QuickUpgrade.Height), null, false, [new HasTip(Explain)]);
        Clicked += EnhanceSkillButton_Click;
    }

    enum Leaving { No, Fading, Bursting, Gone }

    /// <summary>Tells this button once it has done its work and its place is free.</summary>
    public MessageBroker EffectCompleteMsg { get; } = new();

    /// <summary>What it shows is on its way out.</summary>
    public bool IsLeaving => _leaving is Leaving.Fading or Leaving.Bursting;

    /// <summary>The skill or ability that it raises; nothing once that has left.</summary>
    public object? Offer => _leaving == Leaving.Gone ? null : (object?)_characterSkillModel ?? _abilityUpgradeModel;

    protected override bool HasPicture => false;
    protected override string Wording => _characterSkillModel?.LocalizedName ?? _abilityUpgradeModel?.GetName ?? "";

    bool IsResting => Now < _restsUntil;

    static double Now => GameLoop.Current.Clock.UnscaledTime;

    public void SetData(CharacterSkillModel skill)
    {
        (_characterSkillModel, _abilityUpgradeModel) = (skill, null);
        ShowTongue(skill, skill.GetSprite, skill.EffectLevel);
    }

    public void SetData(NormalAbilityUpgradeModel ability)
    {
        (_characterSkillModel, _abilityUpgradeModel) = (null, ability);
        ShowTongue(ability, ability.GetSprite, ability.Level);
    }

    /// <summary>Fades in.</summary>
    /// <param name="drop">From so far below its place it jumps up.</param>
    public void Arrive(double delay, float drop = 0) => (_arrivesAt, _drop) = (Now + delay, drop);

    public void EnhanceSkillButton_Click()
    {
        if (_leaving != Leaving.No || IsResting) return;
        _restsUntil = Now + RestSeconds;
        if (_characterSkillModel is { } skill) Enhance(skill);
        else if (_abilityUpgradeModel is { } ability) Enhance(ability);
    }

    /// <summary>It flies off: there is more to be had.</summary>
    public void UpgradeFadeEffect() => (_leaving, _leavesAt) = (Leaving.Fading, Now);

    /// <summary>It bursts: that was all for now.</summary>
    public void PlayExplosionEffect() => (_leaving, _leavesAt) = (Leaving.Bursting, Now);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsLeaving && Now - _leavesAt >= (_leaving == Leaving.Fading ? QuickUpgrade.FadeLength : QuickUpgrade.BurstLength)) Leave();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (_tongue is null || _leaving == Leaving.Gone) return;
        var (at, left) = (new SKPoint(0, Height / 2), (float)(Now - _leavesAt));
        if (_leaving == Leaving.Fading) _tongue.DrawFading(canvas, at, left);
        else if (_leaving == Leaving.Bursting) _tongue.DrawBurst(canvas, at, left);
        else DrawResting(canvas, at, alpha);
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _tongue?.Dispose();
    }

    void DrawResting(SKCanvas canvas, SKPoint at, float alpha)
    {
        var age = (float)(Now - _arrivesAt);
        if (age <= 0) return;
        at.X = IsResting ? 0 : State switch { SelectableState.Pressed => -8, SelectableState.Highlighted or SelectableState.Selected => 8, _ => 0 };
        canvas.Save();
        if (_drop > 0 && age < SpringSeconds)
        {
            var sprung = Ease.Pop(age / SpringSeconds);
            canvas.Translate(0, _drop * (1 - sprung) + at.Y);
            canvas.Scale(1, 0.2f + 0.8f * sprung);
            canvas.Translate(0, -at.Y);
        }
        _tongue!.Draw(canvas, at, (float)(Now % 1000), _hopsAt, alpha * Ease.Clamp(age / FadeInSeconds),
            Ease.Clamp((float)(Now - _restsUntil) / MarkSeconds));
        canvas.Restore();
    }

    void ShowTongue(object model, Icon? icon, int level)
    {
        _leaving = Leaving.No;
        var now = (model, StringDefines.ToFullLevelString(level));
        if (now == _shown) return;
        if (!ReferenceEquals(model, _shown.Model)) _restsUntil = Now + ReadSeconds;
        _shown = now;
        _tongue?.Dispose();
        _tongue = icon is null ? null : new QuickUpgrade(icon, now.Item2, skill: model is CharacterSkillModel);
    }

    void Enhance(CharacterSkillModel skill)
    {
        if (!_skills.CanEnhanceCharacterSkill(skill))
        {
            Refuse(LocalizeHelper.FromDescription("DESC_SKILL_TIP_0000"));
            return;
        }
        AudioHelper.Play(Fx.EFFECT_SKILL_UPGRADE);
        _skills.EnhanceCharacterSkill(skill, false);
        Go(_skills.CanEnhanceCharacterSkill(skill));
    }

    void Enhance(NormalAbilityUpgradeModel ability)
    {
        if (!_character.CanNormalAbilityLevelUp(ability))
        {
            Refuse(ItemHelper.GetLocalizedLackDescription(CurrencyType.Gold));
            return;
        }
        AudioHelper.Play(Fx.EFFECT_ENHANCE);
        _character.NormalAbilityLevelUp(ability, false);
        Go(_character.CanNormalAbilityLevelUp(ability));
    }

    void Go(bool hasMore)
    {
        if (hasMore) UpgradeFadeEffect();
        else PlayExplosionEffect();
    }

    void Refuse(string reason)
    {
        Notice.Refuse(reason);
        Leave();
    }

    void Leave()
    {
        _leaving = Leaving.Gone;
        EffectCompleteMsg.Publish(this);
    }

    Tip? Explain()
    {
        if (_characterSkillModel is { } skill) return new Tip(skill.LocalizedName, skill.GetDescription("*{0}*"), skill.GetSprite);
        if (_abilityUpgradeModel is not { } ability) return null;
        var price = ItemHelper.ToPriceString(CurrencyType.Gold, _character.RequirePriceForNormalUpgrade(ability));
        var cost = LocalizeHelper.FromDescription("DESC_SAYS", ItemHelper.GetTranslatedItemName((int)CurrencyType.Gold), price);
        return new Tip(ability.GetName, $"{ValueAt(ability.Level)} → *{ValueAt(ability.Level + 1)}*\n{cost}", ability.GetSprite);

        string ValueAt(int level) => _character.GetNormalUpgradeValue(ability, level).ToAbilityString(ability.AbilityType);
    }
}
