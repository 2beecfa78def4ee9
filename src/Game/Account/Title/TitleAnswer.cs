namespace Quellor.Game.Account.Title;

/// <summary>What the player presses at the title.</summary>
public enum TitleAnswer { Guest, Social, SetSail, Account, Retry, Back }
