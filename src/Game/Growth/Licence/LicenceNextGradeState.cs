/*
 * Answers whether the next grade can be bought: a paid promotion needs Possible, and Max bars even
 * a free one.
 */
namespace Quellor.Game.Growth.Licence;

public enum LicenceNextGradeState
{
    None, NotEnoughCurrency, Possible, Max,
}
