namespace Quellor.Visitor;

/// <summary>The game didn't do what a player would expect.</summary>
sealed class VisitException(string message) : Exception(message);
