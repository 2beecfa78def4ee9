namespace Quellor.Game.Fishing.Scene;

public sealed class GameLeviathanController() : GameMonsterController(skillSeconds: 2.8f, blow: 1.3f);
