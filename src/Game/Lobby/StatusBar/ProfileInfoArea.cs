/*
 * Shows who plays: portrait, name, level and power on a painted card, with an experience bar drawn
 * over it. Construct subscribes to whatever can change these. Account changes pass through
 * FollowAsync, which may let a reward fly first, and then SetProfileInfo, which runs the bar;
 * other changes go to ShowCaptain, which repaints only when the card's content differs. A press
 * opens the profile or, during the first steps, the equipment page.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Foundation;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Developer;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Ui.Tips;
using R3;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>The player's portrait, name, strength and level, with the way to the next one. A press leads to the profile and, during the first steps, straight to the wardrobe.</summary>
public sealed class ProfileInfoArea : Selectable
{
    const float RunSeconds = 0.4f;
    const int OutfitTab = 2;

    [Inject] readonly AccountViewModel _accountViewModel = null!;
    [Inject] readonly CharacterViewModel _characterViewModel = null!;
    [Inject] readonly EquipmentViewModel _equipmentViewModel = null!;
    [Inject] readonly ArtifactViewModel _artifactViewModel = null!;
    [Inject] readonly CharacterSkillViewModel _characterSkillViewModel = null!;
    [Inject] readonly BuffViewModel _buffViewModel = null!;
    [Inject] readonly AvatarViewModel _avatarViewModel = null!;
    [Inject] readonly IContentAccess _contents = null!;
    [Inject] readonly AchievementViewModel _achievementViewModel = null!;
    /// <summary>
    /// Without it experience is simply counted, with no flight before it.
    /// </summary>
    [Inject(Optional = true)] readonly RewardFlights? _rewardFlights = null;

    readonly CompositeDisposable _subscriptions = [];
    readonly SceneLabel _percent = new(19, Theme.Cloud, Theme.Night.Fade(0.75f), 2);
    /// <summary>
    /// What the card shows now; ShowCaptain compares against it, and the tip reads its name, level
    /// and power from it.
    /// </summary>
    Captain _captain = new("", "", null, "");
    Icon? _portrait;
    string _percentText = "";
    int _level;
    /// <summary>
    /// Set by a buff's change and cleared in the next OnLateUpdate, so several changes in one frame
    /// cost a single recalculation.
    /// </summary>
    bool _isStale;
    /// <summary>
    /// The last experience heard of, which can be ahead of the bar while a reward is still flying.
    /// </summary>
    double _exp;
    /// <summary>
    /// The filled share the bar shows at this moment; a run without a new level starts from here,
    /// even if an earlier run was cut short.
    /// </summary>
    float _part;

    public ProfileInfoArea()
    {
        (Anchor, SizeDelta, Components) = (Anchor.TopLeft, new(380, 124), [new HasTip(Explain)]);
        Clicked += Open;
    }

    internal void Construct()
    {
        // Skip(1) drops the first value, as SetProfileInfo fills the card just below; later
        // languages rebuild the texts.
        LanguageConfig.Language.Skip(1).Subscribe(_ => ShowCaptain()).AddTo(_subscriptions);
        SetProfileInfo(_accountViewModel.AccountData);
        _accountViewModel.AccountInfoChangedMsg.Subscribe(account => FollowAsync(account).Forget()).AddTo(_subscriptions);
        _characterViewModel.StateChangedAsObservable().Subscribe(_ => ShowCaptain()).AddTo(_subscriptions);
        // All of these make the angler stronger.
        foreach (var source in new ViewModelBase[] { _equipmentViewModel, _artifactViewModel, _characterSkillViewModel })
            source.StateChangedAsObservable().Subscribe(_ => ShowCaptain()).AddTo(_subscriptions);
        foreach (var buff in _buffViewModel.CoinBuffModels) buff.BuffState.Subscribe(_ => _isStale = true).AddTo(_subscriptions);
        _avatarViewModel.CurrentEquippedAvatar.Subscribe(avatar =>
        {
            if (avatar is not null) ChangeProfileIcon(avatar.GetSprite);
        }).AddTo(_subscriptions);
    }

    public void SetProfileInfo(AccountData account)
    {
        var part = (float)(account.Exp / _accountViewModel.RequireExp);
        // _level is 0 until the first call, so the first filling never counts as a new level.
        // Going from level 4 at 0.9 to level 5 at 0.1 runs the bar from 0 to 0.1 and not backwards
        // from 0.9. This has to be worked out before _level is overwritten.
        var rises = _level > 0 && account.Level > _level;
        (_level, _exp) = (account.Level, account.Exp);
        // Off the stage the bar takes its value at once instead of running.
        if (Stage is null) SetPart(part);
        // A full bar starts again from its beginning.
        else if (rises) Tweens.Value(0, part, RunSeconds, SetPart).On(this, "experience");
        else Tweens.Value(_part, part, RunSeconds, SetPart).On(this, "experience");
        // Must come after _level is set, because ShowCaptain builds the level text from that field
        // and not from the account.
        ShowCaptain();
    }

    public void ChangeProfileIcon(Icon? icon)
    {
        _portrait = icon;
        ShowCaptain();
    }

    // A buff tells of its start before it is in force.
    protected override void OnLateUpdate()
    {
        if (!_isStale) return;
        _isStale = false;
        ShowCaptain();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Hud.Profile(canvas, _captain);
        if (State != SelectableState.Normal) Brush.Disc(canvas, 66, 60, 48, Theme.Cloud.Fade(0.22f));
    }

    /// <summary>
    /// The bar is drawn here and not in Paint, so SetPart can move it during a run without a
    /// Refresh of the whole card.
    /// </summary>
    protected override void DrawOver(SKCanvas canvas, float alpha)
    {
        // Bar and percent aren't blended with alpha here; they vanish together once the card is
        // less than half visible.
        if (alpha < 0.5f) return;
        Bar.Draw(canvas, Hud.ExperienceBar, _part, Theme.Aqua);
        _percent.Draw(canvas, _percentText, Hud.ExperienceBar.MidX, Hud.ExperienceBar.MidY);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _subscriptions.Dispose();
        _percent.Dispose();
    }

    async Task FollowAsync(AccountData account)
    {
        // Experience can fall when a level is gained, say from 900 at level 4 to 50 at level 5, so
        // a higher level counts as a gain too.
        var gained = account.Level > _level || account.Exp > _exp;
        (_exp, var first) = (account.Exp, gained && ActiveInHierarchy && VisibleAlpha > 0);
        // Waits for the first piece to arrive, so the bar rises when the reward reaches it.
        if (first && _rewardFlights is { } flights) await flights.FlyAsync(RewardIcons.Experience, ToScreenPoint(new(66, 106)));
        // The card may have been destroyed during the flight.
        if (IsAlive) SetProfileInfo(account);
    }

    void Open()
    {
        AudioHelper.Play_Button();
        if (_achievementViewModel.IsPastFirstSteps || UIPanelGM.IsCheatMode) NavigationHelper.PushPopup(Popup.ProfilePopup);
        else OpenWardrobe();
    }

    void OpenWardrobe()
    {
        // The avatar tab is chosen only when that content is accessible; otherwise the page opens
        // on tab 0.
        var parameters = NavigationHelper.SpawnParam(TabViewController.TabIndexParamKey, _contents.AccessibleContentsPage(ContentType.Avatar) ? OutfitTab : 0);
        _contents.TryOpenContent(ContentType.Equipment, parameters, willBeCloseAtSamePopupOpened: true,
            doNotAccessibleAction: () => NavigationHelper.PushToastMessage(_contents.GetLockMessage(ContentType.Equipment))).Forget();
    }

    Tip Explain() => new(_captain.Name, LocalizeHelper.FromDescription("DESC_CAPTAIN", _captain.Level, _captain.Power, _characterViewModel.ExplainSources(AbilityType.AttackDamage)));

    void ShowCaptain()
    {
        // The power is taken before the bait buff, so using bait doesn't change the number on the
        // card.
        var captain = new Captain(_accountViewModel.AccountData.AccountName, StringDefines.ToFullLevelString(_level), _portrait,
            _characterViewModel.GetAttackDamageBeforeApplyBaitBuff().ToShortString());
        // Many sources call this method; an equal captain ends it here without a repaint.
        if (captain == _captain) return;
        _captain = captain;
        Refresh();
    }

    /// <summary>
    /// Share and text are set together, so the number always matches the bar, also in the middle of
    /// a run.
    /// </summary>
    void SetPart(float part)
    {
        (_part, _percentText) = (part, Util.PartToPercent(part));
    }
}
