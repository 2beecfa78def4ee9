using Quellor.Engine.Objects;
using R3;

namespace Quellor.Game.Growth.Buffs;

/// <summary>Tells its owner how a buff goes, at once and then until the owner is gone.</summary>
public sealed class BuffActivator : Component
{
    readonly CompositeDisposable _disposables = [];

    public void Initialize(BuffModelBase model)
    {
        var widget = (IBuffActivator)Owner;
        model.BuffState.Subscribe(widget.OnBuffStateChanged).AddTo(_disposables);
        model.RemainDurationSeconds.Subscribe(widget.DoOnBuffDuration).AddTo(_disposables);
    }

    protected override void OnDestroyed() => _disposables.Dispose();
}
