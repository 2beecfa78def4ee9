/*
 * Builds the GameEvent values that TrackEvent hands to the sink. A factory fixes the event's name
 * and fills a JsonObject, which Create turns into one string; events without properties carry an
 * empty string, which EventFile writes as null. Nothing is sent from here and no state is kept, so
 * the factories can be called in any order.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Quellor.Game.App;
using Quellor.Wire;

namespace Quellor.Game.Services.Analytics;

// The events, with their properties in the order in which they are sent.
public static partial class TapDBHelper
{
    const int Channel = 2;
    const string TitleScene = "Title";

    public static GameEvent CreateGameAwakeGameEvent() => new("#game_awake", "");

    public static GameEvent CreateInitGameGameEvent() => new("#init_game", "");

    public static GameEvent CreateEnterGameGameEvent() => new("#enter_game", "");

    public static GameEvent CreateTaAppEndGameEvent() => new("#ta_app_end", "");

    public static GameEvent CreateTaAppStartGameEvent() => new("#ta_app_start", "");

    public static GameEvent CreateLoadSceneGameEvent(string sceneName) =>
        Create("#load_scene", new() { ["#next_state"] = sceneName, ["#scene_name"] = sceneName });

    /// <summary>
    /// The account id goes out twice, as the account and as the role. EventFile swaps it for the
    /// alias in both places when it is the id given to SetUser.
    /// </summary>
    public static GameEvent CreateLoginGameEvent(string accountId, string nickname, int level) => Create("#login", new()
    {
        ["#account_id"] = accountId, ["#channel_id"] = Channel, ["#role_name"] = nickname, ["#role_id"] = accountId, ["#player_level"] = level,
    });

    public static GameEvent CreateUserLevelGameEvent(int level) => Create("#user_level", new() { ["#level_number"] = level });

    /// <summary>
    /// Success goes out as -1 with "true"; any other code keeps its own number and goes with
    /// "false".
    /// </summary>
    public static GameEvent CreateGameLoginResultGameEvent(ServiceStatusCode code) => Create("#game_login_result", new()
    {
        ["#code"] = code == ServiceStatusCode.Ok ? -1 : (int)code, ["#result"] = code == ServiceStatusCode.Ok ? "true" : "false",
    });

    public static GameEvent CreateTypeNameGameEvent(string nickname) =>
        Create("#type_name", new() { ["#enter_scene"] = TitleScene, ["#name_done"] = nickname });

    public static GameEvent CreateRealNameGameEvent(string done) =>
        Create("#real_name", new() { ["#enter_scene"] = TitleScene, ["#real_name_done"] = done });

    public static GameEvent CreateOrderInitGameEvent(string accountId, string itemName, string productId, int level) => Create("#order_init", new()
    {
        ["#channel_id"] = Channel, ["#account_id"] = accountId, ["#pay_name"] = itemName, ["#pay_id"] = productId, ["#player_level"] = level,
    });

    /// <summary>
    /// The one flag fills both #is_success and #ad_reward, as the text "True" or "False" that
    /// bool.ToString gives, capitalised unlike the words of the login result.
    /// </summary>
    public static GameEvent CreateWatchAdGameEvent(AdsType ad, bool isRewarded) => Create("#watch_ad", new()
    {
        ["#channel_id"] = Channel, ["#ad_name"] = ad.ToString(), ["#ad_id"] = Number((int)ad),
        ["#is_success"] = isRewarded.ToString(), ["#ad_reward"] = isRewarded.ToString(),
    });

    public static GameEvent CreateOpenWindowGameEvent(string name) =>
        Create("#open_window", new() { ["#message"] = "", ["#name"] = name, ["#result"] = "true" });

    public static GameEvent CreateCloseWindowGameEvent(string name) => Create("#close_window", new() { ["#name"] = name });

    public static GameEvent CreateMissionDoneGameEvent(int achievement) =>
        Create("#mission_done", new() { ["#mission_id"] = Number(achievement) });

    /// <summary>
    /// JsonObject keeps the order of insertion, so the initializers above decide the order in the
    /// text. The relaxed encoder leaves a Chinese nickname readable instead of escaping it.
    /// </summary>
    static GameEvent Create(string name, JsonObject properties) => new(name, properties.ToJsonString(EventFile.Plain));

    /// <summary>
    /// Makes ids text in the JSON: 12 becomes "12", whatever the player's culture.
    /// </summary>
    static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);
}
