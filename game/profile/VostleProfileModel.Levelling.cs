/*
 * Spends gold or other monsters to level a monster, to level its traits or to teach it new ones.
 * Levelling and augmenting check the monsters offered with AreConsumable before anything changes;
 * Consume then removes them, counts them and reports them. NoteLevel keeps the records that follow
 * from a new level. Saves are only queued, so all the changes of one call can be written together.
 */
namespace Vostle;

public sealed partial class VostleProfileModel
{
    public void LevelUpCharacter(long id, IReadOnlyList<CharacterInstance>? to_consume)
    {
        if (GetCharacterInstance(id) is not { } character) return;
        var price = character.GetLevelUpPrice();
        // Gold goes first: when it covers the price, the monsters offered are left alone. A gold
        // price of 0 means that only monsters can pay.
        if (price.gold > 0 && data.gold >= price.gold)
            AddGold(-price.gold, SourcesAndSinks.LEVEL_UP_CHARACTERS);
        else if (to_consume is not null && IsPaidBy(price, to_consume) && AreConsumable(to_consume, character))
            Consume(to_consume, CharacterSourcesAndSinks.LEVEL_CHARACTER);
        else
            return;

        character.LevelUp(1);
        NoteLevel(character);
        VostleAnalytics.LevelUpCharacter(character);
        SaveLocal();
    }

    /// <summary>
    /// The number must match exactly: for a quantity of 2, three good monsters are refused as well
    /// as one. A quantity below 1 is refused too, so an empty list never pays. A dummy is excused
    /// from the lowest level, but not from the rarity. Whether the monsters are in the bag is left
    /// to AreConsumable.
    /// </summary>
    private static bool IsPaidBy(LevelPrice price, IReadOnlyList<CharacterInstance> to_consume) =>
        price.quantity >= 1 && to_consume.Count == price.quantity && to_consume.All(consumee =>
            consumee.def.rarity >= price.rarity && (consumee.level >= price.min_level || consumee.IsDummy()));

    private void NoteLevel(CharacterInstance character)
    {
        long level = character.level;
        data.highest_level_achieved = Math.Max(data.highest_level_achieved, level);
        switch (character.def.rarity)
        {
            case CharacterRarity.COMMON: Raise(ref data.highest_common_level_achieved); break;
            case CharacterRarity.RARE: Raise(ref data.highest_rare_level_achieved); break;
            case CharacterRarity.EPIC: Raise(ref data.highest_epic_level_achieved); break;
            case CharacterRarity.LEGENDARY: Raise(ref data.highest_legendary_level_achieved); break;
            case CharacterRarity.MASTER: Raise(ref data.highest_master_level_achieved); break;
        }
        // Tests for equality, so that a monster already past 60 isn't counted again with each
        // further level.
        if (level == 60) data.num_characters_reached_sixty++;
        data.num_character_level_events++;

        // Uses the level read at the top, and never lowers a record.
        void Raise(ref long highest) => highest = Math.Max(highest, level);
    }

    /// <summary>Levels a trait of a monster with other monsters.</summary>
    public void AugmentTrait(long id, TraitInstance trait, IReadOnlyList<CharacterInstance> to_consume)
    {
        if (GetCharacterInstance(id) is not { } character) return;
        // Throws before the trait or the bag has changed, where LevelUpCharacter just returns.
        if (!AreConsumable(to_consume, character)) throw new InvalidOperationException("consumees do not satisfy level cost");
        trait.Consume(to_consume);
        Consume(to_consume, CharacterSourcesAndSinks.LEVEL_TRAIT);
        data.num_trait_level_events++;
        VostleAnalytics.LevelUpTrait(trait);
        SaveLocal();
    }

    /// <summary>The donor is used up, or lives on without the trait.</summary>
    public void LearnTrait(long id, CharacterInstance to_consume, TraitInstance to_learn, bool do_consume)
    {
        if (GetCharacterInstance(id) is not { } character) return;
        // A trait that the monster already has is not added a second time.
        if (!character.traits.Exists(trait => trait.trait_id == to_learn.trait_id)) character.LearnTrait(to_learn);
        if (do_consume) Consume([to_consume], CharacterSourcesAndSinks.LEARN_TRAIT);
        else to_consume.UnlearnTrait(to_learn);
        data.num_traits_learned++;
        SaveLocal();
    }

    /// <summary>Whether something can be paid with these monsters: each is in the bag, none is named twice, none is the one that is to profit.</summary>
    public bool AreConsumable(IReadOnlyList<CharacterInstance> to_consume, CharacterInstance? target = null) =>
        to_consume.Distinct().Count() == to_consume.Count
        && to_consume.All(consumee => consumee != target && data.character_inventory.Contains(consumee));

    /// <summary>
    /// Checks nothing itself. Each monster also leaves its parties, through
    /// RemoveCharacterInstance.
    /// </summary>
    public void Consume(IReadOnlyList<CharacterInstance> to_consume, CharacterSourcesAndSinks reason)
    {
        foreach (var consumee in to_consume)
        {
            RemoveCharacterInstance(consumee.id);
            data.num_characters_consumed++;
            VostleAnalytics.ConsumeCharacter(consumee, reason);
        }
    }
}
