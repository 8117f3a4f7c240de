/*
 * Builds the data of a new player and puts it in place of the current data. The new record is
 * filled in completely before SetData receives it, so nobody sees it half made. It gets three
 * parties, the slots that IsPartyUnlocked knows.
 */
using Engine;

namespace Vostle;

public partial class VostleProfileModel
{
    /// <summary>Begins anew. Nothing is written until something asks for a save.</summary>
    public override void Reset()
    {
        double now = QVTime.instance.NowSecs;
        var fresh = new VostleProfileData
        {
            guid = Guid.NewGuid().ToString(),
            master_volume = 1, is_bg_music_enabled = true, is_sfx_enabled = true,
            join_date = now, last_local_checkin_time = now, last_checkin_time = -1,
            offline_capture_seed = EngineRandom.Range(0, int.MaxValue),
            save_version = VostleProfileUpgrader.current_version,
            parties = [new(), new(), new()],
            preferred_sorts =
            [
                new("default", InventorySort.NEW),
                new("trait_level", InventorySort.RARITY_ASC),
                new("character_level", InventorySort.RARITY_ASC),
                new("replace", InventorySort.RARITY),
                new("revive", InventorySort.RARITY),
                new("selling", InventorySort.RARITY_ASC),
                new("learn", InventorySort.RARITY_ASC),
                new("fusion", InventorySort.FUS),
            ],
            redeemed_promo_codes = ["PLUMROW4", "FORKNAB9", "GLIDEROPES6", "TUNDRA8"],
        };
        // Comes before SetData because GetRerollChance takes a rarity without an entry as sure,
        // which makes its reroll free.
        RerollAccum.Complete(fresh.character_reroll_accums);
        SetData(fresh);
        // Reports the first start a moment later, not within this call.
        Tweens.Later(0.01f, VostleAnalytics.FirstBoot).Real();
    }
}
