namespace Vostle;

/// <summary>The fallen monsters of the bag, and whether a revival would help them.</summary>
internal static class Fallen
{
    public static bool IsAnybody => VostleUtil.GetProfile().data.character_inventory.Exists(character => character.hp <= 0 && !character.IsDummy());

    /// <summary>Whether the team is on the first map, where a revival counts as used although it helped nobody.</summary>
    public static bool IsHome => VostleUtil.GetWorld()?.GetCurrentChunk()?.idx.distance_idx == 0;

    /// <summary>Whether the potion revives. Such a potion is kept while nobody has fallen.</summary>
    public static bool AreNeededFor(IItemImpl potion) => potion is RevivePotionImpl or MegaRevivePotionImpl or MultiPotionImpl { a: MegaRevivePotionImpl };

    /// <summary>Whether a beaten team is on its way home, where everybody stands up again without a potion.</summary>
    public static bool AreGoingHome => VostleUtil.GetPlayScene()?.is_respawning == true;
}
