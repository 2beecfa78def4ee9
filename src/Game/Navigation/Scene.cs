/*
 * Names the scenes; None is 0 and so the default.
 */
namespace Quellor.Game.Navigation;

public enum Scene { None, BootStrap, EntryPoint, Title, Game }
