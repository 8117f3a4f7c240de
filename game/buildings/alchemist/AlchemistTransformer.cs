/*
 * Exchanges one item for a random other, with odds that depend on its size, its category and the
 * building's level. Transform checks the exchange, rolls an outcome, chooses among the fitting
 * items, and then swaps them in the bag and starts the cooldown. The saved state keeps input and
 * output until CompleteTransform clears it and tells the listeners. The inherited Step calls that
 * when the cooldown is over.
 */
using Engine;

namespace Vostle;

/// <summary>Swaps an item for another one of its kind, which may be larger, smaller or nothing at all.</summary>
public sealed class AlchemistTransformer : AlchemistSection
{
    private enum Outcome { SAME, LARGER, SMALLER, DESTROYED }

    /// <summary>
    /// In minutes, before any reduction. A size that is missing here can't be transformed, because
    /// Transform refuses the largest span.
    /// </summary>
    private static readonly Dictionary<ItemSize, int> cooldown_lookup = new()
    {
        [ItemSize.SMALL] = 5, [ItemSize.MEDIUM] = 10, [ItemSize.LARGE] = 15, [ItemSize.MEGA] = 30, [ItemSize.LESSER] = 10, [ItemSize.GREATER] = 20,
    };

    /// <summary>What was made, or none when the item was destroyed.</summary>
    public Action<ItemType>? on_complete_transformation;

    protected override ref double CooldownEnd => ref State.transformer_cooldown_end;

    public override bool IsUnlocked() => Level > (int)AlchemistLevels.TRANSFORMER_0;

    /// <summary>
    /// A MEDIUM item takes 10 minutes, or about 7 above the level of REDUCE_COOLDOWNS.
    /// </summary>
    public TimeSpan GetCooldownForSize(ItemSize size) => cooldown_lookup.TryGetValue(size, out int minutes) ? Minutes(minutes) : TimeSpan.MaxValue;

    /// <summary>
    /// The level is read anew each time, so a level gained during the cooldown can shorten it: with
    /// 25 minutes left of 30, a new length of 21 makes Step cut the rest to 21.
    /// </summary>
    public override TimeSpan GetOriginalCooldownForCurrentInput() =>
        State.transformer_input is { } input ? GetCooldownForSize(ItemDefStore.Get(input.item_type).size) : TimeSpan.MaxValue;

    public PotionTransformOdds GetTransformOdds(ItemInstance input)
    {
        var def = ItemDefStore.Get(input.item_type);
        var odds = new PotionTransformOdds { og_size = def.size, og_category = def.category };
        bool is_early = Level <= (int)AlchemistLevels.TRANSFORMER_1, is_late = Level > (int)AlchemistLevels.TRANSFORMER_ODDS;
        // A regular potion grows up to MEGA, so LARGE still can; a multi potion stops at LARGE.
        // What can't grow is the only thing that risks destruction.
        if (!CanGrow(def))
        {
            odds.destroy_chance = is_late ? 0.1f : 0.2f;
            // In each branch the chances add up to 1: here 0.2 and 0.8, later 0.2 and 0.8 or 0.1
            // and 0.9 with the size kept.
            if (is_early) odds.smaller_chance = 0.8f;
            else odds.same_chance = is_late ? 0.9f : 0.8f;
        }
        else if (is_early && def.size == ItemSize.LARGE) (odds.same_chance, odds.smaller_chance) = (0.1f, 0.9f);
        else (odds.same_chance, odds.larger_chance) = is_late ? (0.7f, 0.3f) : (0.8f, 0.2f);
        return odds;
    }

    /// <summary>Whether its kind comes in a larger size.</summary>
    private static bool CanGrow(ItemDef def) => def.category switch
    {
        ItemCategory.REGULAR_POTION or ItemCategory.SPECIAL_POTION => def.size is ItemSize.SMALL or ItemSize.MEDIUM or ItemSize.LARGE,
        ItemCategory.MULTI_POTION => def.size is ItemSize.SMALL or ItemSize.MEDIUM,
        _ => def.size == ItemSize.LESSER,
    };

    public PotentialPotionTransformResult GetPotentialOutput(ItemInstance input)
    {
        var odds = GetTransformOdds(input);
        return new(odds, GetCooldownForSize(odds.og_size));
    }

    /// <summary>None when the item is destroyed. Without the network's time, or without anything that it could become, nothing happens.</summary>
    public ItemInstance? Transform(ItemInstance input)
    {
        double now = Profile.GetWarpedNetworkTime();
        var (odds, cooldown) = GetPotentialOutput(input);
        // CanExchange counts the place that the input frees, so a bag that is exactly full still
        // passes.
        if (now < 0 || cooldown == TimeSpan.MaxValue || !CanExchange(input)) return null;

        var outcome = Roll(odds);
        ItemInstance? output = null;
        if (outcome != Outcome.DESTROYED)
        {
            // Sizes are stepped by their enum values: MEDIUM that turns LARGER looks for LARGE,
            // and LESSER for GREATER. This holds only while neighbouring sizes stay neighbours in
            // the enum.
            var candidates = GetCandidates(input.item_type, odds, odds.og_size + outcome switch { Outcome.LARGER => 1, Outcome.SMALLER => -1, _ => 0 });
            // Nothing has been written yet, so the item stays in the bag and no cooldown begins.
            if (candidates.Count == 0) return null;
            output = new(Util.Choose(candidates));
        }
        (State.transformer_input, State.transformer_output) = (input, output);
        CooldownEnd = now + cooldown.TotalSeconds;
        // The input leaves before the output enters, so that its place is free in a full bag.
        Profile.DepleteItem(input);
        if (output != null) Profile.AddItemToInventory(output, ItemSourcesAndSinks.ALCHEMIST);
        return output;
    }

    /// <summary>
    /// Outcomes travel through the roll as their enum numbers and are cast back afterwards.
    /// </summary>
    private static Outcome Roll(PotionTransformOdds odds) => (Outcome)new ProbabilityMassFunction(
    [
        new((int)Outcome.SAME, odds.same_chance), new((int)Outcome.LARGER, odds.larger_chance),
        new((int)Outcome.SMALLER, odds.smaller_chance), new((int)Outcome.DESTROYED, odds.destroy_chance),
    ])
    { random = Util.random }.Roll();

    /// <summary>All other items of the category in this size. A revival becomes a plain potion.</summary>
    private static List<ItemType> GetCandidates(ItemType input, PotionTransformOdds odds, ItemSize size)
    {
        // SMALL_HP_POTION splits at its first underscore into SMALL, which is a size, and
        // HP_POTION, which becomes the kind. A name that doesn't begin with a size is kept whole.
        string name = input.ToString(), kind = name;
        if (name.Split('_', 2) is [var first_word, var rest] && Enum.TryParse<ItemSize>(first_word, out _)) kind = rest;
        var category = odds.og_category == ItemCategory.SPECIAL_POTION ? ItemCategory.REGULAR_POTION : odds.og_category;
        // The test of the ending bars the same potion in another size: a SMALL_HP_POTION that
        // grows can become MEDIUM_DEF_POTION, but not MEDIUM_HP_POTION.
        return [.. ItemDefStore.GetOfCategory(category).Values
            .Where(def => def.is_active && def.size == size && def.item_id != input && !def.item_id.ToString().EndsWith(kind, StringComparison.Ordinal))
            .Select(def => def.item_id)];
    }

    public void CompleteTransform()
    {
        // An idle machine has nothing to tell, so a second call raises no second event.
        if (!IsActive()) return;
        var output = State.transformer_output;
        (State.transformer_input, State.transformer_output, State.transformer_cooldown_end) = (null, null, -1);
        Profile.SaveLocal();
        // Raised for a destroyed item too, as NONE; listeners must expect it.
        on_complete_transformation.Raise(output?.item_type ?? ItemType.NONE);
    }

    protected override void Complete() => CompleteTransform();
}
