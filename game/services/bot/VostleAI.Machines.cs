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
            var spare = Profile.data.character_inventory.Where(one => one.def.rarity == rarity && CanSpare(one) && !one.IsDummy()).OrderBy(IsWanted).Take(recipe.num).ToList();
            if (spare.Count == recipe.num && alchemist.Rarify(spare) != null) return;
        }
    }

    /// <summary>Two of a kind grow as fast as both together, so the spare ones are fused before one of them joins the team.</summary>
    private void Fuse()
    {
        if (play_scene.building_host.GetImpl<SecretLabImpl>(BuildingID.SECRET_LAB) is not { } lab) return;
        if (lab.IsFusionReady()) Profile.FinishFusion();
        var spare = Profile.data.character_inventory.FindAll(Profile.CanSpare);
        var idle = spare.Where(one => !one.IsDummy() && num_needed[(int)one.def.rarity] == 0);
        foreach (var one in Team.OrderByDescending(Rate).Concat(idle.OrderByDescending(Rate)))
            if (CharacterDataHelpers.CanFuse(Profile, one) == 0 && spare.Where(other => CanTakeIn(one, other)).MinBy(static other => (other.IsDummy(), other.def.rarity)) is { } partner)
                Profile.StartFusion(one, partner);
    }

    private static bool CanTakeIn(CharacterInstance one, CharacterInstance other) =>
        other != one && other.fusion_level <= one.fusion_level && (other.def == one.def || other.IsDummy() && other.def.rarity >= one.def.rarity);

    /// <summary>Once there is a lab: who has been fused, and whoever these or the team can still take in.</summary>
    private void KeepForFusion()
    {
        if (Profile.GetBuildingLevel(BuildingID.SECRET_LAB) == 0) return;
        var inventory = Profile.data.character_inventory;
        var growing = inventory.Where(static one => one.fusion_level > 0).Concat(Team)
            .Where(static one => one.def.rarity >= CharacterRarity.EPIC && one.fusion_level < CharacterInstance.max_fusion_level).ToList();
        promised.UnionWith(inventory.Where(one => one.fusion_level > 0 || growing.Exists(other => CanTakeIn(other, one))).Select(static one => one.id));
    }
}
