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

    /// <summary>The rarest of the team first.</summary>
    private void Fuse()
    {
        if (play_scene.building_host.GetImpl<SecretLabImpl>(BuildingID.SECRET_LAB) is not { } lab) return;
        if (lab.IsFusionReady()) Profile.FinishFusion();
        foreach (var one in Team.OrderByDescending(Rate))
        {
            if (CharacterDataHelpers.CanFuse(Profile, one) != 0) continue;
            var partner = Profile.data.character_inventory.Find(other => other != one && CanSpare(other) && other.fusion_level <= one.fusion_level
                && (other.def == one.def || other.IsDummy() && other.def.rarity >= one.def.rarity));
            if (partner != null) Profile.StartFusion(one, partner);
        }
    }
}
