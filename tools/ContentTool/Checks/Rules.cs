using System.Runtime.CompilerServices;

namespace ContentTool.Checks;

/// <summary>What rules are made of. Each names the column that it speaks of, so that a fault can be found.</summary>
sealed class Rules(IReadOnlyList<Sheet> sheets, List<string> faults)
{
    public IEnumerable<T> All<T>() where T : BaseTable => SheetOf<T>().Rows.Cast<T>();

    /// <summary>The column's name is taken from the expression: <c>Each((Fish f) => f.SizeType, ...)</c>.</summary>
    public void Each<T, TValue>(Func<T, TValue> column, Func<T, bool> holds, string otherwise, [CallerArgumentExpression(nameof(column))] string name = "") where T : BaseTable
    {
        foreach (var row in All<T>())
            if (!holds(row)) Fault(row, name, $"{column(row)} {otherwise}");
    }

    public void Refers<T, TValue>(Func<T, TValue> column, IEnumerable<TValue> known, string what, [CallerArgumentExpression(nameof(column))] string name = "") where T : BaseTable
    {
        var set = known.ToHashSet();
        Each(column, row => set.Contains(column(row)), $"is no {what}", name);
    }

    public void ReferAll<T, TValue>(Func<T, IEnumerable<TValue>> column, IEnumerable<TValue> known, string what, [CallerArgumentExpression(nameof(column))] string name = "") where T : BaseTable
    {
        var set = known.ToHashSet();
        foreach (var row in All<T>())
            foreach (var value in column(row))
                if (!set.Contains(value)) Fault(row, name, $"{value} is no {what}");
    }

    public void Unique<T, TValue>(Func<T, TValue> column, [CallerArgumentExpression(nameof(column))] string name = "") where T : BaseTable
    {
        var seen = new HashSet<TValue>();
        Each(column, row => seen.Add(column(row)), "is there twice", name);
    }

    /// <summary>Every member has its row, but for the ones named.</summary>
    public void Covers<T, TValue>(Func<T, TValue> column, IEnumerable<TValue> wanted, [CallerArgumentExpression(nameof(column))] string name = "") where T : BaseTable
    {
        foreach (var missing in wanted.Except(All<T>().Select(column))) Fault<T>(name, $"no row for {missing}");
    }

    /// <summary>The game counts these rows: from first, one by one, in the order of the file.</summary>
    public void CountsUp<T>(Func<T, int> column, int first, Func<T, object>? within = null, [CallerArgumentExpression(nameof(column))] string name = "") where T : BaseTable
    {
        foreach (var group in All<T>().GroupBy(within ?? (_ => 0)))
        {
            var next = first;
            foreach (var row in group)
            {
                if (column(row) != next) Fault(row, name, $"{column(row)} stands where {next} should");
                next = column(row) + 1;
            }
        }
    }

    /// <summary>Bands follow on each other without a gap and reach far enough.</summary>
    public void Bands<T>(Func<T, int> from, Func<T, int> to, int first, Func<T, int> reach, Func<T, object>? within = null, [CallerArgumentExpression(nameof(from))] string name = "", [CallerArgumentExpression(nameof(to))] string end = "") where T : BaseTable
    {
        foreach (var group in All<T>().GroupBy(within ?? (_ => 0)))
        {
            var next = (long)first;
            foreach (var row in group)
            {
                if (from(row) != next) Fault(row, name, $"{from(row)} leaves a gap or an overlap; {next} is next");
                next = to(row) + 1L;
            }
            if (next <= reach(group.Last())) Fault(group.Last(), end, $"ends at {next - 1}, but {reach(group.Last())} is needed");
        }
    }

    /// <summary>Chances of a group make up the whole, or all of them hold -1 for "equally likely".</summary>
    public void Chances<T>(Func<T, int> column, Func<T, object> within, bool evenly = false, [CallerArgumentExpression(nameof(column))] string name = "") where T : BaseTable
    {
        foreach (var group in All<T>().GroupBy(within))
        {
            if (evenly && group.All(row => column(row) == Constants.FIXED_REWARD_PROB_VALUE)) continue;
            if (group.Sum(column) != Constants.BASE_VALUE_FOR_PROBABILITY || group.Any(row => column(row) < 0)) Fault(group.First(), name, $"the chances of this group make {group.Sum(column)} instead of {Constants.BASE_VALUE_FOR_PROBABILITY}");
        }
    }

    public void Fault<T>(string column, string text) where T : BaseTable => faults.Add($"{SheetOf<T>().Table.FileName}.tsv, column {Name(column)}: {text}");

    public void Fault<T>(T row, string column, string text) where T : BaseTable => faults.Add($"{SheetOf<T>().Place(row, Name(column))}: {text}");

    /// <summary>"(Fish f) => f.SizeType" speaks of SizeType.</summary>
    static string Name(string expression) => expression.Split('.', ' ', '(', ')').Last(part => part.Length > 0);

    Sheet SheetOf<T>() => sheets.Single(s => s.Table is IReadOnlyList<T>);
}
