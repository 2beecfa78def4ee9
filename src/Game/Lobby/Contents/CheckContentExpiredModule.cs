using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.App.Clocks;
using Quellor.Game.MasterData;

namespace Quellor.Game.Lobby.Contents;

public enum ExpiredContentProcType
{
    None, Disable, Destroy, Event,
}

/// <summary>Takes away what belongs to a content whose time is over, at once or when it ends.</summary>
public sealed class CheckContentExpiredModule(ContentType contentType, ExpiredContentProcType expiredContentProcType) : Component
{
    [Inject(Optional = true)] readonly ViewContentManager? _viewContentManager = null;

    /// <summary>Told for <see cref="ExpiredContentProcType.Event"/>, also when the time isn't over.</summary>
    public Action<bool>? OnExpired { get; init; }

    /// <summary>Whoever made it calls <see cref="TryExpiredProc"/>.</summary>
    public bool Manually { get; init; }

    public void TryExpiredProc()
    {
        if (_viewContentManager is not { } contents) return;
        var hasExpired = contents.HasExpired(contentType);
        SetExpiredState(hasExpired);
        if (!hasExpired && contents.GetContent(contentType).ExpiredDate is { } end) WaitAsync(end).Forget();
    }

    protected override void OnStart()
    {
        if (!Manually) TryExpiredProc();
    }

    /// <summary>By the game's clock, which the server may put right meanwhile.</summary>
    async Task WaitAsync(DateTime end)
    {
        while (!TimeHelper.Expired(end)) await Frame.DelayUnscaled(1, Owner.Life);
        SetExpiredState(true);
    }

    void SetExpiredState(bool hasExpired)
    {
        if (expiredContentProcType == ExpiredContentProcType.Event) OnExpired?.Invoke(hasExpired);
        else if (!hasExpired) return;
        else if (expiredContentProcType == ExpiredContentProcType.Disable) Owner.Active = false;
        else if (expiredContentProcType == ExpiredContentProcType.Destroy) Owner.Destroy();
    }
}
