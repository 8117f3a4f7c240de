/*
 * Handles the levels of a trait, from 1 to 20, paid for with other monsters. The price table
 * drives it all: CanLevel asks whether the bag can pay, and Consume checks the chosen monsters and
 * raises the level.
 */
using static Vostle.CharacterRarity;

namespace Vostle;

public sealed partial class TraitInstance
{
    private const int max_level = 20;

    /// <summary>The price of leaving level 1, 2 and so on.</summary>
    private static readonly (int quantity, CharacterRarity rarity, bool same_trait, int min_level)[] prices =
    [
        (1, COMMON,    false, 0),
        (2, COMMON,    false, 0),
        (1, COMMON,    true,  0),
        (2, COMMON,    true,  0),
        (1, RARE,      false, 0),
        (2, RARE,      false, 0),
        (1, RARE,      true,  0),
        (2, RARE,      true,  0),
        (1, RARE,      false, 30),
        (1, EPIC,      false, 0),
        (2, EPIC,      false, 0),
        (1, EPIC,      true,  0),
        (2, EPIC,      true,  0),
        (1, EPIC,      false, 40),
        (3, EPIC,      false, 0),
        (1, LEGENDARY, false, 0),
        (2, LEGENDARY, false, 0),
        (1, LEGENDARY, false, 60),
        (1, MASTER,    false, 0),
    ];

    public int GetMaxLevel() => max_level;

    /// <summary>
    /// The price belongs to the level being left, so level 1 reads the first row. Level 9 reads the
    /// ninth: one RARE monster of at least level 30, with any traits. The table has 19 rows, one
    /// for each level below the highest.
    /// </summary>
    public TraitLevelPrice GetPriceOfNextLevel()
    {
        if (level >= max_level) throw new InvalidOperationException("trait level cannot exceed max level");
        if (level < 1) throw new InvalidOperationException("trying to get price of level over 19");
        var (quantity, rarity, same_trait, min_level) = prices[level - 1];
        return new()
        {
            quantity = quantity,
            rarity = rarity,
            required_trait = same_trait ? trait_id : TraitID.NONE,
            min_level = min_level,
        };
    }

    /// <summary>Whether the bag holds enough monsters that can be spared for the next level. Asked in every frame.</summary>
    public bool CanLevel(VostleProfileModel profile, CharacterInstance character)
    {
        // Throws at the highest level, so the level must be compared with GetMaxLevel before
        // asking.
        var price = GetPriceOfNextLevel();
        // Counts down with each monster that fits and can be spared, and stops at 0 without
        // looking through the rest of the bag.
        int missing = price.quantity;
        foreach (var other in profile.data.character_inventory)
            if (other != character && Fits(other, price) && profile.CanSpare(other) && --missing == 0) return true;
        return false;
    }

    /// <summary>
    /// A rarer monster pays as well. A dummy is excused from the minimum level only, not from the
    /// rarity or the trait.
    /// </summary>
    private static bool Fits(CharacterInstance other, TraitLevelPrice price) =>
        other.def.rarity >= price.rarity
        && (other.level >= price.min_level || other.IsDummy())
        && (price.required_trait == TraitID.NONE || other.HasTrait(price.required_trait));

    /// <summary>Raises the level. Who calls it takes the consumed monsters away.</summary>
    public void Consume(IReadOnlyCollection<CharacterInstance> consumees)
    {
        // Both this and the count can throw, and both come before the level changes, so a refused
        // payment leaves it as it was.
        var price = GetPriceOfNextLevel();
        if (consumees.Count(consumee => consumee.def.rarity >= price.rarity) < price.quantity)
            throw new InvalidOperationException("consumees do not satisfy level cost");
        level++;
    }

    /// <summary>A captured monster starts over.</summary>
    public void Debase() => level = 1;
}
