/*
 * Times the skill: sound at 1.15 - 0.3 = 0.85 seconds, blow at 1.15.
 */
using Quellor.Game.App.Sounds;

namespace Quellor.Game.Fishing.Scene;

public sealed class GameKrakenController() : GameMonsterController(skillSeconds: 2.4f, blow: 1.15f, Fx.EFFECT_KRAKEN_BLOW, soundLead: 0.3f);
