using Quellor.Engine.Motion;
using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <summary>An object that plays named clips. Their lengths and events belong to the game, not to its pictures.</summary>
public class AnimatorBehaviour : SceneObject
{
    readonly AnimationClip[] _clips;

    public AnimatorBehaviour(params AnimationClip[] clips)
    {
        _clips = clips;
        Animator = Add(new Animator(clips));
    }

    public Animator Animator { get; }

    public void PlayAnimation(string name) => Animator.Play(name);

    /// <returns>Seconds.</returns>
    public float PlayAnimationAndGetLength(string name)
    {
        Animator.Play(name);
        return (float)_clips.Single(clip => clip.Name == name).Seconds;
    }
}
