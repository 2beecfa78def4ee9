using System.Globalization;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Shop.Draws;
using R3;

namespace Quellor.Game.Lobby.Deck;

/// <summary>
/// Up to five things that can be raised right now, at the left edge of the game. Each ability has a place of its own, which stays free
/// while the gold is short; skills that wait to be enhanced take the last places meanwhile.
/// </summary>
public sealed class UpgradeSkillController : UiObject
{
    const int Most = 5;
    const float Step = QuickUpgrade.Height + QuickUpgrade.Gap, NeighbourLeft = QuickUpgrade.Width + 28;
    /// <summary>Gold comes with every catch; the strip looks into the purse less often.</summary>
    const double PurseSeconds = 0.5;

    [Inject] readonly CharacterSkillViewModel _characterSkillViewModel = null!;
    [Inject] readonly CharacterViewModel _characterViewModel = null!;
    [Inject] readonly ViewContentManager _viewContentManager = null!;
    [Inject] readonly GachaViewModel _gachaViewModel = null!;
    [Inject] readonly ICurrencyManageable _purse = null!;

    readonly CompositeDisposable _subscriptions = [];
    readonly UiObject? _neighbour;
    readonly NormalAbilityUpgradeModel?[] _abilities = new NormalAbilityUpgradeModel?[Most];
    readonly CharacterSkillModel?[] _skills = new CharacterSkillModel?[Most];
    UpgradeSkillButton[] _enhanceButtons = [];

    /// <param name="neighbour">Makes room as soon as there is a strip. It doesn't come back: gold comes and goes.</param>
    public UpgradeSkillController(UiObject? neighbour = null) =>
        (Anchor, AnchoredPosition, SizeDelta, _neighbour) = (Anchor.TopLeft, new(0, -420), new(QuickUpgrade.Width, 0), neighbour);

    /// <summary>From the top; those without anything to raise are inactive.</summary>
    public IReadOnlyList<UpgradeSkillButton> EnhanceButtons => _enhanceButtons;

    protected override void OnStart()
    {
        _enhanceButtons = [.. Enumerable.Range(0, Most).Select(i => new UpgradeSkillButton(_characterViewModel, _characterSkillViewModel, i)
        {
            Anchor = Anchor.TopLeft, AnchoredPosition = new(0, -i * Step),
        })];
        foreach (var button in _enhanceButtons)
        {
            AddChild(button);
            button.EffectCompleteMsg.Receive<UpgradeSkillButton>().Subscribe(_ => Refresh()).AddTo(_subscriptions);
        }
        foreach (var content in new[] { ContentType.NormalAbilityUpgrade, ContentType.CharacterSkill, ContentType.Character })
            _viewContentManager.OnChangeOpenStateObservable(content).Subscribe(_ => Refresh(comesAnew: true)).AddTo(_subscriptions);
        _gachaViewModel.GachaMsg.Receive<GachaType>().Subscribe(_ => Refresh(comesAnew: true)).AddTo(_subscriptions);
        _characterSkillViewModel.EnhanceSkillMsg.Receive<CharacterSkillModel>().Subscribe(_ => Refresh()).AddTo(_subscriptions);
        _characterViewModel.EnhanceAbilityMsg.Receive<NormalAbilityUpgradeModel>().Subscribe(_ => Refresh()).AddTo(_subscriptions);
        _purse.GetReactiveCurrencyAmount(CurrencyType.Gold).ThrottleLast(TimeSpan.FromSeconds(PurseSeconds)).Subscribe(_ => Refresh()).AddTo(_subscriptions);
        LanguageConfig.Language.Skip(1).Subscribe(_ => Refresh()).AddTo(_subscriptions);
    }

    protected override void OnDestroyed() => _subscriptions.Dispose();

    /// <summary>The number that ends a skill's name term is its rank.</summary>
    static int RankOf(CharacterSkillModel skill) => int.Parse(skill.CharacterSkillTableData.NameIndex.AsSpan(^4..), CultureInfo.InvariantCulture);

    void Refresh(bool comesAnew = false)
    {
        PlaceAbilities();
        PlaceSkills();
        var last = -1;
        for (var i = 0; i < Most; i++)
        {
            var button = _enhanceButtons[i];
            // It fills its place again by itself.
            if (!button.IsLeaving) Show(button, i, comesAnew);
            if (button.Active) last = i;
        }
        SizeDelta = new(QuickUpgrade.Width, Math.Max(0, (last + 1) * Step - QuickUpgrade.Gap));
        if (last >= 0 && _neighbour is { } neighbour && neighbour.AnchoredPosition.X < NeighbourLeft)
            Tweens.Move(neighbour, neighbour.AnchoredPosition with { X = NeighbourLeft }, 0.3f).Unscaled();
    }

    void Show(UpgradeSkillButton button, int place, bool comesAnew)
    {
        var ability = _abilities[place] is { } model && _characterViewModel.CanNormalAbilityLevelUp(model) ? model : null;
        var offer = (object?)_skills[place] ?? ability;
        var isNew = offer is not null && (!button.Active || button.Offer != offer);
        button.Active = offer is not null;
        if (_skills[place] is { } skill) button.SetData(skill);
        else if (ability is not null) button.SetData(ability);
        if (comesAnew || isNew) button.Arrive(comesAnew ? DelayOf(place) : 0);
    }

    /// <summary>Each waits a little longer after the one above it.</summary>
    static double DelayOf(int order) => 0.025 * order * (order + 1);

    /// <summary>In the order of the growth list. Only what can't be raised any further gives its place away.</summary>
    void PlaceAbilities()
    {
        var isOpen = _viewContentManager.GetOpenState(ContentType.Character);
        for (var i = 0; i < Most; i++)
            if (!isOpen || _abilities[i] is { IsMaxLevel: true }) _abilities[i] = null;
        if (!isOpen) return;
        foreach (var ability in _characterViewModel.SetAbilityCellViewData())
        {
            if (ability.IsMaxLevel || !_characterViewModel.IsUnlocked(ability) || _abilities.Contains(ability)) continue;
            var free = Array.IndexOf(_abilities, null);
            if (free < 0) return;
            _abilities[free] = ability;
        }
    }

    /// <summary>The finest come first, and fill the strip from its end.</summary>
    void PlaceSkills()
    {
        CharacterSkillModel[] ready = !_viewContentManager.GetOpenState(ContentType.CharacterSkill) ? [] :
            [.. _characterSkillViewModel.GetCellModels().Where(skill => skill.IsGet && _characterSkillViewModel.CanEnhanceCharacterSkill(skill)).OrderByDescending(RankOf)];
        for (var i = 0; i < Most; i++)
            if (!ready.Contains(_skills[i])) _skills[i] = null;
        foreach (var skill in ready.Except(_skills))
        {
            var free = Array.LastIndexOf(_skills, null);
            if (free < 0) return;
            _skills[free] = skill;
        }
    }
}
