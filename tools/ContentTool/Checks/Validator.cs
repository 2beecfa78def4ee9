/*
 * Runs all checks on a content folder and returns the faults, an empty list meaning that none was
 * found. Files come first, then the rules between tables, then the comparison with the
 * definitions; the last two run only while the list is still empty. The search for terms in the
 * source code runs in any case.
 */
namespace ContentTool.Checks;

/// <summary>Finds what is wrong with the content before a player does.</summary>
static class Validator
{
    public static List<string> Check(string folder)
    {
        var faults = new List<string>();
        // ToArray makes the reading happen now. Left lazy, the sheets would be read anew at each
        // use, and their faults would come in late and repeatedly.
        var sheets = TsvTableData.Tables.Select(table => Sheet.Read(folder, table, faults)).ToArray();
        var texts = TextCheck.Read(Path.Combine(folder, "texts"), faults);
        TextCheck.EveryTermHasItsText(sheets, texts, faults);

        // Rules look from table to table, so they wait until all of them can be read.
        if (faults.Count == 0)
        {
            var rules = new Rules(sheets, faults);
            ItemRules.Check(rules);
            SeaRules.Check(rules);
            GrowthRules.Check(rules);
            MissionRules.Check(rules);
            TradeRules.Check(rules);
        }
        if (faults.Count == 0) SameAsDefinitions(folder, faults);
        TextCheck.EveryTermInCodeHasItsText(Path.Combine(folder, "..", "src", "Game"), texts, faults);
        return faults;
    }

    static void SameAsDefinitions(string folder, List<string> faults)
    {
        foreach (var (path, text) in ContentBook.Write().Files())
        {
            var there = File.ReadAllLines(Path.Combine(folder, path));
            var wanted = text.Split('\n');
            // Finds the first line that differs, or -1 if none does. Past the end of the shorter
            // text ElementAtOrDefault gives null, so a missing or surplus line counts as a
            // difference.
            var line = Enumerable.Range(0, Math.Max(there.Length, wanted.Length)).FirstOrDefault(i => there.ElementAtOrDefault(i) != wanted.ElementAtOrDefault(i), -1);
            if (line >= 0) faults.Add($"{path}, line {line + 1}: differs from the definitions in tools/ContentTool/Tables; change it there and run \"generate\"");
        }
    }
}
