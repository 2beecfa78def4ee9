namespace ContentTool.Tables;

/// <summary>All families. Saves know a fish by its place here: new families go to the end of <see cref="All"/>.</summary>
static class FishFamilies
{
    /// <summary>They bite in every sea; the number only says where they also swim in the background.</summary>
    public static readonly FishFamily[] OpenWater =
    [
        Common("Honey Dab", 1, ("Honey Dab", "蜜糖鲽"), ("Mustard Dab", "芥末鲽"), ("Seasick Dab", "晕船鲽"), ("Blueberry Dab", "蓝莓鲽"), ("Dab of Genius", "灵光一鲽")),
        Common("Puddle Perch", 2, ("Puddle Perch", "水洼鲈"), ("Gossip Perch", "八卦鲈"), ("Sunday Perch", "周日鲈"), ("Homesick Perch", "想家鲈"), ("Perchance", "也许鲈")),
        Common("Silver Whisp", 3, ("Silver Whisp", "银丝鱼"), ("Midnight Whisp", "子夜丝鱼"), ("Whispering Whisp", "悄悄话鱼"), ("Copper Whisp", "铜丝鱼"), ("Will-o'-the-Whisp", "鬼火丝鱼")),
        Common("Teacup Puffer", 4, ("Teacup Puffer", "茶杯河豚"), ("Saucer Puffer", "茶碟河豚"), ("Matcha Puffer", "抹茶河豚"), ("Huffy Puffer", "气鼓鼓河豚"), ("Storm in a Teacup", "杯中风暴")),
        Common("Rosy Fantail", 5, ("Rosy Fantail", "绯扇金鱼"), ("Fainting Fantail", "说晕就晕扇尾"), ("Opera Fantail", "歌剧扇尾"), ("Gossamer Fantail", "薄纱扇尾"), ("Standing Ovation", "满堂彩")),
        Common("Duskfin Tetra", 6, ("Duskfin Tetra", "暮鳍灯鱼"), ("Nightshift Tetra", "夜班灯鱼"), ("Disco Tetra", "迪斯科灯鱼"), ("Tetra Major", "大调灯鱼"), ("Last Train Home", "末班灯")),
        Common("Copper Salmon", 7, ("Copper Salmon", "赤铜鲑"), ("Uphill Salmon", "上坡鲑"), ("Salmon, Running Late", "要迟到了鲑"), ("Pickled Salmon", "腌渍鲑"), ("Salmon the Wise", "贤者鲑")),
        Common("Coral Jester", 8, ("Coral Jester", "珊瑚小丑"), ("Lime Jester", "青柠小丑"), ("Knock-Knock", "敲门小丑"), ("Sad Jester", "忧郁小丑"), ("Last Laugh", "笑到最后")),
        Common("Domino Butter", 9, ("Domino Butter", "多米诺蝶鱼"), ("Avocado Butter", "牛油果蝶鱼"), ("Peppermint Butter", "薄荷蝶鱼"), ("Better Butter", "更好的黄油"), ("Domino Effect", "骨牌效应")),
        Common("Parrot Baker", 10, ("Parrot Baker", "鹦嘴面包师"), ("Sourdough Baker", "酸面团师傅"), ("Blackberry Baker", "黑莓师傅"), ("Baker's Dozen", "第十三个面包"), ("The Upper Crust", "上流酥皮")),
    ];

    static readonly FishFamily[] HomeSeas =
    [
        // Amber Shallows
        Unique("Skipper Fly", 1, 0, ("Skipper Fly", "水漂飞鱼"), ("Stowaway Fly", "逃票飞鱼"), ("Postcard Fly", "明信片飞鱼"), ("Paper Plane", "纸飞机"), ("Window Seat", "靠窗座位")),
        Unique("Kite Moonfish", 1, 0, ("Kite Moonfish", "风筝月鱼"), ("Borrowed Moon", "借来的月亮"), ("Wednesday's Moon", "星期三的月亮"), ("Cheddar Moon", "奶酪月亮"), ("Over the Moon", "乐上月亮")),
        Boss("Grandfather Carp", 1, 0, ("Grandfather Carp", "鲤爷爷"), ("Carp in Slippers", "拖鞋鲤"), ("Grumbling Carp", "唠叨鲤"), ("Back-in-My-Day", "想当年"), ("Carpe Diem", "及时行鲤")),
        // Turtlenap Lagoon
        Unique("Feather Lion", 2, 0, ("Feather Lion", "羽狮鱼"), ("Dandelion", "蒲公英狮"), ("Vegetarian Lion", "吃素狮"), ("Napping Lion", "打盹狮"), ("Bad Hair Day", "炸毛日")),
        Unique("Heartail Gourami", 2, 0, ("Heartail Gourami", "心尾鱼"), ("First Crush", "初恋鱼"), ("Love Letter", "情书鱼"), ("It's Not You", "不是你的错"), ("Happily Ever After", "从此幸福")),
        Boss("Reef Stag", 2, 0, ("Reef Stag", "礁鹿"), ("Lagoon Stag", "礁湖鹿"), ("Stag Party", "单身派对"), ("Mahogany Stag", "红木鹿"), ("Coral Crown", "珊瑚冠冕")),
        // Petalfall Strait
        Unique("Willow Koi", 3, 0, ("Willow Koi", "柳影锦鲤"), ("Haiku Koi", "俳句锦鲤"), ("Koi with a Secret", "有心事锦鲤"), ("Spilled-Ink Koi", "泼墨锦鲤"), ("Playing Koi", "欲擒故纵")),
        Unique("Ribbon Eel", 3, 0, ("Ribbon Eel", "缎带鳗"), ("Gift-Wrap Eel", "包装纸鳗"), ("Red Tape", "繁文缛节"), ("Loose Thread", "线头鳗"), ("Snake in the Grass", "草丛里的蛇")),
        Boss("Amber Monarch", 3, 310, ("Blossom Monarch", "落樱君主"), ("Apricot Monarch", "杏花君主"), ("Keeper of the Tea", "掌茶人"), ("Spring Rain Monarch", "春雨君主"), ("The Last Petal", "最后一瓣")),
        // Rainbow's End
        Unique("Plum Discus", 4, 0, ("Plum Discus", "梅子圆盘鱼"), ("Jam Discus", "果酱圆盘鱼"), ("Discus Thrower", "掷饼冠军"), ("Scratched Record", "跳针唱片"), ("Endless Discussion", "没完没了")),
        Unique("Quilted Box", 4, 0, ("Quilted Box", "拼布箱鲀"), ("Lunch Box", "便当盒"), ("Lost Luggage", "丢失行李"), ("Music Box", "八音盒"), ("Pandora's Lunch", "潘多拉的便当")),
        Boss("Pearl Sovereign", 4, 0, ("Pearl Sovereign", "珍珠女皇"), ("Duchess of Drizzle", "毛毛雨女公爵"), ("Knight in Scales", "鳞甲骑士"), ("Queen Mother-of-Pearl", "珠母太后"), ("Pot of Gold", "虹尾金罐")),
        // Jademist Pillars
        Unique("Needle Heron", 5, 0, ("Needle Heron", "针喙鹭鱼"), ("Haystack Needle", "草堆里的针"), ("Acupuncturist", "针灸师傅"), ("Calligraphy Brush", "狼毫鱼"), ("Point Taken", "一针见血")),
        Unique("Old Whiskers", 5, 0, ("Old Whiskers", "老胡须"), ("Teahouse Whiskers", "茶馆胡须"), ("Philosopher Catfish", "哲学鲶"), ("Bamboo Whiskers", "竹林胡须"), ("Close Shave", "好险好险")),
        Boss("Grandfather Carp", 5, 80, ("Cloud Abbot", "云中方丈"), ("Misplaced Mountain", "走丢的山"), ("Hermit of Nine Falls", "九瀑隐士"), ("Carp at the Gate", "龙门前的鲤"), ("Nearly a Dragon", "差点成龙")),
        // Saffron Gulf
        Unique("Lantern Angel", 6, 0, ("Lantern Angel", "灯笼神仙鱼"), ("Oasis Angel", "绿洲神仙鱼"), ("Bazaar Angel", "还价神仙鱼"), ("Mirage", "海市蜃楼"), ("Angel Investor", "天使投资人")),
        Unique("Sunset Marlin", 6, 0, ("Sunset Marlin", "落日旗鱼"), ("Caravan Marlin", "商队旗鱼"), ("Pepper Marlin", "胡椒旗鱼"), ("Lost Sabre", "失落弯刀"), ("Horizon Splitter", "劈开天际线")),
        Boss("Thunder Grouper", 6, 130, ("Sultan of Sand", "流沙苏丹"), ("Camel's Cousin", "骆驼表亲"), ("Genie on Holiday", "休假灯神"), ("Forty Thieves", "四十大盗"), ("Open Sesame", "芝麻开门")),
        // Lanternwake Bay
        Unique("Midnight Lamp", 7, 0, ("Midnight Lamp", "午夜提灯"), ("Reading Lamp", "床头灯"), ("Overtime Lamp", "加班灯"), ("Don't Wait Up", "别等门了"), ("Bright Idea", "灵机一动")),
        Unique("Willow Koi", 7, 200, ("Festival Koi", "庙会锦鲤"), ("Inkstone Koi", "砚台锦鲤"), ("Riddle Koi", "灯谜锦鲤"), ("Jackpot Koi", "头奖锦鲤"), ("Wishing Koi", "许愿锦鲤")),
        Boss("Amber Monarch", 7, 0, ("Amber Monarch", "琥珀君主"), ("Lantern Monarch", "千灯君主"), ("Firework Monarch", "烟火君主"), ("Monarch in Disguise", "微服君主"), ("Afterglow", "晚霞余晖")),
        // Whalesong Floes
        Unique("Bluewake Tuna", 8, 0, ("Bluewake Tuna", "蓝浪金枪鱼"), ("Frostbitten Tuna", "冻僵金枪鱼"), ("Piano Tuna", "调音师金枪鱼"), ("Choir Tuna", "合唱团金枪鱼"), ("Perfect Pitch", "绝对音感")),
        Unique("Kite Moonfish", 8, 160, ("Snow-Globe Moon", "雪球月亮"), ("Dozing Moon", "瞌睡月亮"), ("Cold Shoulder", "冷淡月亮"), ("Moon in a Scarf", "围巾月亮"), ("Tip of the Iceberg", "冰山一角")),
        Boss("Sunset Marlin", 8, 170, ("Icebreaker", "破冰者"), ("Solo Tenor", "独唱男高音"), ("Unicorn's Alibi", "独角兽的不在场证明"), ("Spear of Winter", "凛冬之枪"), ("The Big Chill", "大寒")),
        // Grumblecone Isles
        Unique("Feather Lion", 9, 350, ("Cinder Lion", "余烬狮"), ("Hothead Lion", "暴脾气狮"), ("Green Chilli Lion", "青椒狮"), ("Singed Eyebrows", "烧焦的眉毛"), ("The Mane Event", "压轴鬃毛")),
        Unique("Old Whiskers", 9, 340, ("Soot Whiskers", "煤烟胡须"), ("Blacksmith Catfish", "铁匠鲶"), ("Burnt Toast", "烤焦吐司"), ("Mutterer", "碎碎念"), ("Rumour of Lava", "熔岩传闻")),
        Boss("Thunder Grouper", 9, 0, ("Thunder Grouper", "雷鸣石斑"), ("Landlord Grouper", "房东石斑"), ("Indigestion", "消化不良"), ("Magma Cum Laude", "熔岩优等生"), ("Temper, Temper", "消消气")),
        // Northglow Fjord
        Unique("Stargazer Ray", 10, 0, ("Stargazer Ray", "观星魟"), ("Blanket Ray", "毛毯魟"), ("Sleepless Ray", "失眠魟"), ("X-Ray", "X光魟"), ("Ray of Hope", "一线希望")),
        Unique("Skipper Fly", 10, 100, ("Aurora Fly", "极光飞鱼"), ("Mitten Fly", "手套飞鱼"), ("Longship Fly", "长船飞鱼"), ("Red-Eye Flight", "红眼航班"), ("Northern Delight", "北国之喜")),
        Boss("Reef Stag", 10, 150, ("Fjord Stag", "峡湾鹿"), ("Elk in the Room", "屋里的麋鹿"), ("Guest at the Long Table", "长桌来客"), ("Stag of Nine Winters", "九冬之鹿"), ("Antlers of the Night", "夜之角")),
        // Starfall Deep
        Unique("Midnight Lamp", 11, 110, ("Night Light", "小夜灯"), ("Wishing Lamp", "许愿灯"), ("Lights Out", "熄灯了"), ("Ghost of a Star", "亡星之灯"), ("The Last Lamplighter", "最后的点灯人")),
        Unique("Quilted Box", 11, 60, ("Cosmic Box", "宇宙箱鲀"), ("Suggestion Box", "意见箱"), ("Box of Maybes", "薛定谔的鱼"), ("Boxed Constellation", "装箱星座"), ("Small Bang", "小爆炸")),
        Boss("Pearl Sovereign", 11, 220, ("Star Sovereign", "群星女皇"), ("The Milky Wake", "银河尾迹"), ("Comet's Widow", "彗星遗孀"), ("Queen of Quiet", "寂静女王"), ("The One That Got Away", "跑掉的那条")),
    ];

    /// <summary>Seen only in seas of their own, and never in the book. A sea's monsters stand alone in their families.</summary>
    static readonly FishFamily[] EventSeas =
    [
        Unique("Honey Dab", Seas.GoldenFishery, 0, ("Pocket Money", "零花钱"), ("Penny Dab", "铜板鲽"), ("Dividend Dab", "分红鲽"), ("Interest Dab", "利息鲽"), ("Golden Parachute", "黄金降落伞")) with { Spread = 0.03f, Size = 0.8f },
        Boss("Amber Monarch", Seas.GoldenFishery, 12, ("Old Money", "老钱"), ("Petty Cash", "小金库"), ("Compound Interest", "利滚利"), ("The Gold Standard", "金本位"), ("Midas, Regretful", "后悔的点金王")) with { Spread = 0.08f },
        Boss("Thunder Grouper", Seas.Conqueror, 240, ("The Unsinkable Grudge", "不沉的怨念")) with { Size = 1.7f },
        Boss("Rosy Kraken", Seas.Kraken, 0, ("Rosy Kraken", "绯红海怪")),
        Boss("Honey Leviathan", Seas.Leviathan, 0, ("Honey Leviathan", "蜜金海龙")),
        Boss("Island Hydra", Seas.Hydra, 0, ("Island Hydra", "背岛九头蛇")),
        Boss("Midnight Kraken", Seas.Monsters, 0, ("Midnight Kraken", "子夜海怪")),
        Boss("Storm Leviathan", Seas.Monsters, 0, ("Storm Leviathan", "风暴海龙")),
        Boss("Temple Hydra", Seas.Monsters, 0, ("Temple Hydra", "神殿九头蛇")),
    ];

    public static readonly FishFamily[] All = [.. OpenWater, .. HomeSeas, .. EventSeas];

    static FishFamily Common(string body, int sea, params (string, string)[] kinds) => new(body, sea, FishType.Common, 0, kinds);
    static FishFamily Unique(string body, int sea, float hue, params (string, string)[] kinds) => new(body, sea, FishType.UniqueNormal, hue, kinds);
    static FishFamily Boss(string body, int sea, float hue, params (string, string)[] kinds) => new(body, sea, FishType.UniqueBoss, hue, kinds);
}
