using Quellor.Engine.Objects;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using R3;

namespace Quellor.Game.Ui;

/// <summary>Paints its owner anew when the player chooses another language, or writes its words anew.</summary>
/// <param name="write">For owners that hold written words: writes them now and after each change.</param>
public sealed class FollowsLanguage(Action? write = null) : Component
{
    IDisposable? _subscription;

    protected override void OnCreated() => _subscription = LanguageConfig.Language.Skip(write is null ? 1 : 0).Subscribe(_ => Follow());

    protected override void OnDestroyed() => _subscription?.Dispose();

    void Follow()
    {
        if (write is not null) write();
        else ((Painted)Owner).Refresh();
    }
}
