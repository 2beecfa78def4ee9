namespace ContentTool.Tables;

/// <summary>What the shop's tags say, one for each product of a row.</summary>
static class ShopWords
{
    public static readonly (string English, string Chinese)[] Passes =
    [
        ("The better half of every reward.", "每份奖励更好的那一半。"),
        ("More of the better half.", "又是更好的那一半。"),
        ("The better half of the better half.", "更好的那一半里更好的一半。"),
    ];

    public static readonly (string English, string Chinese)[] Outfits =
    [
        ("Waterproof. Tested against soup.", "防水，用汤测试过。"),
        ("The feather has its own cabin.", "羽毛有自己的舱房。"),
        ("Knock before you speak to me.", "跟我说话前请先敲一敲。"),
        ("The hat is also the tent.", "帽子也是帐篷。"),
        ("Warm to minus forty. Tested on a cousin.", "保暖到零下四十度，拿表弟试过。"),
        ("Six spare sleeves.", "多送六只袖子。"),
        ("The hat points at the interesting bits.", "帽子尖会指向精彩的地方。"),
        ("Has goggles. Has never flown.", "有护目镜，没飞过。"),
        ("The fish run faster. So do you.", "鱼逃得更快，你追得也更快。"),
        ("You always get a seat.", "走到哪儿都有人让座。"),
        ("The sea steps back for you twice a day.", "大海每天为你退两次。"),
    ];

    public static readonly (string English, string Chinese)[] Chests =
    [
        ("Amber Chest", "琥珀箱"),
        ("Lagoon Chest", "礁湖箱"),
        ("Blossom Chest", "落樱箱"),
        ("Rainbow Chest", "虹尾箱"),
        ("Jade Chest", "翠雾箱"),
        ("Saffron Chest", "番红箱"),
        ("Lantern Chest", "千灯箱"),
        ("Whalesong Chest", "鲸歌箱"),
        ("Volcano Chest", "火山箱"),
        ("Aurora Chest", "极光箱"),
        ("Starfall Chest", "星落箱"),
        ("Chest from Elsewhere", "别处来的箱子"),
        ("Chest of the Rest", "剩下的箱子"),
    ];

    public static readonly (string English, string Chinese)[] OnChests =
    [
        ("Smells of late afternoons.", "闻起来像傍晚。"),
        ("A turtle slept on it. Several years.", "有只乌龟在上面睡过，睡了几年。"),
        ("Packed in petals. They get everywhere.", "用花瓣垫着，撒得到处都是。"),
        ("So this is where the pot went.", "原来金罐子在这儿。"),
        ("Carried down nine hundred steps. Please clap.", "从九百级台阶上搬下来的，请鼓掌。"),
        ("The price was haggled over. You weren't there.", "已经还过价了，当时你不在。"),
        ("Glows a little. That's normal.", "会发点光，正常现象。"),
        ("Hums when you lift it.", "一抬就哼歌。"),
        ("Open with gloves.", "请戴手套打开。"),
        ("Green on Mondays, violet otherwise.", "星期一是绿的，平时是紫的。"),
        ("Fell from very high. Nothing broke.", "从很高的地方掉下来，什么都没碎。"),
        ("The label says elsewhere. We checked.", "标签写着“别处”，我们核对过。"),
        ("Everything that didn't fit into the others.", "前面的箱子装不下的都在这。"),
    ];

    public static readonly (string English, string Chinese)[] OnWildChests =
    [
        ("The lid has been nailed down. Twice.", "盖子钉过了，钉了两遍。"),
        ("The turtle on this one is awake.", "这个上面的乌龟醒着。"),
        ("The petals came in sideways.", "花瓣是横着飞进来的。"),
        ("Struck by lightning, in seven colours.", "被雷劈过，七种颜色的。"),
        ("The steps were wet this time.", "这次台阶是湿的。"),
        ("More sand than chest. Worth it.", "沙子比箱子多，但值得。"),
        ("Every lantern went out but this one.", "灯全灭了，只剩这一盏。"),
        ("The whales sang louder. So does the chest.", "鲸鱼唱得更响，箱子也是。"),
        ("Do not shake. It shakes by itself.", "请勿摇晃，它自己会摇。"),
        ("The lid froze shut. Breathe on it.", "盖子冻住了，哈口气。"),
        ("Something inside is still falling.", "里面有东西还在往下掉。"),
    ];
}
