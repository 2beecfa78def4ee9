namespace Quellor.Game.Aquarium.Grand;

/// <summary>A fish moves out. What it has found goes to the player first.</summary>
public sealed class NewAquariumWithdrawFishUseCase(NewAquariumRepository repository, NewAquariumObtainFishRewardUseCase obtain)
{
    public void Execute(NewAquariumModel tank, int position)
    {
        obtain.Execute(tank, position);
        repository.Update(new NewAquariumWithdrawDto(tank.Index, position));
        tank.MoveOut(position);
    }
}
