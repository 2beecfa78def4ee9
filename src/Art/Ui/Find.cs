namespace Quellor.Art.Ui;

/// <summary>What was in a bottle.</summary>
/// <param name="Amount">Several of the same come in one bottle.</param>
/// <param name="Graded">Whether the grade's letters are shown.</param>
/// <param name="Name">Written below it.</param>
/// <param name="Corks">How many bottles this one stands for.</param>
public readonly record struct Find(Icon Icon, int Grade, bool New = false, string? Amount = null, bool Graded = true, string Name = "", int Corks = 1);
