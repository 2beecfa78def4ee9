namespace Quellor.Game.Save.Records;

/// <summary>A reward's way from not earned, over earned and waiting, to taken.</summary>
public enum RewardReceiveState
{
    None,
    AvailReceive,
    Received,
}
