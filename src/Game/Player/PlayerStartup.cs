using Quellor.Engine.Injection;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Player;

public static class PlayerStartup
{
    public static void AddPlayer(Container container) => container
        .BindSingle<Interruptions>()
        .BindTransient<GetItemUseCase>()
        .BindTransient<VariateCurrencyUseCase>();
}
