using Quellor.Art.Scene;
using Quellor.Engine.Ui;

namespace Quellor.Game.Tutorial.Guide;

/// <summary>Lines that the cat says one after the other.</summary>
/// <param name="Dialogs">Their terms.</param>
/// <param name="CharacterIndexes">How the cat feels at each.</param>
/// <param name="Lit">Stays bright while the rest of the screen is dark. A press on it counts there as well.</param>
public sealed record TutorialDialogSet(string[] Dialogs, CatMood[] CharacterIndexes, Selectable? Lit);
