/*
 * Gives each of the other anglers a name by number. Rivals makes one Rival for every number from 0
 * up to Count, and each Rival fetches its name here once, when it is constructed. The length of
 * the list therefore decides how many of them there are.
 */
namespace Quellor.LocalServer.League;

/// <summary>What the other anglers call themselves.</summary>
static class RivalNames
{
    /// <summary>
    /// The position is the angler's number, and that number also seeds the dice for id, country,
    /// avatar and catches. Inserting, removing or reordering entries moves names onto other
    /// anglers' ids and records; a name put at the end only adds one more angler and leaves the
    /// earlier ones as they were. Changing a text in place renames that angler and nothing else.
    /// </summary>
    static readonly string[] Names =
    [
        "Old Barnacle", "Nixie", "Tuuli", "Momo", "Kestrel", "Captain Nap", "Soup Of The Day", "Not A Shark", "Gull Seven", "Deep Thought",
        "一竿风月", "Salty Pretzel", "咸鱼翻身", "Marguerite", "TwoLeftOars", "海带阿姨", "Wormwood", "Bjorn", "Finn Again", "小虾米",
        "Knot My Problem", "老船长", "Aiko", "Puddle", "摸鱼大师", "reelfunny", "Ottoline", "Cod Almighty", "雾里看鱼", "Big Sven",
        "Lighthouse Lou", "鱼见鱼爱", "Sardina", "Mister Pike", "阿橘", "noodle_arms", "Hook Line Tinker", "Isla", "今天不空军", "Tidy Pool",
        "Gone Wishing", "Emre", "空军司令", "Driftwood", "Bait Expectations", "Yuki", "小鱼干", "Grandpa Joe", "ThirdAnchor", "Anemone Amy",
        "Rusty", "愿者上钩", "Seaweed Steve", "Lena K.", "The Other Cat", "晚风", "Moby Dickens", "Crumb", "钓不到不回家", "Wanda",
        "Slack Tide", "Pablo", "浪里小白条", "Fog Horn", "Eel Be Back", "Hanna", "胖头鱼", "quiet_water", "Sprat", "Olaf The Damp",
        "渔舟唱晚", "Bobber Down", "Mina", "Nettie", "月下独钓", "Haddock Holmes", "Pip", "大力水鸟", "Leaky Boots", "Zander",
        "Tackle Me", "三点水", "Ms Marlin", "barely afloat", "北岛的猫", "Cornish Tom", "Squid Pro Quo", "Ida", "打工鱼", "Halibut Hal",
        "Sleepy Otter", "星期八", "Rodney", "Kelpie", "甜甜圈", "Oh Buoy", "Milo", "一斤螃蟹", "Just Nora", "Last Biscuit",
        "Minnow Big Deal", "阿福", "Skerry", "Tomasz", "风平浪静", "Perch Please", "Juno", "水手不晕船", "Wet Socks", "Clementine",
        "Cast Away Carl", "小满", "Trout Of Luck", "Freja", "鲸落", "Brinebeard", "Tove", "河豚先生", "Dr. Drizzle", "Ripple",
        "Two Worms Wilma", "捞月亮的人", "Ansel", "SockeyeToSockeye", "Uncle Drift", "南瓜船", "Petra", "gone_by_noon", "Captain Maybe", "糯米鱼丸",
        "Marina Trench", "Jonas", "No Bites Yet", "海的那边", "Bucket List", "Rosalind", "睡不醒的鲶鱼", "Tidewalker", "Pike Perfect", "Olive",
        "Half A Sandwich", "千里江陵", "Holy Mackerel", "Signe", "dampsocks77", "咕噜咕噜", "The Tall One", "Bernard", "Lured Again", "小鱼儿",
        "Whelk Come Back", "Noor", "一网打不尽", "Fishful Thinking", "Sir Nibbles", "Agnes", "老王的船", "Dock Holiday", "Still Here", "Kaito",
        "浮漂不动", "Prawn Shop", "Elsbeth", "Lee Shore", "鱼缸外的世界", "Sunday Sailor", "Plaice Holder", "Mirek", "不加班钓鱼社", "Nobody Special",
        "Clam Chowder Dad", "Yara", "海盐汽水", "Wendell", "Reel Talk", "早睡早起", "Second Mate", "Nautical Nonna", "Otto", "风筝与鱼",
        "Bass Clef", "Liv", "三条腿的螃蟹", "Tangled Again", "Gilbert", "Knotty By Nature", "阿海", "Thimble", "Oarsome", "Camille",
        "鱼跃此时海", "Hook, Then Look", "Dewey", "Roe Your Boat", "晴天带伞", "Marlin Bound", "Zofia", "left my hat", "海边的咖啡", "Benno",
        "A Bit Fishy", "Tern Around", "小船长豆豆", "Ingrid", "Kelp Wanted", "Skipper Sue", "钓胜于鱼", "Moss", "Flounder's Keepers", "Ravi",
        "Ebb & Joe", "月亮是圆的", "Winkle", "Cape Nod", "Ferry Godmother", "Hugo", "慢慢来", "Sturgeon General", "Beatrix", "Luffing Out Loud",
        "水母不咬人", "Anchors Astray", "Teo", "Porthole Paula", "一条咸鱼", "Shoal Mate", "Grumpy Pelican", "Wren", "鱼在水里游", "Pier Pressure",
        "Old Tom Cod", "Suki", "Carp Diem", "海风吹呀吹", "Dinghy Bell", "Maarten", "Scuttlebutt", "Rain Again", "北风与蚯蚓", "Five More Minutes",
    ];

    /// <summary>
    /// Follows the list by itself, so a longer list needs no change in Rivals.
    /// </summary>
    public static int Count => Names.Length;

    /// <summary>
    /// Counts from 0: Of(0) is "Old Barnacle", and with ten names to a row, Of(10) is the first of
    /// the second row. A negative number, or one from Count upwards, throws
    /// IndexOutOfRangeException.
    /// </summary>
    public static string Of(int rival) => Names[rival];
}
