namespace Quellor.Game.Aquarium;

/// <summary>The same page, opened before the great tanks.</summary>
public sealed class NewAquariumPageController : AquariumPageController
{
    protected override int FirstTank => 1;
}
