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
/// Up to five things that can be raised right now, at the left edge of the game: skills first, then abilities as the growth list has them.
/// Each keeps its place as long as it can be had, so that nothing slips away under the pointer.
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
    readonly List<object> _offered = new(Most);
    UpgradeSkillButton[] _enhanceButtons = [];

    /// <param name="neighbour">Makes room as soon as there is a strip. It doesn't come back: gold comes and goes.</param>
    public UpgradeSkillController(UiObject? neighbour = null) =>
        (Anchor, AnchoredPosition, SizeDelta, _neighbour) = (Anchor.TopLeft, new(0, -420), new(QuickUpgrade.Width, 0), neighbour);

    enum Effect { None, Normal, Bounce }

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
            button.EffectCompleteMsg.Receive<UpgradeSkillButton>().Subscribe(_ => Refresh(Effect.Bounce)).AddTo(_subscriptions);
        }
        foreach (var content in new[] { ContentType.NormalAbilityUpgrade, ContentType.CharacterSkill, ContentType.Character })
            _viewContentManager.OnChangeOpenStateObservable(content).Subscribe(_ => Refresh(Effect.Normal)).AddTo(_subscriptions);
        _gachaViewModel.GachaMsg.Receive<GachaType>().Subscribe(_ => Refresh(Effect.Normal)).AddTo(_subscriptions);
        _characterSkillViewModel.EnhanceSkillMsg.Receive<CharacterSkillModel>().Subscribe(_ => Refresh(Effect.None)).AddTo(_subscriptions);
        _characterViewModel.EnhanceAbilityMsg.Receive<NormalAbilityUpgradeModel>().Subscribe(_ => Refresh(Effect.None)).AddTo(_subscriptions);
        _purse.GetReactiveCurrencyAmount(CurrencyType.Gold).ThrottleLast(TimeSpan.FromSeconds(PurseSeconds)).Subscribe(_ => Refresh(Effect.None)).AddTo(_subscriptions);
        LanguageConfig.Language.Skip(1).Subscribe(_ => Refresh(Effect.None)).AddTo(_subscriptions);
    }

    protected override void OnDestroyed() => _subscriptions.Dispose();

    /// <summary>The number that ends a skill's name term is its rank.</summary>
    static int RankOf(CharacterSkillModel skill) => int.Parse(skill.CharacterSkillTableData.NameIndex.AsSpan(^4..), CultureInfo.InvariantCulture);

    void Refresh(Effect effect)
    {
        // The last one to leave has the places filled again.
        if (Array.Exists(_enhanceButtons, static button => button.IsLeaving)) return;
        if (effect == Effect.Normal) _offered.Clear(); // all arrive anew
        var count = Fill();
        SizeDelta = new(QuickUpgrade.Width, Math.Max(0, count * Step - QuickUpgrade.Gap));
        if (count > 0 && _neighbour is { } neighbour && neighbour.AnchoredPosition.X < NeighbourLeft)
            Tweens.Move(neighbour, neighbour.AnchoredPosition with { X = NeighbourLeft }, 0.3f).Unscaled();
        for (var i = 0; i < Most; i++)
        {
            var button = _enhanceButtons[i];
            var isNew = i < count && (!button.Active || button.Offer != _offered[i]);
            button.Active = i < count;
            if (!button.Active) continue;
            if (_offered[i] is CharacterSkillModel skill) button.SetData(skill);
            else button.SetData((NormalAbilityUpgradeModel)_offered[i]);
            if (effect == Effect.Normal) button.Arrive(DelayOf(i));
            else if (isNew) button.Arrive(0, effect == Effect.Bounce ? QuickUpgrade.Height / 2 : 0);
        }
    }

    /// <summary>Each waits a little longer after the one above it.</summary>
    static double DelayOf(int order) => 0.025 * order * (order + 1);

    /// <summary>Something new takes a place that has become free, else the last one does: nothing else moves.</summary>
    int Fill()
    {
        List<object> all = [.. Skills().Concat(Abilities())];
        var newcomers = new Queue<object>(all.Except(_offered));
        for (var i = 0; i < _offered.Count; i++)
        {
            if (all.Contains(_offered[i])) continue;
            if (newcomers.TryDequeue(out var newcomer))
            {
                _offered[i] = newcomer;
                continue;
            }
            _offered[i] = _offered[^1];
            _offered.RemoveAt(_offered.Count - 1);
            i--;
        }
        while (_offered.Count < Most && newcomers.TryDequeue(out var newcomer)) _offered.Add(newcomer);
        return _offered.Count;
    }

    IEnumerable<object> Skills() => _viewContentManager.GetOpenState(ContentType.CharacterSkill)
        ? _characterSkillViewModel.GetCellModels().Where(skill => skill.IsGet && _characterSkillViewModel.CanEnhanceCharacterSkill(skill)).OrderByDescending(RankOf)
        : [];

    IEnumerable<object> Abilities() => _viewContentManager.GetOpenState(ContentType.Character) ? _characterViewModel.GetCanLevelUpAbilityCellViewData() : [];
}
