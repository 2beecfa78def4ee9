namespace ContentTool.Tables;

/// <summary>
/// Skills of the angler, of fish and of monsters. The angler's keep their numbers 1 to 14 for ever: the game fills their
/// descriptions and places their effects by number. An effect is named after its painter.
/// </summary>
static class Skills
{
    const int FirstPlayerSkill = 8000;
    public const int PlayerAttack = 8020, FishAttack = 8021;

    public static void Write(ContentBook book)
    {
        foreach (var skill in Angler)
        {
            book.Add(skill.Row(book));
            book.Add(Balance.SkillPieces.Select((piece, i) => new CharacterSkillEnhanceWeight(Cells.None)
            {
                Index = book.Next<CharacterSkillEnhanceWeight>() + i, Group = FirstPlayerSkill + skill.Number - 1, MinLevel = piece.From, MaxLevel = piece.To, EquipmentGrade = piece.Grade,
            }).ToArray());
        }
        book.Add(BasicAttack(PlayerAttack, UnitType.Player, book.Text("NAME_SKILL_NAME_0020", "Rod Strike", "挥竿")), BasicAttack(FishAttack, UnitType.Fish, book.Text("NAME_SKILL_NAME_0021", "Bite", "撕咬")));
        foreach (var skill in Monsters) book.Add(skill.Row(book));
    }

    sealed record AnglerSkill(int Number, string Art, string Chinese, SkillType Type)
    {
        /// <summary>{0} and so on are what the game knows about this number: values, seconds, or hits.</summary>
        public (string English, string Chinese) Text { get; init; }
        /// <summary>The same values in short, for the note after an upgrade.</summary>
        public (string English, string Chinese) Short { get; init; } = ("{0}%", "{0}%");
        public required (ItemGradeType Grade, EquipmentType Type, int Amount) Price { get; init; }
        public AbilityType Of { get; init; } = AbilityType.AttackDamage;
        public int Value { get; init; }
        public int PerLevel { get; init; }
        public int Ticks { get; init; } = 1;
        public float Interval { get; init; } = 0.1f;
        public int[] MoreTicksAt { get; init; } = [];
        public (UnitStateType Type, float Seconds, float PerLevel) State { get; init; }
        public float Cooldown { get; init; } = 12;
        public bool OnSelf { get; init; }
        public bool Passive { get; init; }
        public bool Lasting { get; init; }
        public string Sound { get; init; } = "";

        public CharacterSkill Row(ContentBook book)
        {
            var number = Number.ToString("0000");
            book.Text($"NAME_SKILL_ENHANCE_{number}", Short.English, Short.Chinese);
            var target = OnSelf ? TargetType.Me : TargetType.Other;
            return new CharacterSkill(Cells.None)
            {
                Index = Number, GlobalIndex = FirstPlayerSkill + Number - 1, Enable = true, User = UnitType.Player, UseGlobalCooldown = !Passive, ShowUi = true, IsPassiveSkill = Passive,
                SkillType = Type, NameIndex = book.Text($"NAME_SKILL_NAME_{number}", Art, Chinese), DescIndex = book.Text($"DESC_SKILL_{number}", Text.English, Text.Chinese),
                IconIndex = Art, SoundIndex = Sound,
                EffectParticleSpawnType = Lasting ? SkillParticleSpawnType.FirstSkipTick : Ticks > 1 ? SkillParticleSpawnType.Tick : SkillParticleSpawnType.Once,
                EffectParticleIndex = Passive ? "" : Art, EffectParticleAttachTarget = target,
                PersistParticleIndex = Lasting ? Art : "", PersistParticleAttachTarget = target,
                EquipmentIndexForGetSkill = Gear.GlobalIndex(Price.Type, Price.Grade), EquipmentAmountForGetSkill = Price.Amount, EquipmentTypeForEnhanceSkill = Price.Type,
                TargetType = target, AnimationName = "None", NumberOfTicks = Ticks, TickInterval = Interval,
                RefAbilityType = Of, DefaultRefAbility = Value, AdditionalRefValuePerLevel = PerLevel, AbilityRefValueType = AbilityRefType.Percent,
                State = State.Type, StateDuration = State.Seconds, StateDurationAddedForEachLevel = State.PerLevel,
                CooldownDue = Cooldown / 3, CooldownPeriod = Cooldown, LevelOfIncreaseNumberOfTicks = MoreTicksAt,
            };
        }
    }

    static readonly AnglerSkill[] Angler =
    [
        new(1, "High Tide", "涨潮", SkillType.Normal)
        {
            Text = ("Calls a wave that breaks over the fish for {0}% of your attack.", "唤来一道大浪拍向鱼，造成攻击力{0}%的伤害。"),
            Price = (ItemGradeType.D, EquipmentType.Rod, 4), Value = 30000, PerLevel = 1500, Cooldown = 10, Sound = "EFFECT_SKILL_001",
        },
        new(2, "Whirlpool", "漩涡", SkillType.Normal)
        {
            Text = ("The sea spins for {0} seconds. Every turn deals {1}% of your attack.", "海水旋转{0}秒，每转一圈造成攻击力{1}%的伤害。"), Short = ("{0} s, {1}%", "{0}秒，{1}%"),
            Price = (ItemGradeType.C, EquipmentType.Reel, 10), Value = 9000, PerLevel = 450, Ticks = 5, Interval = 0.5f, Cooldown = 14, Sound = "EFFECT_SKILL_002",
        },
        new(3, "Wide Net", "天罗地网", SkillType.Normal)
        {
            Text = ("Throws a net that nobody asked for, for {0}% of your attack.", "撒出一张没人要求的大网，造成攻击力{0}%的伤害。"),
            Price = (ItemGradeType.C, EquipmentType.Lure, 12), Value = 45000, PerLevel = 2200, Cooldown = 15, Sound = "EFFECT_SKILL_003",
        },
        new(4, "Anchor Drop", "落锚", SkillType.State)
        {
            Text = ("Drops the anchor on the fish's plans. It is stunned for {0} seconds.", "一锚砸碎鱼的算盘，眩晕{0}秒。"), Short = ("{0} s", "{0}秒"),
            Price = (ItemGradeType.B, EquipmentType.Rod, 10), State = (UnitStateType.Stun, 2, 0.02f), Cooldown = 20, Sound = "EFFECT_SKILL_004",
        },
        new(5, "Bubble Burst", "泡泡连珠", SkillType.Normal)
        {
            Text = ("Every bubble pops for {0}% of your attack. There are {1} of them.", "每颗泡泡造成攻击力{0}%的伤害，一共{1}颗。"), Short = ("{0}% × {1}", "{0}% × {1}"),
            Price = (ItemGradeType.Bb, EquipmentType.Lure, 10), Value = 7000, PerLevel = 350, Ticks = 8, Interval = 0.15f, MoreTicksAt = [20, 50, 100], Cooldown = 16, Sound = "EFFECT_SKILL_005",
        },
        new(6, "Falling Star", "流星", SkillType.Normal)
        {
            Text = ("Wishes for a star, and gets it. {0}% of your attack.", "许愿要一颗星星，它真的来了。造成攻击力{0}%的伤害。"),
            Price = (ItemGradeType.A, EquipmentType.Reel, 10), Value = 80000, PerLevel = 4000, Cooldown = 20, Sound = "EFFECT_SKILL_006",
        },
        new(7, "Depth Charge", "深水炸弹", SkillType.Normal)
        {
            Text = ("Frowned upon by the angling club. {0}% of your attack.", "钓鱼协会对此表示不满。造成攻击力{0}%的伤害。"),
            Price = (ItemGradeType.Aa, EquipmentType.Rod, 10), Value = 100000, PerLevel = 5000, Cooldown = 22, Sound = "EFFECT_SKILL_007",
        },
        new(8, "Thunder Cast", "雷霆抛竿", SkillType.Normal)
        {
            Text = ("A storm stands over the line for {0} seconds. Each bolt deals {1}% of your attack.", "雷暴笼罩鱼线{0}秒，每道闪电造成攻击力{1}%的伤害。"), Short = ("{0} s, {1}%", "{0}秒，{1}%"),
            Price = (ItemGradeType.Aaa, EquipmentType.Rod, 10), Value = 20000, PerLevel = 1000, Ticks = 6, Interval = 0.5f, Cooldown = 22, Sound = "EFFECT_SKILL_008",
        },
        new(9, "Cat's Luck", "猫的好运", SkillType.None)
        {
            Text = ("Always at work: the ship's cat believes in you. Critical damage +{0}%.", "始终生效：船猫相信你。暴击伤害+{0}%。"),
            Price = (ItemGradeType.S, EquipmentType.Lure, 8), Of = AbilityType.CriticalDamagePercent, Value = 2000, PerLevel = 200, Passive = true,
        },
        new(10, "Lighthouse", "灯塔", SkillType.Normal)
        {
            Text = ("Light has weight if there is enough of it. {0}% of your attack.", "光只要够多，也有分量。造成攻击力{0}%的伤害。"),
            Price = (ItemGradeType.Ss, EquipmentType.Rod, 8), Value = 160000, PerLevel = 8000, Interval = 0.6f, Lasting = true, Cooldown = 24, Sound = "EFFECT_SKILL_010",
        },
        new(11, "Deep Hug", "深海拥抱", SkillType.State)
        {
            Text = ("Eight arms hold you tight: for a moment nothing can hurt you. Every level makes the moment a little longer.", "八条手臂紧紧抱住你，片刻之间什么都伤不到你。等级越高，片刻越长。"), Short = ("A longer hug", "抱得更久"),
            Price = (ItemGradeType.Sss, EquipmentType.Reel, 8), State = (UnitStateType.Immortality, 2, 0.02f), OnSelf = true, Cooldown = 28, Sound = "EFFECT_SKILL_004",
        },
        new(12, "Ship's Bell", "船钟", SkillType.Heal)
        {
            Text = ("Soup is ready! Heals {0}% of your health and wards off blows for {1} s.", "开饭了！恢复{0}%体力，并在{1}秒内挡开攻击。"), Short = ("{0}%, {1} s", "{0}%，{1}秒"),
            Price = (ItemGradeType.R, EquipmentType.Lure, 8), Of = AbilityType.Health, Value = 2000, PerLevel = 40, State = (UnitStateType.Invulnerable, 1, 0.01f), OnSelf = true, Cooldown = 26, Sound = "EFFECT_SKILL_003",
        },
        new(13, "Shoal Rush", "鱼群掠影", SkillType.State)
        {
            Text = ("A shoal swims rings around you for {0} seconds. {1}% of all bites miss, the others lose {2}% of their strength.", "鱼群绕着你游{0}秒，{1}%的撕咬会落空，其余的威力减少{2}%。"), Short = ("{0} s, {1}%", "{0}秒，{1}%"),
            Price = (ItemGradeType.Rr, EquipmentType.Reel, 8), Of = AbilityType.EvadeProb, Value = 3000, PerLevel = 20, State = (UnitStateType.Evade, 4, 0.02f), OnSelf = true, Cooldown = 24, Sound = "EFFECT_SKILL_002",
        },
        new(14, "Harpoon Volley", "鱼叉齐射", SkillType.Normal)
        {
            Text = ("{1} harpoons, one apology. Each deals {0}% of your attack.", "{1}支鱼叉，一声抱歉。每支造成攻击力{0}%的伤害。"), Short = ("{0}% × {1}", "{0}% × {1}"),
            Price = (ItemGradeType.Rrr, EquipmentType.Rod, 8), Value = 45000, PerLevel = 2300, Ticks = 5, Interval = 0.12f, MoreTicksAt = [30, 80], Lasting = true, Cooldown = 24, Sound = "EFFECT_SKILL_007",
        },
    ];

    static CharacterSkill BasicAttack(int globalIndex, UnitType user, string name) => new(Cells.None)
    {
        Index = globalIndex - FirstPlayerSkill, GlobalIndex = globalIndex, Enable = true, User = user, SkillType = SkillType.BasicAttack, NameIndex = name, DescIndex = name,
        TargetType = TargetType.Other, AnimationName = "None", NumberOfTicks = 1, RefAbilityType = AbilityType.AttackDamage, DefaultRefAbility = 10000, AbilityRefValueType = AbilityRefType.Percent,
        EffectParticleAttachTarget = TargetType.Other, PersistParticleAttachTarget = TargetType.Other, CooldownDue = 1, CooldownPeriod = 1,
    };

    /// <summary>
    /// What monsters do beside biting. The hydra's take effect when its heads reach the moment in their play; those of the others take
    /// as long as the arm needs to fall.
    /// </summary>
    sealed record MonsterSkill(int GlobalIndex, string English, string Chinese, int Value, float Cooldown)
    {
        public SkillType Type { get; init; } = SkillType.Normal;
        public int Ticks { get; init; } = 1;
        public (UnitStateType Type, float Seconds) State { get; init; }
        public bool OnSelf { get; init; }
        public bool Animated { get; init; }
        /// <summary>Seconds from the great blow's beginning to its fall; none where the monster only does something to itself.</summary>
        public float Blow { get; init; }
        public string Sound { get; init; } = "";

        public CharacterSkill Row(ContentBook book)
        {
            var name = book.Text($"NAME_SKILL_NAME_{GlobalIndex - FirstPlayerSkill:0000}", English, Chinese);
            var target = OnSelf ? TargetType.Me : TargetType.Other;
            return new CharacterSkill(Cells.None)
            {
                Index = GlobalIndex - FirstPlayerSkill, GlobalIndex = GlobalIndex, Enable = true, User = UnitType.Fish, UseGlobalCooldown = true, SkillType = Type, NameIndex = name, DescIndex = name, SoundIndex = Sound,
                EffectParticleAttachTarget = target, PersistParticleAttachTarget = target, TargetType = target,
                AnimationName = Animated || Blow > 0 ? "Skill01" : "None", SkillProcessTimeType = Animated ? SkillProcessTimeType.SyncToAnimation : SkillProcessTimeType.Immediately,
                NumberOfTicks = Ticks, TickInterval = Ticks == 1 && Blow > 0 ? Blow : 0.3f, RefAbilityType = AbilityType.AttackDamage, DefaultRefAbility = Value, AbilityRefValueType = AbilityRefType.Percent,
                State = State.Type, StateDuration = State.Seconds, CooldownDue = Cooldown / 2, CooldownPeriod = Cooldown,
            };
        }
    }

    const float KrakenBlow = 1.15f, LeviathanBlow = 1.3f;

    static readonly MonsterSkill[] Monsters =
    [
        new(8031, "Jaws of Regret", "悔恨之颚", 4000, 8) { Sound = "EFFECT_MEGALODON_ROAR_01" },
        new(8032, "Ink and Run", "喷墨就跑", 0, 12) { Type = SkillType.State, State = (UnitStateType.BlindFolded, 4), OnSelf = true },
        new(8033, "Eight Slaps", "八连巴掌", 5000, 14) { Ticks = 8, Blow = KrakenBlow },
        new(8034, "Too Tight", "抱太紧了", 0, 18) { Type = SkillType.State, State = (UnitStateType.ElectricShock, 2), Blow = KrakenBlow },
        new(8038, "Tail Weather", "尾巴天气", 18000, 9) { Blow = LeviathanBlow },
        new(8039, "Coil", "盘绕", 0, 15) { Type = SkillType.State, State = (UnitStateType.Stun, 1.5f), Blow = LeviathanBlow },
        new(8040, "Old Scales", "古老鳞甲", 0, 20) { Type = SkillType.State, State = (UnitStateType.Invulnerable, 3), OnSelf = true },
        .. Heads(8041, "Quarrel", "争吵", 12000, 8, "EFFECT_SKILL_HYDRA_02"),
        .. Heads(8044, "Chorus", "合唱", 16000, 11, "EFFECT_SKILL_HYDRA_03"),
        .. Heads(8047, "Difference of Opinion", "意见不合", 20000, 14, "EFFECT_SKILL_HYDRA_04"),
        // The lesser heads vote for a blow, the greater ones for a rage.
        new(8050, "Unanimous Vote", "全票通过", 28000, 20) { Animated = true, Sound = "EFFECT_SKILL_HYDRA_05" },
        .. Rage(8051, "Unanimous Vote", "全票通过", "EFFECT_SKILL_HYDRA_05"),
    ];

    /// <summary>Short, since everything strikes more than twice as hard and as fast meanwhile.</summary>
    static IEnumerable<MonsterSkill> Rage(int first, string english, string chinese, string sound) => Enumerable.Range(0, 2).Select(i =>
        new MonsterSkill(first + i, english, chinese, 0, 26) { Type = SkillType.State, State = (UnitStateType.Berserker, 3), OnSelf = true, Animated = true, Sound = sound });

    /// <summary>The hydra has each of its skills in three strengths.</summary>
    static IEnumerable<MonsterSkill> Heads(int first, string english, string chinese, int value, float cooldown, string sound) =>
        Enumerable.Range(0, 3).Select(i => new MonsterSkill(first + i, english, chinese, value + value * i / 2, cooldown) { Animated = true, Sound = sound });
}
