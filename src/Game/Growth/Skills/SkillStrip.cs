/*
 * Draws a button for each learnt active skill, with its remaining cooldown, and welcomes a new one
 * with an effect. Construct needs the injected view model; it collects the skills and then listens
 * for those learnt or raised. Follow notes whether such a skill is new and has Collect rebuild the
 * buttons and their touch areas together. Draw reads the cooldowns afresh each time, and
 * OnDestroyed ends the subscription and disposes the buttons.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Tips;
using R3;
using SkiaSharp;

namespace Quellor.Game.Growth.Skills;

/// <summary>The learnt skills, which work by themselves, with the time until each is ready again.</summary>
public sealed class SkillStrip : UiObject
{
    const float Step = 108, Radius = 46, Widest = 880;

    /// <summary>Written once, as a cooldown changes its number every second.</summary>
    static readonly string[] Seconds = [.. Enumerable.Range(0, 100).Select(second => $"{second}")];

    [Inject] readonly CharacterSkillViewModel _characterSkillViewModel = null!;

    readonly List<(CharacterSkillModel Skill, SkillButton Button)> _skills = [];
    IDisposable? _subscription;
    CharacterSkillModel? _newest;
    double _learntAt;

    public SkillStrip() => (Anchor, AnchoredPosition, SizeDelta) = (Anchor.BottomLeft, new(24, 38), new(Widest, Radius * 2));

    /// <summary>Many skills stand closer and smaller.</summary>
    float Shrinking => MathF.Min(1, Widest / (Step * _skills.Count));

    internal void Construct()
    {
        Collect();
        _subscription = _characterSkillViewModel.EnhanceSkillMsg.Receive<CharacterSkillModel>().Subscribe(Follow);
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        // Nothing below takes alpha, so the strip is drawn whole or not at all.
        if (alpha < 0.5f || _skills.Count == 0) return;
        canvas.Save();
        // With the origin at mid height the buttons stay centred when they shrink.
        canvas.Translate(0, Height / 2);
        // Eight skills take 864 of the 880 and keep their full size; ten would take 1080 and are
        // drawn at about 0.81.
        canvas.Scale(Shrinking);
        var age = (float)(GameLoop.Current.Clock.UnscaledTime - _learntAt);
        // It is -1 once the welcome is over or when the newest skill has no button, and then no
        // index in the loop matches.
        var newest = age < SkillWelcome.Seconds ? _skills.FindIndex(known => known.Skill == _newest) : -1;
        // Drawn before the loop so that it lies beneath the neighbouring buttons too.
        if (newest >= 0) SkillWelcome.DrawBehind(canvas, Step * (newest + 0.5f), 0, age);
        for (var i = 0; i < _skills.Count; i++)
        {
            var (left, of) = _skills[i].Skill.Cooldown;
            // Testing the full length as well keeps the division below from dividing by zero. The
            // seconds are rounded up, so 3.2 shows 4 and 0.1 still shows 1; anything above 99
            // shows 99, the last text there is.
            var waits = left > 0 && of > 0;
            var x = Step * (i + 0.5f);
            // While it is welcomed, the button is scaled about its own centre and gets no
            // cooldown.
            if (i == newest)
            {
                canvas.Save();
                canvas.Translate(x, 0);
                canvas.Scale(SkillWelcome.Scale(age));
                _skills[i].Button.Draw(canvas, 0, 0);
                canvas.Restore();
                SkillWelcome.DrawOver(canvas, x, 0, age);
            }
            else _skills[i].Button.Draw(canvas, x, 0, waits ? (float)(left / of) : 0, waits ? Seconds[Math.Min(99, (int)Math.Ceiling(left))] : "");
        }
        canvas.Restore();
    }

    protected override void OnDestroyed()
    {
        _subscription?.Dispose();
        Clear();
    }

    void Follow(CharacterSkillModel skill)
    {
        // This has to come before Collect, which would add the skill and make it look known. A
        // raised skill is in the list already and gets no welcome. A passive one never is, but
        // Draw finds no button for it.
        if (!_skills.Exists(known => known.Skill == skill)) (_newest, _learntAt) = (skill, GameLoop.Current.Clock.UnscaledTime);
        Collect();
    }

    void Collect()
    {
        Clear();
        foreach (var skill in _characterSkillViewModel.GetCellModels())
        {
            if (!skill.IsGet || skill.CharacterSkillTableData.IsPassiveSkill) continue;
            // A skill whose icon name isn't found is left out of the strip.
            var picture = Array.FindIndex(SkillIcons.All, icon => icon.Name == skill.CharacterSkillTableData.IconIndex);
            if (picture >= 0) _skills.Add((skill, new SkillButton(picture)));
        }
        // A second loop, because Shrinking depends on the final count. The shrinking is part of
        // these areas, as the scaling of the canvas in Draw doesn't reach them.
        for (var i = 0; i < _skills.Count; i++) AddChild(new Place(_skills[i].Skill) { Area = SKRect.Create(Step * i * Shrinking, 0, Step * Shrinking, Radius * 2) });
    }

    void Clear()
    {
        foreach (var (_, button) in _skills) button.Dispose();
        _skills.Clear();
        // Counting down keeps the index right when a destroyed child leaves the list.
        for (var i = Children.Count - 1; i >= 0; i--) Children[i].Destroy();
    }

    /// <summary>Where a skill is seen; it tells what the skill does.</summary>
    sealed class Place : UiObject
    {
        public Place(CharacterSkillModel skill) =>
            (TakesTouches, Components) = (true, [new HasTip(() => Tip.Of(skill, skill.GetDescription("*{0}*")))]);
    }
}
