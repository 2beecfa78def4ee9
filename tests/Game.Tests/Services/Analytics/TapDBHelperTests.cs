/*
 * Pins down the text of the analytics events and of the file that keeps them. The first test
 * compares name and properties for one event after another; the others write through an EventFile
 * to a temporary file and read it only after the using block has disposed the writer.
 */
using Quellor.Game.App;
using Quellor.Game.Services.Analytics;
using Quellor.Wire;

namespace Quellor.Game.Tests.Services.Analytics;

public sealed class TapDBHelperTests
{
    public static TheoryData<GameEvent, string, string> Events() => new()
    {
        { TapDBHelper.CreateGameAwakeGameEvent(), "#game_awake", "" },
        { TapDBHelper.CreateGameLoginResultGameEvent(ServiceStatusCode.Ok), "#game_login_result", """{"#code":-1,"#result":"true"}""" },
        { TapDBHelper.CreateGameLoginResultGameEvent(ServiceStatusCode.BlockedUser), "#game_login_result", """{"#code":5,"#result":"false"}""" },
        { TapDBHelper.CreateTypeNameGameEvent("渔夫"), "#type_name", """{"#enter_scene":"Title","#name_done":"渔夫"}""" },
        {
            TapDBHelper.CreateWatchAdGameEvent(AdsType.rv_reward_gacha_rod, isRewarded: true), "#watch_ad",
            """{"#channel_id":2,"#ad_name":"rv_reward_gacha_rod","#ad_id":"3010","#is_success":"True","#ad_reward":"True"}"""
        },
    };

    /// <summary>
    /// Properties are compared as text, so order, quotes and letter case all count: a login result
    /// says "true" where a watched ad says "True".
    /// </summary>
    [Theory, MemberData(nameof(Events))]
    public void Events_carry_their_properties_in_order(GameEvent gameEvent, string name, string properties) =>
        Assert.Equal((name, properties), (gameEvent.EventName, gameEvent.Properties));

    [Fact]
    public void The_file_keeps_a_line_for_each_event_and_nowhere_the_id_that_signs_in()
    {
        const string id = "5f0c9e";
        var path = Path.GetTempFileName();
        // The file already holds the id in a line of its own. Two events are tracked and two lines
        // expected, so that old line has to be gone as well.
        File.WriteAllText(path, $"{id}\n");
        using (var file = new EventFile(path))
        {
            file.SetUser(id, "Marlin");
            file.Track(TapDBHelper.CreateLoginGameEvent(id, "Marlin", 7));
            file.Track(TapDBHelper.CreateUserLevelGameEvent(7));
        }

        var lines = File.ReadAllLines(path);
        Assert.Equal(2, lines.Length);
        Assert.EndsWith("""
            "event":"#user_level","properties":{"#level_number":7}}
            """, lines[1]);
        // The id went in twice, through SetUser and through the login event, and may show up in
        // neither line.
        Assert.All(lines, line => Assert.DoesNotContain(id, line));
        File.Delete(path);
    }

    [Fact]
    public void The_file_starts_anew_before_it_gets_too_long()
    {
        var path = Path.GetTempFileName();
        File.WriteAllText(path, "{}\n");
        using (var file = new EventFile(path))
        {
            for (var i = 0; i < 12_000; i++) file.Track(TapDBHelper.CreateUserLevelGameEvent(i));
        }

        // 1 << 20 is 1,048,576 bytes, which the file may pass by no more than 200. The last line
        // still has to be the newest event, level 11999, so it is older lines that make room.
        Assert.InRange(new FileInfo(path).Length, 1, (1 << 20) + 200);
        Assert.Contains("11999", File.ReadLines(path).Last());
        File.Delete(path);
    }
}
