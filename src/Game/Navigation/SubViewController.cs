namespace Quellor.Game.Navigation;

/// <summary>A panel inside another view, which goes through its life with it.</summary>
public abstract class SubViewController : ViewController
{
    // For code that runs a panel by itself:

    public Task PushAndShowAsync(Parameters? parameters)
    {
        Push(parameters);
        return ShowAsync();
    }

    public async Task PopAndHideAsync()
    {
        await HideAsync();
        Pop();
    }
}
