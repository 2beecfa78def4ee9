/*
 * Shows new outfits behind a curtain, one at a time, from a queue that OnPush fills. ShowNext
 * hides the answers, takes the next outfit and starts the curtain; OnUpdate watches it and calls
 * PostDirection once it is ready, which brings in the answers and the name. Both buttons and the
 * back key end in OnClickClose, which looks at _isPresented and the queue to choose between
 * hurrying the curtain, the next outfit and closing. The queue has to be filled before
 * OnShowAsync.
 */
using Quellor.Art.Gear;
using Quellor.Art.Outfits;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Effects;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Growth.Avatars;

/// <summary>Presents new outfits, one after the other.</summary>
public sealed class ObtainAvatarPopupController : BrinefoldPopupController
{
    /// <summary>A list of <see cref="CharacterAvatar"/> rows.</summary>
    public const string CharacterAvatarParamKey = "character_avatar";

    const float StageHeight = 606, LetterSeconds = 0.03f;

    [Inject] readonly EquipmentViewModel _equipmentViewModel = null!;
    [Inject] readonly AvatarViewModel _avatarViewModel = null!;

    readonly Queue<CharacterAvatar> _avatars = [];
    OutfitCurtain _curtain = null!;
    UiObject _nameArea = null!;
    PaperButton _nextButton = null!, _wearButton = null!;
    CharacterAvatar? _shown;
    /// <summary>
    /// False from ShowNext until PostDirection. It keeps OnUpdate from adding the name again at
    /// each frame while the curtain stays open.
    /// </summary>
    bool _isPresented;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    /// <summary>First it opens the curtain, then it leads to the next outfit, and after the last one out.</summary>
    public override void OnClickClose()
    {
        if (!CanClose) return;
        // Hurry only moves the curtain's start back; the answers appear when OnUpdate next finds
        // it ready.
        if (!_isPresented) _curtain.Hurry();
        else if (_avatars.Count > 0) ShowNext();
        else base.OnClickClose();
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            // The content is 672 high: 606 for the stage, a gap of 10 and 56 for the name.
            Title = LocalizeHelper.FromName("NAME_AVATAR_NEW"), Icon = OutfitIcons.All[0].Icon, SheetWidth = PopupArt.Medium, ContentHeight = StageHeight + 66,
            HasCloseButton = false,
            Content =
            [
                _curtain = new OutfitCurtain { Area = new(0, 0, 888, StageHeight) },
                _nameArea = new UiObject("Name") { Area = new(0, StageHeight + 10, 888, StageHeight + 66) },
            ],
            Answers =
            [
                _nextButton = new PaperButton { Text = LocalizeHelper.FromName("NAME_AVATAR_LOVELY"), Kind = ButtonKind.Quiet, Click = OnClickClose },
                _wearButton = new PaperButton { Text = LocalizeHelper.FromName("NAME_AVATAR_PUT_ON"), Sound = Fx.EFFECT_AVATAR_CHANGE, Click = Wear },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // A missing parameter gives an empty list. Then no outfit is shown, and closing leaves the
        // popup.
        foreach (var avatar in parameters?.GetValueOrDefault<IReadOnlyList<CharacterAvatar>>(CharacterAvatarParamKey, [], logWarning: true) ?? []) _avatars.Enqueue(avatar);
    }

    protected override Task OnShowAsync()
    {
        ShowNext();
        return base.OnShowAsync();
    }

    protected override void OnBackKey() => OnClickClose();

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!_isPresented && _curtain.IsReady) PostDirection();
    }

    void ShowNext()
    {
        _isPresented = false;
        // Keeps its place in the sheet.
        foreach (var answer in (PaperButton[])[_nextButton, _wearButton]) (answer.Alpha, answer.Interactable) = (0, false);
        ClearName();
        // On an empty queue this also sets _shown to null, which PostDirection and Wear check
        // before they read it.
        if (!_avatars.TryDequeue(out _shown)) return;
        var outfit = Outfit.Named(_shown.ObjectNameIndex);
        var gear = _equipmentViewModel.EquippedEquipments;
        // An outfit name without a drawing falls back to HarbourDay, so the curtain has something
        // to reveal.
        _curtain.Show(new AnglerKit(outfit ?? Outfit.HarbourDay, GradeOf(EquipmentType.Rod), GradeOf(EquipmentType.Reel), GradeOf(EquipmentType.Lure)));
        AudioHelper.Play(Fx.EFFECT_OUTFIT_CURTAIN);

        // An empty gear slot counts as grade D.
        int GradeOf(EquipmentType type) => (int)(gear[type]?.EquipmentTableData.ItemGrade ?? ItemGradeType.D);
    }

    /// <summary>The curtain is open: the outfit's name, and the way on.</summary>
    void PostDirection()
    {
        _isPresented = true;
        foreach (var answer in (PaperButton[])[_nextButton, _wearButton])
        {
            // The answers can be pressed at once, while they still fade in.
            answer.Interactable = true;
            // Runs on unscaled time like the curtain's clock, so a changed game speed does not
            // pull the two apart.
            Tweens.Fade(answer, 1, 0.2f).Unscaled();
        }
        if (_shown is null) return;
        _nameArea.AddChild(new Label(LocalizeHelper.FromDescription("NAME_AVATAR_GET", LocalizeHelper.FromName(_shown.NameIndex)))
        {
            Anchor = Anchor.Fill,
            Size = 36, Weight = Art.Core.Weight.Heavy, Align = Alignment.MiddleCenter,
            Components = [new TypeTextEffect { TypeDelay = LetterSeconds, IsFade = true }],
        });
    }

    void Wear()
    {
        // OnClickClose would refuse without CanClose, and the outfit would be put on while the
        // popup stayed where it was.
        if (!CanClose || _shown is null) return;
        // Has to come before OnClickClose, which may call ShowNext and replace _shown with the
        // next outfit.
        _avatarViewModel.EquipAvatarAsync(_shown.Index).Forget();
        OnClickClose();
    }

    void ClearName()
    {
        // Goes from the end, so the indexes still to come hold even when Destroy takes a child out
        // of the list.
        for (var i = _nameArea.Children.Count - 1; i >= 0; i--) _nameArea.Children[i].Destroy();
    }
}
