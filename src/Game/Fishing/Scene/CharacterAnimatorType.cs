namespace Quellor.Game.Fishing.Scene;

public enum CharacterAnimatorType
{
    Idle, Cast, Landing, Failure, Hook, Pull, Release, LandingAndCasting,
}

public enum CharacterFacialMajorType
{
    Basic, Smile, Sad,
}
