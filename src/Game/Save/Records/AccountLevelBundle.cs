/*
 * Keeps the account's level and experience beside a few plain counters; LoadLevelInfo and
 * SaveLevelInfo move the two as a pair, and turning experience into levels is left to the caller.
 */
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class AccountLevelBundle : VersionedBundle
{
    public int playCount;
    public int nickNameChangeCount;
    public int levelValue = 1;
    public double expValue;
    public int savingPotCount;
    public int savingPotLevel;

    public (int Level, double Exp) LoadLevelInfo => (levelValue, expValue);

    public void SaveLevelInfo(int level, double exp) => (levelValue, expValue) = (level, exp);
}
