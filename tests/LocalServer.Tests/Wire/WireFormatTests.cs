/*
 * Pins down the bytes that WireSerializer writes and what it accepts when reading. Bodies pairs
 * serialised values with the expected bytes in hexadecimal; the other tests feed bytes written by
 * hand or send a record there and back. A change that breaks one of these would break the
 * understanding with the other side, even if both directions still agreed with each other.
 */
using MessagePack;
using Quellor.Wire;
using Quellor.Wire.Serialisation;

namespace Quellor.LocalServer.Tests.Wire;

public sealed class WireFormatTests
{
    /// <summary>
    /// Tuples are arrays: 93 announces three values, CB a double, and CD1771 is 6001. A time is a
    /// pair of timestamp and offset in minutes: CD01E0 is 480, D1FED4 is -300. Both times carry the
    /// same stamp, 65937D25, because it holds the local 03:04:05 as if it were UTC. Records are
    /// maps with inherited keys last, and null is written as C0, not left out.
    /// </summary>
    public static TheoryData<byte[], string> Bodies() => new()
    {
        { WireSerializer.Serialize(Nil.Default), "C0" },
        { WireSerializer.Serialize("Default"), "A744656661756C74" },
        { WireSerializer.Serialize((0, 20)), "920014" },
        { WireSerializer.Serialize((12.5, 6001, 2)), "93CB4029000000000000CD177102" },
        { WireSerializer.Serialize<(string?, string?, string?)>(("a", null, "b")), "93A161C0A162" },
        { WireSerializer.Serialize(new DateTimeOffset(2024, 1, 2, 3, 4, 5, TimeSpan.FromHours(8))), "92D6FF65937D25CD01E0" },
        { WireSerializer.Serialize(new DateTimeOffset(2024, 1, 2, 3, 4, 5, TimeSpan.FromHours(-5))), "92D6FF65937D25D1FED4" },
        {
            WireSerializer.Serialize(new ResBase { StrVal = "abc", IntVal = 1.5 }),
            "83A653747256616CA3616263A6496E7456616CCB3FF8000000000000AA537461747573436F646500"
        },
        {
            WireSerializer.Serialize(new StorageDto { Name = "Default", Bytes = "{}"u8.ToArray() }),
            "84A44E616D65A744656661756C74A44A736F6EC0A54279746573C4027B7DB04C6173744D6F64696669656444617465C0"
        },
        { WireSerializer.Serialize(ResponseBase.Unknown()), "81AA537461747573436F6465CD2710" },
        { WireSerializer.Serialize(new GiftProductGetResponse { Data = new() }), "82A44461746185A24964C0A44E616D65C0AB5375626A6563745465726DC0AB436F6E74656E745465726DC0A75265776172647390AA537461747573436F646500" },
    };

    /// <summary>
    /// ToHexString gives capital letters, so the expected texts need them, too.
    /// </summary>
    [Theory, MemberData(nameof(Bodies))]
    public void Values_travel_as_agreed(byte[] body, string expected) => Assert.Equal(expected, Convert.ToHexString(body));

    [Fact]
    public void Keys_come_in_any_order_unknown_ones_are_skipped_and_absent_ones_are_zero()
    {
        // Three entries: StatusCode is 9 and comes first, although it is written last. "Extra" is
        // unknown and holds a map with an array inside, which has to be skipped as a whole for
        // StrVal to be found behind it.
        var body = Convert.FromHexString("83" + "AA537461747573436F646509" + "A54578747261" + "81A16192C001" + "A653747256616CA178");

        var record = WireSerializer.Deserialize<ResBase>(body);

        Assert.Equal((ServiceStatusCode)9, record.StatusCode);
        Assert.Equal("x", record.StrVal);
        Assert.Equal(0, WireSerializer.Deserialize<PaginationFilter>(new byte[] { 0x80 }).PageSize);
    }

    [Fact]
    public void A_record_survives_the_way_there_and_back()
    {
        // The ticks add 0.1234567 seconds, so a format that kept only whole seconds or
        // milliseconds would fail.
        var time = new DateTimeOffset(2026, 5, 6, 7, 8, 9, TimeSpan.Zero).AddTicks(1234567);
        var mail = new MailDto
        {
            Id = "m1", Group = 2, ReceiveTime = time, ExpiryTime = time.AddDays(1), Sender = MailSender.Event,
            RewardItems = [new RewardGameItem { Index = 5001, Amount = 3 }],
        };

        var back = WireSerializer.Deserialize<MailSearchResponse>(WireSerializer.Serialize(new MailSearchResponse { Data = [mail] })).Data!.Single();

        Assert.Equal((mail.Id, mail.Group, time, mail.ExpiryTime, mail.TakeTime, mail.Sender), (back.Id, back.Group, back.ReceiveTime, back.ExpiryTime, back.TakeTime, back.Sender));
        Assert.Equal(5001, back.RewardItems!.Single().Index);
    }

    [Fact]
    public void Nothing_can_stand_for_a_class_but_not_for_a_struct()
    {
        byte[] nil = [0xC0];
        Assert.Null(WireSerializer.Deserialize<MessageRequest>(nil));
        // These three are structs and can't be null. The text of the message is compared word for
        // word, so it belongs to what is agreed.
        Action[] reads = [() => WireSerializer.Deserialize<JoinRequest>(nil), () => WireSerializer.Deserialize<MessageResponse>(nil), () => WireSerializer.Deserialize<NotificationMessageResponse>(nil)];
        Assert.All(reads, read => Assert.Equal("typecode is null, struct not supported", Assert.ThrowsAny<InvalidOperationException>(read).Message));
        // An empty map is something other than nil: it gives a struct with its fields at zero.
        Assert.Equal((0, Guid.Empty), (WireSerializer.Deserialize<MessageResponse>(new byte[] { 0x80 }).LeaderboardType, WireSerializer.Deserialize<MessageResponse>(new byte[] { 0x80 }).Id));
    }

    /// <summary>
    /// The empty body has no first byte, and 84 promises four entries that never come. Both have to
    /// end in the serialiser's own exception, like a wrong type.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("A178")] // a text where a record belongs
    [InlineData("84")] // cut off
    public void Anything_else_is_refused(string body) =>
        Assert.ThrowsAny<MessagePackSerializationException>(() => WireSerializer.Deserialize<ResBase>(Convert.FromHexString(body)));
}
