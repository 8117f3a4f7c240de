/*
 * Maps each kind of item to a function that builds its behaviour. Scrolls and plain revives are
 * listed directly in the map, while the static constructor adds the sized potions, the pairs and
 * the revive mixtures. A potion is made from an Effect, which picks its number and duration from
 * one of four Strengths rows. Get runs the stored function, so each use has its own timers, and it
 * throws for a kind that Has denies.
 */
using static Vostle.ItemType;

namespace Vostle;

/// <summary>What each kind of item does, and how strongly.</summary>
public static class ItemImplFactory
{
    /// <summary>
    /// One row per bottle size. Damage and attack speed are factors above 1, while def and avoid
    /// are factors below 1, where a smaller number is the stronger effect. A def of 0.8 is
    /// described as 20%.
    /// </summary>
    private sealed record Strengths(float hp_heal, float atk_spd, float atk, float def, float avoid, float holy_dur);

    /// <summary>
    /// The avoid factor of mega is the largest float below 0.4, not 0.4 itself. Only holy_dur makes
    /// a duration grow with the size; the other timed effects last equally long in each size.
    /// </summary>
    private static readonly Strengths
        small  = new(0.25f, 1.25f, 1.25f, 0.8f,  0.85f,                   5),
        medium = new(0.5f,  1.5f,  1.5f,  0.65f, 0.75f,                  10),
        large  = new(1,     2,     2,     0.5f,  0.6f,                   20),
        mega   = new(1,     3,     3,     0.3f,  MathF.BitDecrement(0.4f), 35);

    /// <summary>One effect of a potion. The duration is in seconds, and 0 for an effect that acts at once.</summary>
    private sealed record Effect(Func<Strengths, float> duration, Func<Strengths, float, IItemImpl> create)
    {
        /// <summary>
        /// Uses the effect's own duration. Both calls create directly instead, because it may
        /// replace that duration with a shared one.
        /// </summary>
        public IItemImpl Create(Strengths size) => create(size, duration(size));
    }

    /// <summary>
    /// Create takes the duration as an argument rather than reading it, which lets a pair impose
    /// another one. The 0 of hp also tells Both that there is no time to balance.
    /// </summary>
    private static readonly Effect
        hp    = new(static _ => 0,                 static (size, _)        => new HealthPotionImpl(size.hp_heal)),
        speed = new(static _ => 20,                static (size, duration) => new SpeedPotionImpl(size.atk_spd, duration)),
        atk   = new(static _ => 30,                static (size, duration) => new AttackPotionImpl(size.atk, duration)),
        def   = new(static _ => 30,                static (size, duration) => new DefensePotionImpl(size.def, duration)),
        avoid = new(static _ => 30,                static (size, duration) => new AvoidPotionImpl(size.avoid, duration)),
        holy  = new(static size => size.holy_dur,  static (_, duration)    => new HolyWaterImpl(duration));

    /// <summary>
    /// Holds functions, not finished items, because the items carry state such as the time
    /// remaining, which two uses must not share.
    /// </summary>
    private static readonly Dictionary<ItemType, Func<IItemImpl>> impl_map = new()
    {
        [MEGA_HP_POTION]        = static () => new MegaHealthPotionImpl(),
        [REVIVE]                = static () => new RevivePotionImpl(),
        [MEGA_REVIVE]           = static () => new MegaRevivePotionImpl(),
        [LESSER_ATTACK_SCROLL]  = static () => new AttackSpellImpl(0.25f),
        [GREATER_ATTACK_SCROLL] = static () => new AttackSpellImpl(0.5f),
        [LESSER_FIRE_SCROLL]    = static () => new FireSpellImpl(0.25f, 5),
        [GREATER_FIRE_SCROLL]   = static () => new FireSpellImpl(0.5f, 5),
        [LESSER_ICE_SCROLL]     = static () => new IceSpellImpl(0.125f, 5),
        [GREATER_ICE_SCROLL]    = static () => new IceSpellImpl(0.25f, 5),
        [LESSER_STUN_SCROLL]    = static () => new StunSpellImpl(3),
        [GREATER_STUN_SCROLL]   = static () => new StunSpellImpl(5),
        [LESSER_BANISH_SCROLL]  = static () => new BanishSpellImpl(1),
        [GREATER_BANISH_SCROLL] = static () => new BanishSpellImpl(2),
    };

    /// <summary>
    /// Static field initialisers run in textual order and before this body, so the sizes, the
    /// effects and the map exist by now. A kind registered twice would silently keep the later
    /// entry.
    /// </summary>
    static ItemImplFactory()
    {
        // No mega size is passed for health, because MEGA_HP_POTION has its own class in the map
        // above.
        AddSizes(SMALL_HP_POTION, MEDIUM_HP_POTION, LARGE_HP_POTION, hp.Create);
        AddSizes(SMALL_ATK_SPEED_POTION, MEDIUM_ATK_SPEED_POTION, LARGE_ATK_SPEED_POTION, speed.Create, MEGA_ATK_SPEED_POTION);
        AddSizes(SMALL_ATK_POTION, MEDIUM_ATK_POTION, LARGE_ATK_POTION, atk.Create, MEGA_ATK_POTION);
        AddSizes(SMALL_DEF_POTION, MEDIUM_DEF_POTION, LARGE_DEF_POTION, def.Create, MEGA_DEF_POTION);
        AddSizes(SMALL_AVOID_POTION, MEDIUM_AVOID_POTION, LARGE_AVOID_POTION, avoid.Create, MEGA_AVOID_POTION);
        AddSizes(SMALL_HOLY_WATER, MEDIUM_HOLY_WATER, LARGE_HOLY_WATER, holy.Create, MEGA_HOLY_WATER);

        // Pairs come in three sizes and have no mega. The effect named first is activated first,
        // and its description texts get the prefix a_, the other's b_.
        AddSizes(SMALL_HOLY_AND_AVOID, MEDIUM_HOLY_AND_AVOID, LARGE_HOLY_AND_AVOID, Both(holy, avoid));
        AddSizes(SMALL_HOLY_AND_HP, MEDIUM_HOLY_AND_HP, LARGE_HOLY_AND_HP, Both(holy, hp));
        AddSizes(SMALL_HOLY_AND_SPEED, MEDIUM_HOLY_AND_SPEED, LARGE_HOLY_AND_SPEED, Both(holy, speed));
        AddSizes(SMALL_HOLY_AND_ATK, MEDIUM_HOLY_AND_ATK, LARGE_HOLY_AND_ATK, Both(holy, atk));
        AddSizes(SMALL_HOLY_AND_DEF, MEDIUM_HOLY_AND_DEF, LARGE_HOLY_AND_DEF, Both(holy, def));
        AddSizes(SMALL_AVOID_AND_HP, MEDIUM_AVOID_AND_HP, LARGE_AVOID_AND_HP, Both(avoid, hp));
        AddSizes(SMALL_AVOID_AND_SPEED, MEDIUM_AVOID_AND_SPEED, LARGE_AVOID_AND_SPEED, Both(avoid, speed));
        AddSizes(SMALL_AVOID_AND_ATK, MEDIUM_AVOID_AND_ATK, LARGE_AVOID_AND_ATK, Both(avoid, atk));
        AddSizes(SMALL_AVOID_AND_DEF, MEDIUM_AVOID_AND_DEF, LARGE_AVOID_AND_DEF, Both(avoid, def));
        AddSizes(SMALL_HP_AND_SPEED, MEDIUM_HP_AND_SPEED, LARGE_HP_AND_SPEED, Both(hp, speed));
        AddSizes(SMALL_ATK_AND_HP, MEDIUM_ATK_AND_HP, LARGE_ATK_AND_HP, Both(atk, hp));
        AddSizes(SMALL_DEF_AND_HP, MEDIUM_DEF_AND_HP, LARGE_DEF_AND_HP, Both(def, hp));
        AddSizes(SMALL_ATK_AND_SPEED, MEDIUM_ATK_AND_SPEED, LARGE_ATK_AND_SPEED, Both(atk, speed));
        AddSizes(SMALL_DEF_AND_SPEED, MEDIUM_DEF_AND_SPEED, LARGE_DEF_AND_SPEED, Both(def, speed));
        AddSizes(SMALL_ATK_AND_DEF, MEDIUM_ATK_AND_DEF, LARGE_ATK_AND_DEF, Both(atk, def));

        AddRevive(REVIVE_AND_AVOID, avoid);
        AddRevive(REVIVE_AND_HP, hp);
        AddRevive(REVIVE_AND_SPEED, speed);
        AddRevive(REVIVE_AND_ATK, atk);
        AddRevive(REVIVE_AND_DEF, def);
        AddRevive(REVIVE_AND_HOLY, holy);
    }

    /// <summary>Whether items of this kind do anything. Two kinds don't, and are never handed out.</summary>
    public static bool Has(ItemType key) => impl_map.ContainsKey(key);

    /// <summary>Makes a new behaviour for each use.</summary>
    public static IItemImpl Get(ItemType key) => impl_map[key]();

    /// <summary>
    /// Without in_mega the default NONE leaves the mega size out of the map, so Has says false for
    /// it unless it is entered elsewhere.
    /// </summary>
    private static void AddSizes(ItemType in_small, ItemType in_medium, ItemType in_large, Func<Strengths, IItemImpl> create, ItemType in_mega = NONE)
    {
        impl_map[in_small] = () => create(small);
        impl_map[in_medium] = () => create(medium);
        impl_map[in_large] = () => create(large);
        if (in_mega != NONE) impl_map[in_mega] = () => create(mega);
    }

    /// <summary>Two timed effects in one bottle last equally long.</summary>
    private static Func<Strengths, IItemImpl> Both(Effect a, Effect b) => size =>
    {
        // Both durations come from the same size row, so a small bottle of holy water and speed
        // starts from 5 and 20 seconds.
        float a_dur = a.duration(size), b_dur = b.duration(size);
        // Two timed effects share the mean, cut to whole seconds: 5 and 20 give 12.5 and so 12,
        // while 30 and 20 give 25. If either is 0, nothing is changed, so a small bottle of holy
        // water and health still blesses for 5 seconds.
        if (a_dur > 0 && b_dur > 0) a_dur = b_dur = (int)((a_dur + b_dur) * 0.5f);
        return new MultiPotionImpl(a.create(size, a_dur), b.create(size, b_dur));
    };

    /// <summary>
    /// The other effect has the strength and duration of a large potion, 20 seconds for holy water.
    /// The revival must stay first: the second effect starts only when it succeeds, and
    /// Fallen.AreNeededFor looks for it in that place.
    /// </summary>
    private static void AddRevive(ItemType type, Effect other) =>
        impl_map[type] = () => new MultiPotionImpl(new MegaRevivePotionImpl(), other.Create(large));
}
