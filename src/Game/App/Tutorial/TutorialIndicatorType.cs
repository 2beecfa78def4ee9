namespace Quellor.Game.App.Tutorial;

/// <summary>What the tutorial can point at. The numbers are flags, so that a sign may stand for several.</summary>
[Flags]
public enum TutorialIndicatorType
{
    None = 1,
    NormalAbility_AttackDamage = 2,
    NormalAbility_Health = 4,
    NormalAbility_CriticalProb = 8,
    NormalAbility_CriticalDmg = 16,
    NormalAbility_BaitBuffDmg = 32,
    NormalAbility_BaitBuffAs = 64,
    ObtainSkill = 128,
    BaitBuff = 256,
    Aquarium = 512,
    Acheivement = 1024,
    Mail = 2048,
    Gacha = 4096,
    SecretSea = 8192,
    CoinBuff = 16384,
    Equipment = 32768,
    Character = 65536,
    NormalAbility = Character | NormalAbility_AttackDamage | NormalAbility_Health | NormalAbility_CriticalProb | NormalAbility_CriticalDmg
        | NormalAbility_BaitBuffDmg | NormalAbility_BaitBuffAs,
}
