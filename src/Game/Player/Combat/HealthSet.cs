using System.Numerics;

namespace Quellor.Game.Player.Combat;

/// <summary>A fighter's health. The gauges hold on to it and read it after each blow.</summary>
public sealed class HealthSet(BigInteger nowHealth, BigInteger maxHealth)
{
    public HealthSet(BigInteger maxHealth) : this(maxHealth, maxHealth)
    {
    }

    /// <summary>Below zero after a blow that was stronger than needed.</summary>
    public BigInteger NowHealth { get; private set; } = nowHealth;
    public BigInteger MaxHealth { get; } = maxHealth;

    public bool IsDead => NowHealth <= 0;

    public float Ratio => MaxHealth.IsZero ? 0 : (float)(Math.Max(0, (double)NowHealth) / (double)MaxHealth);

    public void IncreaseNowHealth(BigInteger value) => NowHealth = BigInteger.Max(0, BigInteger.Min(MaxHealth, NowHealth + value));

    public void DecreaseNowHealth(BigInteger value) => NowHealth -= value;
}
