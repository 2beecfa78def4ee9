/*
 * Offers the languages of LanguageConfig as tabs with the present one chosen, and hands a newly
 * chosen index to LanguageConfig.
 */
using Quellor.Art.Icons;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Account.Title;

/// <summary>All languages, each named in its own. The game changes to the chosen one at once.</summary>
public sealed class LanguagePopupController : PopupController
{
    PopupSheet _sheet = null!;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_SETTING_LANGUAGE"), Icon = MenuIcons.Globe, ContentHeight = 120,
            Content =
            [
                new BrinefoldTabToggleContainer(TabLook.Choice, [.. LanguageConfig.LanguageCodes.Select(code => LocalizeHelper.Texts.Find("LANGUAGE_NAME", code))])
                {
                    // Chosen and the index that Choose receives both count along LanguageCodes, so
                    // the labels must keep its order.
                    Anchor = Anchor.Center, SizeDelta = new(560, 76), Chosen = LanguageConfig.LanguageIndex, Changed = Choose,
                },
            ],
        },
    ];

    void Choose(int language)
    {
        LanguageConfig.ChangeLanguage(language);
        // Build stored the title as a finished string in the former language, so it is looked up
        // again, after the change.
        _sheet.Title = LocalizeHelper.FromName("NAME_SETTING_LANGUAGE");
    }
}
