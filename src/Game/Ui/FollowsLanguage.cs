using Quellor.Engine.Objects;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using R3;

namespace Quellor.Game.Ui;

/// <summary>Paints its owner anew when the player chooses another language.</summary>
public sealed class FollowsLanguage : Component
{
    IDisposable? _subscription;

    protected override void OnCreated() => _subscription = LanguageConfig.Language.Skip(1).Subscribe(_ => ((Painted)Owner).Refresh());

    protected override void OnDestroyed() => _subscription?.Dispose();
}
