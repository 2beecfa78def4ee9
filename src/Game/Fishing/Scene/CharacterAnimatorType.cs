namespace Quellor.Game.Fishing.Scene;

public enum CharacterAnimatorType
{
    Idle, Cast, Landing, Failure, Hook, Pull, Release, LandingAndCasting,
}

public enum CharacterFacialMajorType
{
    Basic, Smile, Sad,
}

/// <summary>The faces themselves, from a calm one over three cheerful to four strained ones.</summary>
public enum CharacterFacialMinorType
{
    Basic, Smile_00, Smile_01, Smile_02, Sad_00, Sad_01, Sad_02, Sad_03,
}
