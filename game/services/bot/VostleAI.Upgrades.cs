using Engine;

namespace Vostle;

public partial class VostleAI
{
    /// <summary>How many monsters of each rarity are missing for levels. Those are sold last.</summary>
    private readonly int[] num_needed = new int[5];

    /// <summary>Levels whatever can be paid, the weakest first, and makes room.</summary>
    private void Upgrade()
    {
        if (play_scene.GetPlayerParty()?.instance is not { } party) return;
        var members = party.members.Select(Profile.GetCharacterInstance).OfType<CharacterInstance>().OrderBy(static one => one.level).ToList();
        Array.Clear(num_needed);
        foreach (var one in members) LevelUp(one);
        foreach (var one in members)
            foreach (var trait in one.traits.ToArray()) LevelUp(one, trait);
        MakeRoom();
    }

    private void LevelUp(CharacterInstance one)
    {
        var price = one.GetLevelUpPrice();
        if (CharacterDataHelpers.CanLevel(Profile, one)) Profile.LevelUpCharacter(one.id, price.gold > 0 ? null : Choose(one, price.quantity, price.rarity, price.min_level, TraitID.NONE));
        else if (price.gold <= 0) num_needed[(int)price.rarity] += price.quantity;
    }

    private void LevelUp(CharacterInstance one, TraitInstance trait)
    {
        if (trait.level >= trait.GetMaxLevel() || !trait.CanLevel(Profile, one)) return;
        var price = trait.GetPriceOfNextLevel();
        // A level brings more than a trait, so rare monsters are kept together for it.
        if (price.rarity >= CharacterRarity.EPIC && num_needed[(int)price.rarity] > 0) return;
        var chosen = Choose(one, price.quantity, price.rarity, price.min_level + 1, price.required_trait);
        // Only this very rarity is given away, so there may be too few.
        if (chosen.Count == price.quantity) Profile.AugmentTrait(one.id, trait, chosen);
    }

    private static List<CharacterInstance> Choose(CharacterInstance one, int quantity, CharacterRarity rarity, long min_level, TraitID required_trait)
    {
        var spare = Profile.data.character_inventory.FindAll(other => other != one && other.def.rarity == rarity && other.level >= min_level
            && Profile.CanSpare(other) && (required_trait == TraitID.NONE || other.HasTrait(required_trait)));
        Util.Shuffle(spare);
        return [.. spare.Take(quantity)];
    }

    private void MakeRoom()
    {
        if (Profile.GetTotalNumCharactersInBag() < Profile.GetMaxNumCharacters()) return;
        if (Profile.data.character_inventory.Where(Profile.CanSpare).MinBy(one => num_needed[Math.Max(0, (int)one.def.rarity)]) is not { } least) return;
        Log.Info($"Sell: {least.def.rarity}");
        Profile.SellCharacter(least);
    }
}
