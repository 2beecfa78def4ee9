/*
 * Shows one skill as a card with its icon, level, description, cooldown and price, and lets the
 * player learn it or raise it. The constructor builds all parts once; RefreshCellData then fills
 * them from the skill model and decides which button or badge is visible, and PlaceLines fits the
 * card's height to the text. The two click handlers ask the view model again before they act, and
 * leave the change itself to it. The card and icon pictures read the skill while they paint, so
 * they need a Refresh of their own when it is learnt.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.App.Tutorial;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Indicators;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Popups;
using SkiaSharp;

namespace Quellor.Game.Growth.Skills;

/// <summary>One skill with its next step.</summary>
public sealed class CharacterSkillCellView : UiObject
{
    const float TextLeft = 112, TextRight = 448, DescriptionTop = 40, LineHeight = 24, Bottom = 10, ButtonWidth = 150;
    /// <summary>
    /// A format string for GetDescription, which puts each number of the text in place of {0} and
    /// so colours only the numbers.
    /// </summary>
    const string Number = "<#C4513A>{0}</color>";

    readonly CharacterSkillModel _skill;
    readonly CharacterSkillViewModel _characterSkillViewModel;
    readonly ICharacterAbilityManager _characterAbilityManager;
    readonly Picture _card, _icon, _maxLevelObj;
    readonly PaperBadge _obtainNotice;
    readonly UpgradeFlash _upgradeDirectionObj;
    readonly Label _levelText, _descText, _cooltimeText, _costText;
    readonly PaperPriceButton _enhanceSkillButton;
    readonly HoldOnModule _hold;

    public CharacterSkillCellView(CharacterSkillModel skill, CharacterSkillViewModel characterSkillViewModel, ICharacterAbilityManager characterAbilityManager)
    {
        (_skill, _characterSkillViewModel, _characterAbilityManager) = (skill, characterSkillViewModel, characterAbilityManager);
        Children =
        [
            _card = new Picture((canvas, area) => Panel.Card(canvas, area, _skill.IsGet ? null : Theme.PaperShade)) { Anchor = Anchor.Fill },
            _upgradeDirectionObj = new UpgradeFlash(),
            _icon = new Picture(PaintIcon) { Anchor = Anchor.Left, AnchoredPosition = new(10, 0), SizeDelta = new(92, 92) },
            new Label(skill.LocalizedName) { Area = new(TextLeft, 8, 300, 38), Size = 25 },
            _levelText = new Label { Area = new(304, 8, 448, 38), Size = 21, Color = Theme.InkSoft, Align = Alignment.MiddleRight },
            _descText = new Label { Size = 20, Weight = Weight.Semi, Wraps = true, Leading = 1.2f, Align = Alignment.UpperLeft },
            _cooltimeText = new Label { Size = 20, Color = Theme.InkSoft },
            _costText = new Label { Size = 20, Color = Theme.InkSoft },
            _maxLevelObj = new Picture((canvas, area) => Badge.Label(canvas, area.MidX, area.MidY, LocalizeHelper.FromName("NAME_MAX_LEVEL"), Theme.Leaf, 22))
            {
                Anchor = Anchor.Right, AnchoredPosition = new(-10, 0), SizeDelta = new(ButtonWidth, 64),
            },
            ObtainSkillButton = MakeButton("NAME_SKILL_LEARN", ButtonKind.Main),
            _enhanceSkillButton = MakeButton("NAME_ENHANCE", ButtonKind.Buy),
            _obtainNotice = new PaperBadge { Anchor = Anchor.Right, Pivot = new(0.5f), AnchoredPosition = new(-12, 37) },
        ];
        // Learning is a plain click, whereas enhancing goes through the hold module below, which
        // RefreshCellData switches on and off.
        ObtainSkillButton.Clicked += ObtainButtonClick;
        // The first skill is what the tutorial teaches.
        if (skill.GlobalIndex == CharacterSkill.Manager.First().GlobalIndex) ObtainSkillButton.Add(new TutorialIndicatorListener(20, TutorialIndicatorType.ObtainSkill));
        _enhanceSkillButton.Add(_hold = HoldOnModule.ForPurchases(EnhanceSkillButton_Click));
    }

    public CharacterSkillModel Skill => _skill;
    public PaperPriceButton ObtainSkillButton { get; }

    public void RefreshCellData()
    {
        var row = _skill.CharacterSkillTableData;
        // False asks for the time between later casts, not for the wait before the first one; the
        // fighter's present cooldown reduction is already taken off.
        var cooldown = _skill.GetCooldown(_characterAbilityManager.GetAbilities(), false);
        _levelText.Text = _skill.IsGet ? StringDefines.ToFullLevelString(_skill.EffectLevel) : "";
        _descText.Text = _skill.GetDescription(Number);
        // A skill whose cooldown comes out as 0 gets the passive text as well, even if its row
        // isn't marked passive.
        _cooltimeText.Text = row.IsPassiveSkill || cooldown == 0
            ? LocalizeHelper.FromName("NAME_SKILL_PASSIVE")
            : LocalizeHelper.FromDescription("DESC_SKILL_COOL_TIME", cooldown.ToString("0.#", CultureInfo.InvariantCulture));

        _maxLevelObj.Active = _skill.IsMaxLevel;
        ObtainSkillButton.Active = !_skill.IsGet;
        // A learnt skill shows either this button or the maximum badge, never both, since the two
        // depend on opposite values of IsMaxLevel.
        _enhanceSkillButton.Active = _skill is { IsGet: true, IsMaxLevel: false };
        _obtainNotice.Active = !_skill.IsGet && _characterSkillViewModel.CanObtainCharacterSkill(_skill);
        // ShowNeed writes _costText as well as the button, so it is called just for the button in
        // use. At the highest level it isn't called for a learnt skill, whose next gear need not
        // be looked up.
        if (!_skill.IsGet) ShowNeed(ObtainSkillButton, row.EquipmentIndexForGetSkill, row.EquipmentAmountForGetSkill);
        else if (!_skill.IsMaxLevel)
        {
            ShowNeed(_enhanceSkillButton, _skill.GetGIdForEnhanceSkill, Constants.AMOUNT_FOR_CHARACTER_SKILL_LEVEL_UP);
            // Renewed at each refresh, because each enhancement uses up gear and may leave too
            // little for the next.
            _hold.UseModule = _characterSkillViewModel.CanEnhanceCharacterSkill(_skill);
        }
        // Has to be settled before PlaceLines, which gives no room to a hidden line.
        _costText.Active = !_skill.IsMaxLevel;
        PlaceLines();
    }

    protected override void OnStart() => RefreshCellData();

    /// <summary>The card is as high as its description needs.</summary>
    void PlaceLines()
    {
        // For a description 47.3 high, top becomes 40 + 48 = 88. The cooldown line then runs from
        // 91 to 115 and the cost line from 115 to 139, top ends at 136 and the card is 146 high.
        // Without the cost line it is 122.
        var top = DescriptionTop + MathF.Ceiling(_descText.Measure(TextRight - TextLeft).Y);
        _descText.Area = new(TextLeft, DescriptionTop, TextRight, top + 2);
        foreach (var line in new[] { _cooltimeText, _costText })
        {
            if (!line.Active) continue;
            line.Area = new(TextLeft, top + 3, TextRight, top + 3 + LineHeight);
            top += LineHeight;
        }
        SizeDelta = new(0, top + Bottom);
    }

    /// <summary>
    /// Fills a button with the gear it takes and tells whether there is enough. The count is capped
    /// at 999 in the text only: with 1200 spare and 5 needed it reads 999/5, while Affordable
    /// compares the full 1200.
    /// </summary>
    void ShowNeed(PaperPriceButton button, int equipmentGlobalIndex, int amount)
    {
        var spare = _characterSkillViewModel.GetSpareGear(equipmentGlobalIndex);
        button.Icon = ItemHelper.GetItemIconSprite(equipmentGlobalIndex);
        button.Price = string.Create(
            CultureInfo.InvariantCulture,
            $"{StringDefines.ToItemGradeString(Equipment.Manager.GetItemByGlobalIndex(equipmentGlobalIndex).ItemGrade)} {Math.Min(spare, 999):0}/{amount}");
        button.Affordable = spare >= amount;
        _costText.Text = LocalizeHelper.FromDescription("DESC_SKILL_COST", amount, ItemHelper.GetTranslatedItemName(equipmentGlobalIndex));
    }

    void ObtainButtonClick()
    {
        // The button stays clickable without enough gear, so the check is made here and a refusal
        // is explained to the player.
        if (!_characterSkillViewModel.CanObtainCharacterSkill(_skill))
        {
            Notice.Refuse(LocalizeHelper.FromDescription("DESC_SKILL_TIP_0001"));
            return;
        }
        AudioHelper.Play(Fx.EFFECT_SKILL_GET);
        _characterSkillViewModel.ObtainCharacterSkill(_skill);
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription(_skill.CharacterSkillTableData.IsPassiveSkill ? "DESC_SKILL_LEARNT_PASSIVE" : "DESC_SKILL_LEARNT", _skill.LocalizedName));
        _upgradeDirectionObj.Play();
        // Both painters look at IsGet, for the shade of the card and for the lock on the icon, so
        // they are redrawn only after the skill has been learnt.
        _card.Refresh();
        _icon.Refresh();
    }

    void EnhanceSkillButton_Click()
    {
        // Checked anew on each call, since the gear may have been spent since the last refresh set
        // UseModule.
        if (!_characterSkillViewModel.CanEnhanceCharacterSkill(_skill))
        {
            Notice.Refuse(LocalizeHelper.FromDescription("DESC_SKILL_TIP_0000"));
            return;
        }
        AudioHelper.Play(Fx.EFFECT_SKILL_UPGRADE);
        _upgradeDirectionObj.Play();
        _characterSkillViewModel.EnhanceCharacterSkill(_skill, true);
    }

    /// <summary>
    /// The pivot is the centre, so half the width is taken off as well: the centre lies at -10 - 75
    /// = -85 and the right edge stays 10 inside the card. Sound is null because the click handlers
    /// play their own effect.
    /// </summary>
    static PaperPriceButton MakeButton(string label, ButtonKind kind) => new()
    {
        Anchor = Anchor.Right, Pivot = new(0.5f), AnchoredPosition = new(-10 - ButtonWidth / 2, 0), SizeDelta = new(ButtonWidth, 78),
        Text = LocalizeHelper.FromName(label), Kind = kind, Sound = null,
    };

    void PaintIcon(SKCanvas canvas, SKRect area)
    {
        // Without a match, Find returns a default tuple whose icon is null, and the area stays
        // empty instead of failing.
        var (_, icon, ground) = Array.Find(SkillIcons.All, skill => skill.Name == _skill.CharacterSkillTableData.IconIndex);
        if (icon is null) return;
        SkillDisc.Draw(canvas, area.MidX, area.MidY, 42, icon, ground, _skill.IsGet);
        if (!_skill.IsGet) Marks.Locked(canvas, area.MidX + 28, area.MidY + 28, 34);
    }
}
