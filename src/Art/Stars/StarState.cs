namespace Quellor.Art.Stars;

/// <summary>What a star has for jewels: a closed place, an open one, or a jewel in it.</summary>
public enum StarState { Locked, Open, Set }
