using Quellor.Art.Icons;

namespace Quellor.Game.Ui.Controls.Text;

/// <summary>The signs that texts can hold: what one owns, in the order of the currencies.</summary>
static class TextIcons
{
    // Vouchers for draws stand among the currencies but never in a text, and have no number there.
    const int BeforeVouchers = 11, Vouchers = 7;

    public static Icon? Find(int number)
    {
        var index = number < BeforeVouchers ? number : number + Vouchers;
        return index >= 0 && index < PurseIcons.All.Length ? PurseIcons.All[index].Icon : null;
    }
}
