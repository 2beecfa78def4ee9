namespace Quellor.Game.Fishing.Scene;

public sealed class GameKrakenController() : GameMonsterController(skillSeconds: 2.4f, blow: 1.15f);
