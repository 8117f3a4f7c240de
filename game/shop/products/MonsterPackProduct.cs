using Engine;

namespace Vostle;

/// <summary>Monsters from the world behind the portal.</summary>
/// <param name="rarities">The rarity of each monster.</param>
public sealed class MonsterPackProduct(string id, string category, IReadOnlyList<CharacterRarity> rarities) : BaseProduct(id, category)
{
    public readonly IReadOnlyList<CharacterRarity> rarities = rarities;

    private static AetherEventDef? Event => VostleUtil.GetAetherEventHost()?.GetBestEvent();

    /// <summary>Whether there is a portal: without one the pack would be empty.</summary>
    public override bool CanFulfill() => Event != null;

    public override bool IsAvailable() => base.IsAvailable() && CanFulfill();

    public IReadOnlyList<CharacterRarity> GetRarities() => rarities;

    /// <summary>Gives the monsters. A rarity that doesn't live behind the portal is left out.</summary>
    public override void Fulfill()
    {
        if (Event is not { } portal) return;
        var kinds = portal.monsters.Select(CharacterDefStore.Get).ToLookup(static def => def.rarity);
        var shop_state = inventory_resolver.shop_state;
        var random = new SeededRandom(unchecked(shop_state.sets_seed + shop_state.num_packs_pulled));
        shop_state.num_packs_pulled++;
        CharacterInstance[] monsters = [.. rarities.Where(kinds.Contains).Select(rarity =>
            Profile.CreateCharacter(Util.Choose([.. kinds[rarity]], random), is_clean: false, level: 1, null))];
        foreach (var monster in monsters) Profile.AddCharacterToRerollInventory(monster, CharacterSourcesAndSinks.AETHER_PACK, ignore_limit: true);
    }
}
