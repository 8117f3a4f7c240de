namespace Vostle;

/// <summary>What makes one strong monster out of several.</summary>
public partial class VostleAI
{
    /// <summary>Six to eight of a kind that nobody needs become one rarer monster.</summary>
    private void Rarify()
    {
        if (play_scene.building_host.GetImpl<AlchemistImpl>(BuildingID.ALCHEMIST) is not { } alchemist || alchemist.IsRarifierActive()) return;
        for (var rarity = CharacterRarity.LEGENDARY; rarity >= CharacterRarity.COMMON; rarity--)
        {
            if (!alchemist.CanRarify(rarity) || alchemist.GetRarifierRecipe(rarity) is not { } recipe || num_needed[(int)rarity] > 0) continue;
            var spare = Profile.data.character_inventory.Where(one => one.def.rarity == rarity && CanSpare(one) && !one.IsDummy())
                .OrderBy(IsWanted).Take(recipe.num).ToList();
            if (spare.Count == recipe.num && alchemist.Rarify(spare) != null) return;
        }
    }

    /// <summary>Two of a kind grow as fast as both together, so equal ones are fused pair by pair: first where most levels count twice.</summary>
    private void Fuse()
    {
        if (play_scene.building_host.GetImpl<SecretLabImpl>(BuildingID.SECRET_LAB) is not { } lab) return;
        if (lab.IsFusionReady()) Profile.FinishFusion();
        var (team, inventory) = (Team, Profile.data.character_inventory);
        foreach (var one in inventory.OrderByDescending(one => (team.Contains(one), one.level * GetGrowth(one))).ToList())
            if (CharacterDataHelpers.CanFuse(Profile, one) == 0 && inventory.Find(other => Profile.CanSpare(other) && AreEqual(one, other)) is { } partner)
                Profile.StartFusion(one, partner);
    }

    private static bool AreEqual(CharacterInstance one, CharacterInstance other) =>
        one != other && one.def == other.def && !one.IsDummy() && one.fusion_level == other.fusion_level;

    /// <summary>Once there is a lab, whoever has been fused or has an equal is neither sold nor used up.</summary>
    private void KeepForFusion()
    {
        if (Profile.GetBuildingLevel(BuildingID.SECRET_LAB) == 0) return;
        var inventory = Profile.data.character_inventory.FindAll(static one => one.def.rarity >= CharacterRarity.EPIC);
        promised.UnionWith(inventory.Where(one => one.fusion_level > 0 || inventory.Exists(other => AreEqual(one, other))).Select(static one => one.id));
    }
}
