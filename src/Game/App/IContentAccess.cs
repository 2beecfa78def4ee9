using Quellor.Game.MasterData;
using R3;

namespace Quellor.Game.App;

/// <summary>Which contents are open, and which have something to take.</summary>
public interface IContentAccess
{
    /// <summary>Tells each content when it opens.</summary>
    Observable<ContentType> OpenedContents { get; }

    bool AccessibleContentsPage(ContentType contentType);

    /// <summary>The red dot.</summary>
    void SetNotificationState(ContentType contentType, bool active);
}
