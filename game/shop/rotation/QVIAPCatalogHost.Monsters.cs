/*
 * Draws the creature sets and singles on offer from two saved seeds, one for each group.
 * ResetSetsAndSingles picks new seeds, restores the quantities, rebuilds both groups, then saves
 * and raises its event. The two AddOrReplace methods seed a fresh generator each time, so calling
 * them again with the same seeds repeats the same draws. Both pick through
 * GetRandomPersonalityOfRarity, the sets by way of a loop that refuses kinds too much alike.
 */
using Engine;
using Category = Vostle.VostleProductCategory;
using Kinds = System.Collections.Generic.IReadOnlyDictionary<Vostle.CharacterPersonality, Vostle.CharacterDef>;
using RarityMap = System.Collections.Generic.IReadOnlyDictionary<Vostle.CharacterRarity,
    System.Collections.Generic.IReadOnlyDictionary<Vostle.CharacterPersonality, Vostle.CharacterDef>>;

namespace Vostle;

/// <summary>The monsters of the day. They are drawn anew at every start, from seeds that last until midnight.</summary>
public sealed partial class QVIAPCatalogHost
{
    private static readonly string[] daily_products =
        ["creature_single_low", "creature_single_medium", "creature_single_high", "creature_set_low", "creature_set_medium", "creature_set_high"];

    public void ResetSetsAndSingles()
    {
        shop_state.singles_seed = ShopState.NewSeed();
        shop_state.sets_seed = ShopState.NewSeed();
        // This must come before AddOrReplaceSingles, which sets the quantity of the single that is
        // not on offer to 0. In the other order that one would be back at 1.
        foreach (string id in daily_products) SetQuantity(id, 1);
        AddOrReplaceSets();
        AddOrReplaceSingles();
        shop_state.last_creature_reset_time = GetResetTime();
        shop_state.Save();
        on_reset_sets_and_singles.Raise();
        Input.GiveTimeToSee();
    }

    public void AddOrReplaceSets()
    {
        catalog_model.RemoveProductsByCategory(Category.creature_sets);
        // All three sets draw from this one generator, so the order of the rows and the number of
        // draws in each decide what the later sets contain.
        var random = new SeededRandom(shop_state.sets_seed);
        (string id, int[] requirements, int gems)[] sets =
        [
            ("creature_set_low",    [0, 2, 1, 0, 0], 250),
            ("creature_set_medium", [0, 0, 2, 1, 0], 500),
            ("creature_set_high",   [0, 0, 0, 2, 1], 1250),
        ];
        // The place in requirements is the rarity: [0, 2, 1, 0, 0] asks for two kinds of rarity 1
        // and one of rarity 2, three monsters in all.
        foreach (var (id, requirements, gems) in sets)
        {
            var kinds = GetRandomPersonalitySetOfRarities(requirements, CharacterDefStore.GetRarityMap(), random);
            catalog_model.AddProduct(product_factory.CreateCreatureSetProduct(id, Category.creature_sets, kinds, gems));
        }
    }

    /// <summary>Offers an epic monster, and either a legendary one or a master.</summary>
    public void AddOrReplaceSingles()
    {
        catalog_model.RemoveProductsByCategory(Category.creature_singles);
        var random = new SeededRandom(shop_state.singles_seed);
        AddSingle("creature_single_low", CharacterRarity.EPIC);
        // This draw stands between the two picks and uses up one number of the seeded sequence.
        // Moving it would change the offers that a saved seed gives.
        bool is_legendary = random.NextDouble() < 0.5;
        if (is_legendary) AddSingle("creature_single_medium", CharacterRarity.LEGENDARY);
        else AddSingle("creature_single_high", CharacterRarity.MASTER);
        // The id that lost the draw has no product now, so its quantity is 0; the next reset puts
        // it back to 1.
        SetQuantity(is_legendary ? "creature_single_high" : "creature_single_medium", 0);

        void AddSingle(string id, CharacterRarity rarity)
        {
            var kind = GetRandomPersonalityOfRarity(rarity, CharacterDefStore.GetRarityMap(), random);
            catalog_model.AddProduct(product_factory.CreateCreatureSingleProduct(id, Category.creature_singles, kind));
        }
    }

    /// <summary>Draws monsters for a set, no two with the same innate trait.</summary>
    /// <param name="requirements">How many of each rarity, the common ones first.</param>
    public static List<CharacterPersonality> GetRandomPersonalitySetOfRarities(IReadOnlyList<int> requirements, RarityMap rarity_map, RandomSource random)
    {
        var set = new List<CharacterPersonality>();
        for (int rarity = 0; rarity < requirements.Count; rarity++)
            for (int i = 0; i < requirements[rarity]; i++)
            {
                CharacterPersonality kind;
                // Draws again while the kind is already in the set or shares its ability with a
                // member. The rarity map must hold enough kinds with different abilities, since
                // the loop ends only when one fits.
                do kind = GetRandomPersonalityOfRarity((CharacterRarity)rarity, rarity_map, random);
                while (set.Exists(other => other == kind || CharacterDefStore.Get(other).ability == CharacterDefStore.Get(kind).ability));
                set.Add(kind);
            }
        return set;
    }

    public static CharacterPersonality GetRandomPersonalityOfRarity(CharacterRarity rarity, RarityMap rarity_map, RandomSource random)
    {
        Kinds kinds = rarity_map[rarity];
        // Kinds that only events let into the world have no tribe: an offer must not change while an event runs.
        List<CharacterDef> candidates =
            [.. kinds.Values.Where(static def => def.first_dimension >= 0 && def.tribe is not (CharacterTribe.NONE or CharacterTribe.ACCURSED))];
        return Util.Choose(candidates, random).personality;
    }
}
