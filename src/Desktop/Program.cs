using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Engine.Loop;
using Quellor.Engine.Window;
using Quellor.Game.Fishing;

using var loop = new GameLoop();
using var window = new GameWindow(loop, "Quellor");
loop.Stage.Add(new SeaView(SeaMaps.Amber, AnglerKit.Of("R")));
window.Run();
