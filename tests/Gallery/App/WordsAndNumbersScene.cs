/*
 * Puts formatted numbers, grade colours and localized names side by side on one page. Build lays
 * out two columns and starts CountAsync, which keeps the gold label counting for as long as the
 * label lives. The button moves on to the next language, and the fish labels rewrite themselves
 * through their subscriptions.
 */
using Quellor.Art.Core;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Ui.Controls;
using R3;

namespace Quellor.Gallery.App;

/// <summary>Gold that counts, grades in their colours, and names that change their language while one looks.</summary>
public sealed class WordsAndNumbersScene : GalleryScene
{
    public override double ShootAt => 1.6;

    /// <summary>
    /// Where the next count begins; CountAsync raises it with each round.
    /// </summary>
    double _gold = 950;

    public override void Build(UiObject root, GameLoop loop)
    {
        if (!TsvTableData.IsLoaded) TsvTableData.Load();

        root.AddChild(new Picture((canvas, _) => canvas.Clear(Theme.Cream)) { Anchor = Anchor.Fill, Bleed = 0 });
        Label gold = new("") { Size = 90, Weight = Weight.Heavy, Align = Alignment.MiddleCenter };
        PaperButton language = new() { Text = "English / 中文", SizeDelta = new(420, 80) };
        // The remainder leads from the last language back to the first.
        language.Clicked += () => LanguageConfig.ChangeLanguage((LanguageConfig.LanguageIndex + 1) % LanguageConfig.LanguageCodes.Count);
        // The right column takes every twelfth fish, places 0, 12, 24 and so on up to 180, at most
        // 16 of them, so the names come from all over the first part of the table.
        root.AddChild(new Row
        {
            Anchor = Anchor.Fill, Padding = new(60), Spacing = 60, Stretches = true,
            Children =
            [
                new Column { Grows = 1, Spacing = 40, Stretches = true, Children = [gold, Grades(), language] },
                new Column { Grows = 1, Spacing = 14, Stretches = true, Children = [.. Fish.Manager.Where((_, place) => place % 12 == 0).Take(16).Select(NameOf)] },
            ],
        });
        CountAsync(gold).Forget();
    }

    async Task CountAsync(Label label)
    {
        // The loop has no other end than the label's, so it stops once the scene is gone.
        while (label.IsAlive)
        {
            // Arguments are evaluated from left to right, so the start is the old amount and the
            // end the new one: 950 to 35,150, then 35,150 to 1,300,550. Swapping them would break
            // the count.
            await label.PlayNumberAnimation(amount => label.Text = amount.ToPointString(), _gold, _gold *= 37, 1);
            await Frame.Delay(0.5);
        }
    }

    static Grid Grades() => new()
    {
        Columns = 6, CellSize = new(125, 60), Spacing = new(12, 12),
        Children =
        [
            .. ItemGradeColor.Manager.Select(row => new Label(StringDefines.ToItemGradeString(row.ItemGrade))
            {
                Size = 40, Weight = Weight.Heavy, Align = Alignment.MiddleCenter,
                Color = ColorDefines.GetColorByItemGradeType(row.ItemGrade), Outline = Theme.Night,
            }),
        ],
    };

    static Label NameOf(Fish fish)
    {
        Label label = new("") { Size = 34 };
        // The text is set nowhere else, so name and weight are both formatted anew whenever the
        // language is published.
        LanguageConfig.Language.Subscribe(_ => label.Text = $"{LocalizeHelper.FromName(fish.NameIndex)}  {WeightUnitHelper.ToWeightString(fish.DefaultWeight)}");
        return label;
    }
}
