namespace Quellor.LocalServer.League;

/// <summary>What the other anglers call themselves.</summary>
static class RivalNames
{
    static readonly string[] Names =
    [
        "Old Barnacle", "Nixie", "Tuuli", "Momo", "Kestrel", "Captain Nap", "Soup Of The Day", "Not A Shark", "Gull Seven", "Deep Thought",
        "一竿风月", "Salty Pretzel", "咸鱼翻身", "Marguerite", "TwoLeftOars", "海带阿姨", "Wormwood", "Bjorn", "Finn Again", "小虾米",
        "Knot My Problem", "老船长", "Aiko", "Puddle", "摸鱼大师", "reelfunny", "Ottoline", "Cod Almighty", "雾里看鱼", "Big Sven",
        "Lighthouse Lou", "鱼见鱼爱", "Sardina", "Mister Pike", "阿橘", "noodle_arms", "Hook Line Tinker", "Isla", "今天不空军", "Tidy Pool",
        "Gone Wishing", "Emre", "空军司令", "Driftwood", "Bait Expectations", "Yuki", "小鱼干", "Grandpa Joe", "ThirdAnchor", "Anemone Amy",
        "Rusty", "愿者上钩", "Seaweed Steve", "Lena K.", "The Other Cat", "晚风", "Moby Dickens", "Crumb", "钓不到不回家", "Wanda",
        "Slack Tide", "Pablo", "浪里小白条", "Fog Horn", "Eel Be Back", "Hanna", "胖头鱼", "quiet_water", "Sprat", "Olaf The Damp",
        "渔舟唱晚", "Bobber Ross", "Mina", "Netflicks", "月下独钓", "Haddock Holmes", "Pip", "大力水鸟", "Leaky Boots", "Zander",
        "Tackle Me", "三点水", "Ms Marlin", "barely afloat", "北岛的猫", "Cornish Tom", "Squidward Ho", "Ida", "打工鱼", "Halibut Hal",
        "Sleepy Otter", "星期八", "Rodney", "Kelpie", "甜甜圈", "Oh Buoy", "Milo", "一斤螃蟹", "Just Nora", "Last Biscuit",
        "Minnow Big Deal", "阿福", "Skerry", "Tomasz", "风平浪静", "Perch Please", "Juno", "水手不晕船", "Wet Socks", "Clementine",
        "Cast Away Carl", "小满", "Trout Of Luck", "Freja", "鲸落", "Brinebeard", "Tove", "河豚先生", "Dr. Plankton", "Ripple",
    ];

    /// <summary>Whoever comes late finds the name taken, and adds a number.</summary>
    public static string Of(int rival) => rival < Names.Length ? Names[rival] : $"{Names[rival * 7 % Names.Length]}{10 + rival * 37 % 89}";
}
