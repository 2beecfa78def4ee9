/*
 * Builds short display strings without keeping state. Wording comes from LocalizeHelper in the
 * current language, while percentages and item amounts are formatted with the invariant culture.
 * The arrow popup methods take finished text instead of a term, and wrap its parts in colour tags.
 */
using System.Globalization;
using System.Numerics;
using Quellor.Game.MasterData;

namespace Quellor.Game.App.Texts;

/// <summary>How levels, grades, amounts and bonuses are written on every screen.</summary>
public static class StringDefines
{
    public const string ZeroString = "0";
    public const string HyphenString = "-";

    const string NameTag = "<#FFC300>";
    const string GainTag = "<#A3F32B>";
    const string EndTag = "</color>";

    public static string ToFullLevelString(int level) => LocalizeHelper.FromDescription("DESC_LEVEL", level);

    /// <summary>"BB" for <see cref="ItemGradeType.Bb"/>.</summary>
    public static string ToItemGradeString(ItemGradeType grade) => grade.ToString().ToUpperInvariant();

    public static string ToFullItemGradeString(ItemGradeType grade) =>
        LocalizeHelper.FromDescription("DESC_EQUIPMENT_GRADE", ToItemGradeString(grade));

    public static string ToIconResourcesPath(string iconName) => $"Icon/{iconName}";

    /// <summary>Ten-thousandths as a percentage: "1,250.5%".</summary>
    public static string ToAbilityPercentName(BigInteger value) =>
        ((double)value / 100).ToString("#,0.##", CultureInfo.InvariantCulture) + "%";

    /// <summary>
    /// For 1250, Number gives "+1250" and any other type "+12.5%".
    /// </summary>
    public static string ToAbilityDescInProSkill(string name, BigInteger value, AbilityRefType refType) =>
        $"{name} +{(refType == AbilityRefType.Number ? value : ToAbilityPercentName(value))}";

    /// <summary>
    /// An amount equal to the maximum is still written out; only a larger one becomes the maximum
    /// with a plus.
    /// </summary>
    public static string ToInventoryItemAmountString(double amount) => amount > Constants.MAX_INVENTORY_AMOUNT
        ? $"{Constants.MAX_INVENTORY_AMOUNT}+"
        : amount.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>
    /// The seconds fill {0} through FiguresInText: 12.5 stays "12.5" and 1200 becomes "1,200".
    /// </summary>
    public static string ToSecondsString(double seconds, string descriptionTerm) =>
        LocalizeHelper.FromDescription(descriptionTerm, seconds);

    /// <summary>The old value in a popup that shows old and new.</summary>
    public static string ToArrowPopupBeforeString(string name, string description, params object[] values) =>
        $"{NameTag}{name}{EndTag} {Fill(description, values)}";

    /// <summary>
    /// The name's tag is closed before the gain's opens, so the two colours don't nest.
    /// </summary>
    public static string ToArrowPopupAfterString(string name, string description, params object[] values) =>
        $"{NameTag}{name}{EndTag} {GainTag}{Fill(description, values)}{EndTag}";

    /// <summary>
    /// Without values the text is returned untouched, so braces in it are not read as places.
    /// </summary>
    static string Fill(string text, object[] values) => values.Length == 0 ? text : string.Format(text, values);
}
