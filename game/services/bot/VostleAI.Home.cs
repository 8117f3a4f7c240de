namespace Vostle;

/// <summary>What a patient player does at home, between two journeys.</summary>
public partial class VostleAI
{
    /// <summary>For how many tributes monsters are kept.</summary>
    private const int tributes_ahead = 3;

    /// <summary>The ids of the monsters that the next tributes ask for: they are neither used up nor sold.</summary>
    private readonly HashSet<long> promised = [];

    private AltarImpl? Altar => play_scene.building_host.GetImpl<AltarImpl>(BuildingID.ALTAR);

    private bool CanSpare(CharacterInstance one) => Profile.CanSpare(one) && !promised.Contains(one.id);

    private void CareForHome()
    {
        if (play_scene.world.GetCurrentChunk()?.idx.IsHome() != true || !play_scene.IsPartyFree) return;
        if (play_scene.GetPlayerParty() is not { party_is_moving: false } party || party.GetLeader() == null) return;
        Achievements.RedeemMetaDaily();
        play_scene.ad_boost_system!.ClaimCurrentMilestone();
        WatchVideos();
        GoShopping();
        BuildHome();
        // A scroll would only take a potion's place.
        play_scene.building_host.GetImpl<ApothecaryImpl>(BuildingID.APOTHECARY)?.ClaimPotion();
        PayTribute();
        foreach (var one in Team) LearnTraits(one);
        Fuse();
        Rarify();
        ImproveTeam();
        FillOtherTeams();
    }

    private void BuildHome()
    {
        if (!play_scene.building_host.HasUnlockedBuildings()) return;
        foreach (var id in BuildingHelpers.building_ids)
            if (BuildingHelpers.CanAffordLevelUp(Profile, id, Profile.GetBuildingLevel(id))) Profile.LevelBuilding(id);
    }

    /// <summary>The gold that monsters leave for the next building, as long as that costs no more than some levels of the team.</summary>
    private long GetSavings(long price_of_levels)
    {
        if (!play_scene.building_host.HasUnlockedBuildings()) return 0;
        long price = BuildingHelpers.building_ids.Select(static id => (id, level: Profile.GetBuildingLevel(id)))
            .Where(static one => one.level < BuildingInstance.max_level)
            .Select(static one => BuildingHelpers.GetLevelPrice(one.id, one.level))
            .Where(static price => BuildingHelpers.GetMissing(Profile, price) == BuildingRequirement.NONE)
            .Select(static price => price.gold).DefaultIfEmpty().Min();
        return price <= price_of_levels ? price : 0;
    }

    private void PayTribute()
    {
        if (Altar is not { } altar) return;
        if (altar.IsTributeReady()) altar.ClaimTribute();
        if (!altar.CanAfford()) return;
        var tribute = altar.GetCurrentTribute();
        List<CharacterInstance> given = [];
        foreach (var one in Profile.data.character_inventory.Where(Profile.CanSpare).OrderBy(GetGrowth))
            if (altar.ApplySelected(tribute, given.Append(one)).Count < tribute.characters.Count - given.Count) given.Add(one);
        altar.BeginTribute(given);
    }

    private void KeepPromises()
    {
        promised.Clear();
        KeepForFusion();
        if (Altar is not { } altar) return;
        int next = Profile.data.last_tribute_claimed + (altar.IsPayingTribute() ? 2 : 1);
        for (int id = next; id < Math.Min(next + tributes_ahead, altar.GetNumTributesUnlocked()); id++)
            foreach (var member in TributeDefStore.Get(id)!.characters)
                if (Profile.data.character_inventory.Find(one => one.def.personality == member.personality && CanSpare(one)) is { } found)
                    promised.Add(found.id);
    }
}
