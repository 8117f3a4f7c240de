using Engine;

namespace Vostle;

public sealed partial class VostleProfileModel
{
    /// <summary>What a new player starts with. Does not save.</summary>
    public override void Reset()
    {
        base.Reset();
        data.parties = [new(), new(), new()];
        data.last_checkin_time = -1;
        data.last_local_checkin_time = NowSecs;
        data.character_reroll_accums =
        [
            new(CharacterRarity.COMMON, 0), new(CharacterRarity.RARE, 0), new(CharacterRarity.EPIC, 0),
            new(CharacterRarity.LEGENDARY, 0), new(CharacterRarity.MASTER, 0),
        ];
        data.offline_capture_seed = EngineRandom.Range(0, int.MaxValue);
        data.preferred_sorts =
        [
            new("default",         InventorySort.NEW),
            new("trait_level",     InventorySort.RARITY_ASC),
            new("character_level", InventorySort.RARITY_ASC),
            new("replace",         InventorySort.RARITY),
            new("revive",          InventorySort.RARITY),
            new("selling",         InventorySort.RARITY_ASC),
            new("learn",           InventorySort.RARITY_ASC),
            new("fusion",          InventorySort.FUS),
        ];
        data.redeemed_promo_codes = ["PLUMROW4", "FORKNAB9", "GLIDEROPES6", "TUNDRA8"];
        data.save_version = VostleProfileUpgrader.current_version;
        Tweens.Later(0.01f, VostleAnalytics.FirstBoot).Real();
    }
}
