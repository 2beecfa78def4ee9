namespace Quellor.Game.Navigation.Branches;

/// <summary>Told how far the next scene has come.</summary>
public interface ILoadingStepper
{
    void StartLoading();

    /// <param name="progress">0 to 1.</param>
    void SetLoadingStep(float progress);

    void FinishLoading();
}
