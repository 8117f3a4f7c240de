/*
 * Builds the table of condenser recipes once from the names of the potions, and looks pairs up in
 * it. MakeAll pairs each kind with itself, with MEGA_REVIVE and with the kinds after it; Get then
 * tries a pair both ways round. A name that is no ItemType throws while the table is built.
 */
namespace Vostle;

/// <summary>Which two potions make which one.</summary>
public static class CondenserRecipeStore
{
    /// <summary>A potion's name without its size, and what it is called in one with two effects.</summary>
    private static readonly (string potion, string effect)[] kinds =
        [("HOLY_WATER", "HOLY"), ("AVOID_POTION", "AVOID"), ("HP_POTION", "HP"), ("ATK_SPEED_POTION", "SPEED"), ("ATK_POTION", "ATK"), ("DEF_POTION", "DEF")];

    private static readonly ItemSize[] sizes = [ItemSize.SMALL, ItemSize.MEDIUM, ItemSize.LARGE, ItemSize.MEGA];

    /// <summary>
    /// Must stay below kinds and sizes: static fields are set in the order of the text, and MakeAll
    /// reads both. A pair that was made twice would throw in ToDictionary.
    /// </summary>
    public static readonly IReadOnlyDictionary<(ItemType input_0, ItemType input_1), CondenserRecipe> recipes =
        MakeAll().ToDictionary(static recipe => (recipe.input_0, recipe.input_1));

    /// <summary>The recipe of two potions in either order; none when they don't mix.</summary>
    public static CondenserRecipe? Get(ItemType input_0, ItemType input_1) =>
        recipes.GetValueOrDefault((input_0, input_1)) ?? recipes.GetValueOrDefault((input_1, input_0));

    private static IEnumerable<CondenserRecipe> MakeAll()
    {
        yield return new(ItemType.REVIVE, ItemType.REVIVE, ItemType.MEGA_REVIVE, CondenserRecipeTier.TIER_2);
        for (int i = 0; i < kinds.Length; i++)
        {
            var (potion, effect) = kinds[i];
            foreach (var size in sizes)
            {
                var one = Named($"{size}_{potion}");
                // Two SMALL_HP_POTION make one MEDIUM_HP_POTION. MEGA has no larger size, so it
                // has no such recipe.
                if (size < ItemSize.MEGA) yield return new(one, one, Named($"{size + 1}_{potion}"), TierOf(size));
                if (size >= ItemSize.LARGE) yield return new(ItemType.MEGA_REVIVE, one, Named($"REVIVE_AND_{effect}"), CondenserRecipeTier.TIER_2);
                // Only later kinds are taken, so a mixed pair is stored in one order. For HP and
                // DEF in SMALL, the name SMALL_HP_AND_DEF is tried before SMALL_DEF_AND_HP.
                foreach (var (other_potion, other_effect) in kinds[(i + 1)..])
                    foreach (var other_size in sizes)
                    {
                        var smaller = ItemTypeHelpers.ClampSize(size, other_size);
                        // Mixed potions have no MEGA size, so pairs that come to it don't mix.
                        if (smaller < ItemSize.MEGA)
                            yield return new(one, Named($"{other_size}_{other_potion}"),
                                Named($"{smaller}_{effect}_AND_{other_effect}", $"{smaller}_{other_effect}_AND_{effect}"), TierOf(smaller));
                    }
            }
        }
    }

    /// <summary>
    /// A plain cast: the numbers of the sizes below MEGA have to match those of the tiers.
    /// </summary>
    private static CondenserRecipeTier TierOf(ItemSize size) => (CondenserRecipeTier)size;

    /// <summary>The two effects of a potion stand in either order.</summary>
    private static ItemType Named(string name, string other_name = "") => Enum.TryParse(name, out ItemType type) ? type : Enum.Parse<ItemType>(other_name);
}
