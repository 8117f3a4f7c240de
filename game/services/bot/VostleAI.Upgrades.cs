using Engine;

namespace Vostle;

public partial class VostleAI
{
    /// <summary>A building is saved up for when it costs no more than so many levels of the whole team.</summary>
    private const int levels_before_building = 2;

    /// <summary>How many rare monsters are left when a trait is paid with others of them.</summary>
    private const int kept_for_levels = 6;

    /// <summary>A level of another team may cost this part of the cheapest one of the first team.</summary>
    private const int share_of_others = 4;

    /// <summary>How many monsters of each rarity are missing for levels. Those are sold last.</summary>
    private readonly int[] num_needed = new int[5];

    /// <summary>Traits of the team. Some of their levels cost monsters that have the same one.</summary>
    private readonly HashSet<TraitID> wanted_traits = [];

    /// <summary>Levels whatever can be paid, the weakest first, and makes room.</summary>
    private void Upgrade()
    {
        if (play_scene.GetPlayerParty() == null) return;
        var members = Team.OrderBy(static one => one.level).ToList();
        Array.Clear(num_needed);
        KeepPromises();
        wanted_traits.Clear();
        foreach (var trait in members.SelectMany(static one => one.traits))
            if (trait.level < trait.GetMaxLevel()) wanted_traits.Add(trait.trait_id);
        long savings = GetSavings(levels_before_building * members.Sum(static one => one.GetLevelUpPrice().gold));
        foreach (var one in members) LevelUp(one, savings);
        long cheapest_level = members.Select(static one => one.GetLevelUpPrice().gold).Where(static gold => gold > 0).DefaultIfEmpty(long.MaxValue).Min();
        LevelOthers(cheapest_level / share_of_others);
        foreach (var one in members)
            foreach (var trait in one.traits.ToArray()) LevelUp(one, trait);
        MakeRoom();
    }

    /// <summary>Levels the other teams as long as it costs little, or the first team has no use for the price.</summary>
    private void LevelOthers(long most_gold)
    {
        foreach (var one in Profile.GetUnlockedParties().Skip(1).SelectMany(GetMembers))
        {
            var price = one.GetLevelUpPrice();
            if (price.gold <= most_gold && (price.rarity < CharacterRarity.EPIC || num_needed[(int)price.rarity] == 0)) LevelUp(one, 0);
        }
    }

    private void LevelUp(CharacterInstance one, long savings)
    {
        var price = one.GetLevelUpPrice();
        if (price.gold > 0)
        {
            if (Profile.data.gold - savings >= price.gold) Profile.LevelUpCharacter(one.id, null);
            return;
        }
        var chosen = Choose(one, price.quantity, price.rarity, price.min_level, TraitID.NONE);
        if (chosen.Count == price.quantity) Profile.LevelUpCharacter(one.id, chosen);
        else num_needed[(int)price.rarity] += price.quantity;
    }

    private void LevelUp(CharacterInstance one, TraitInstance trait)
    {
        if (trait.level >= trait.GetMaxLevel() || !trait.CanLevel(Profile, one)) return;
        var price = trait.GetPriceOfNextLevel();
        // A level brings more than a trait, so rare monsters are kept together for it.
        if (price.rarity >= CharacterRarity.EPIC
            && Profile.data.character_inventory.Count(other => other.def.rarity == price.rarity && CanSpare(other)) < price.quantity + kept_for_levels) return;
        var chosen = Choose(one, price.quantity, price.rarity, price.min_level + 1, price.required_trait);
        // Only this very rarity is given away, so there may be too few.
        if (chosen.Count == price.quantity) Profile.AugmentTrait(one.id, trait, chosen);
    }

    private List<CharacterInstance> Choose(CharacterInstance one, int quantity, CharacterRarity rarity, long min_level, TraitID required_trait)
    {
        var spare = Profile.data.character_inventory.FindAll(other => other != one && other.def.rarity == rarity && other.level >= min_level
            && CanSpare(other) && (required_trait == TraitID.NONE || other.HasTrait(required_trait)));
        Util.Shuffle(spare);
        return [.. spare.OrderBy(IsWanted).Take(quantity)];
    }

    private bool IsWanted(CharacterInstance one) => one.traits.Exists(trait => wanted_traits.Contains(trait.trait_id));

    private void MakeRoom()
    {
        if (Profile.GetTotalNumCharactersInBag() < Profile.GetMaxNumCharacters()) return;
        var least = Profile.data.character_inventory.Where(Profile.CanSpare)
            .MinBy(one => (promised.Contains(one.id) || IsWanted(one), num_needed[Math.Max(0, (int)one.def.rarity)], one.def.rarity));
        if (least == null) return;
        Log.Info($"Sell: {least.def.rarity}");
        Profile.SellCharacter(least);
    }
}
