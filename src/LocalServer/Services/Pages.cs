using Quellor.Wire;

namespace Quellor.LocalServer.Services;

/// <summary>Long lists are told page by page, the first being 1.</summary>
static class Pages
{
    const int MostRows = 100, Last = int.MaxValue / MostRows;

    /// <param name="textOf">What a row is found by.</param>
    public static PaginationDto<T> Find<T>(IEnumerable<T> rows, PaginationFilter filter, Func<T, string?> textOf)
    {
        T[] found = [.. rows.Where(row => string.IsNullOrEmpty(filter.Keyword) || textOf(row)?.Contains(filter.Keyword, StringComparison.OrdinalIgnoreCase) == true)];
        var size = filter.PageSize is > 0 and < MostRows ? filter.PageSize : MostRows;
        var page = Math.Clamp(filter.PageNumber, 1, Last);
        return new()
        {
            Data = [.. found.Skip((page - 1) * size).Take(size)], CurrentPage = page, PageSize = size, TotalCount = found.Length, TotalPages = (found.Length + size - 1) / size,
        };
    }
}
