/*
 * Times the skill: sound at 1.3 - 0.88 = 0.42 seconds, blow at 1.3.
 */
using Quellor.Game.App.Sounds;

namespace Quellor.Game.Fishing.Scene;

public sealed class GameLeviathanController() : GameMonsterController(skillSeconds: 2.8f, blow: 1.3f, Fx.EFFECT_LEVIATHAN_BLOW, soundLead: 0.88f);
