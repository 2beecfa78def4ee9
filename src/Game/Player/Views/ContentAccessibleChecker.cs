using Quellor.Engine.Injection;
using Quellor.Engine.Objects;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using R3;

namespace Quellor.Game.Player.Views;

/// <summary>Shows its object, such as a lock, only while a content is closed; or, turned round, only while it is open.</summary>
public sealed class ContentAccessibleChecker(ContentType content, bool disableAtAccessible = true) : Component
{
    [Inject(Optional = true)] readonly IContentAccess? _viewContentManager = null;

    /// <summary>What the tutorial points at is there, even if its lock says otherwise.</summary>
    public void ActiveFromIndicator(ContentType contentType)
    {
        if (contentType == content) Owner.Active = true;
    }

    protected override void OnCreated() =>
        _viewContentManager?.OnChangeOpenStateObservable(content).Subscribe(open => Owner.Active = open != disableAtAccessible).RegisterTo(Life);
}
