namespace Vostle;

/// <summary>Whom a revival could help.</summary>
internal static class Fallen
{
    public static bool IsAnybody => VostleUtil.GetProfile().data.character_inventory.Exists(character => character.hp <= 0 && !character.IsDummy());

    /// <summary>At the start of a dimension a revival counts as drunk although it helped nobody.</summary>
    public static bool IsHome => VostleUtil.GetWorld()?.GetCurrentChunk()?.idx.distance_idx == 0;

    /// <summary>Without anybody to revive, it isn't even opened.</summary>
    public static bool AreNeededFor(IItemImpl potion) => potion is RevivePotionImpl or MegaRevivePotionImpl or MultiPotionImpl { a: MegaRevivePotionImpl };

    /// <summary>Where everybody stands up again anyway.</summary>
    public static bool AreGoingHome => VostleUtil.GetPlayScene()?.is_respawning == true;
}
