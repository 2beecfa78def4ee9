namespace Quellor.Game.MasterData;

/// <summary>Texts and times of the notifications sent while the game is closed.</summary>
public sealed class Push(Cells cells) : BaseTable
{
    public static PushManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int PushId { get; init; } = cells.Int(); // the first-days push uses seven ids from here
    public PushType PushType { get; init; } = cells.Enum<PushType>();
    public PushDayType PushDayType { get; init; } = cells.Enum<PushDayType>();
    public int PushTime { get; init; } = cells.Int(); // hour of the day
    public int RewardLimitTime { get; init; } = cells.Int();
    public bool Repeat { get; init; } = cells.Bool();
    public string TitleIndex { get; init; } = cells.Text(); // terms joined by "|", one is drawn
    public string DescIndex { get; init; } = cells.Text(); // likewise
    public string PushIconName { get; init; } = cells.Text();
    public IReadOnlyList<int> RewardIndexes { get; init; } = cells.Ints();
    public IReadOnlyList<int> RewardAmounts { get; init; } = cells.Ints();
}

public sealed class PushManager() : BaseManager<Push>(cells => new Push(cells));
