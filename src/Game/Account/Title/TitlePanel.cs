using Quellor.Engine.Motion;
using Quellor.Engine.Ui;

namespace Quellor.Game.Account.Title;

/// <summary>What lies at the title's lower left corner. One of them shows at a time.</summary>
public abstract class TitlePanel : UiObject
{
    const float Rise = 26, RiseSeconds = 0.32f;

    protected TitlePanel()
    {
        (Anchor, Active) = (Anchor.BottomLeft, false);
    }

    /// <summary>Gets what the player presses.</summary>
    public Action<TitleAnswer>? Answered { get; set; }

    public void Appear()
    {
        if (Active) return;
        Active = true;
        Tweens.Run(RiseSeconds, t => (Alpha, AnchoredPosition) = (Math.Min(1, t * 1.5f), AnchoredPosition with { Y = -Rise * (1 - t) })).Unscaled().On(this, "appear");
    }

    protected Action Answer(TitleAnswer answer) => () => Answered?.Invoke(answer);
}
