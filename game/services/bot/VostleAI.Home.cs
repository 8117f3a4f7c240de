using Engine;

namespace Vostle;

/// <summary>What a patient player does at home, between two journeys.</summary>
public partial class VostleAI
{
    private static readonly TraitID[] healing = [TraitID.HEALER, TraitID.HEALING_AURA, TraitID.OPTIMIZED_HEAL];

    private OfflineProgressDialog? doubled;

    /// <summary>The best box: gems are kept together for a monster out of it.</summary>
    private static IProduct Box => VostleUtil.GetCatalogHost()!.GetProductByID(VostleProductID.creature_box_high)!;

    public bool IsSaving => Profile.data.gems < Box.Price.Amount + fast_travel_ui.GetFastTraveler().furthest_map_price;

    /// <summary>An offer is read and closed. What the time away has brought is doubled for a video, which closes that page, too.</summary>
    private void AnswerWindows()
    {
        if (Objects.Find<HouseAdOverlay>() is { } offer) offer.Get<Dialog>()!.Close();
        Objects.Find<WheelOfWoe>()?.spin_button.Press();
        if (Objects.Find<OfflineProgressDialog>() is not { } page || page == doubled) return;
        doubled = page;
        (page.watch_ad_button.IsInteractable ? page.watch_ad_button : page.close_button).Press();
    }

    private void WatchVideos()
    {
        var gifts = play_scene.ad_boost_system!;
        foreach (string placement in (string[])["gold", "speed"])
        {
            var boost = gifts.GetBoostable(placement);
            if (!boost.CanBoost() || boost.GetCurrentBonus() >= 1 + boost.max_per_day * boost.boost_per_watch || !gifts.IsAdAvailable(placement)) continue;
            gifts.ShowAd(placement, static _ => { }, static () => { });
            return;
        }
    }

    private void CareForHome()
    {
        if (play_scene.world.GetCurrentChunk()?.idx.IsHome() != true || play_scene is not { is_spawning: false, is_respawning: false, is_changing: false }) return;
        if (play_scene.GetPlayerParty() is not { party_is_moving: false } party || party.GetLeader() == null) return;
        Achievements.RedeemMetaDaily();
        WatchVideos();
        if (!IsSaving) Box.Buy(null);
        BuildHome();
        PayTribute();
        foreach (long id in party.instance.members) LearnTraits(Profile.GetCharacterInstance(id)!);
        ImproveTeam(party.instance);
    }

    /// <summary>For a boss all of them are drunk, one after the other.</summary>
    private void UsePotions()
    {
        if (play_scene.world.GetCurrentChunk() is { } map && BiomeIDHelpers.IsBoss(map.GetBiome()) && play_scene.GetPlayerParty()?.GetLeader() != null)
            Objects.Find<QuickSlots>()?.item_list.container.GetInAll<ItemIconlistItem>()?.Get<QVButton>()?.Press();
    }

    private void BuildHome()
    {
        if (!play_scene.building_host.HasUnlockedBuildings()) return;
        foreach (var id in BuildingHelpers.building_ids)
            if (BuildingHelpers.CanAffordLevelUp(Profile, id, Profile.GetBuildingLevel(id))) Profile.LevelBuilding(id);
    }

    private void PayTribute()
    {
        if (play_scene.building_host.GetImpl<AltarImpl>(BuildingID.ALTAR) is not { } altar) return;
        if (altar.IsTributeReady()) altar.ClaimTribute();
        if (!altar.CanAfford()) return;
        var tribute = altar.GetCurrentTribute();
        List<CharacterInstance> given = [];
        foreach (var one in Profile.data.character_inventory.Where(Profile.CanSpare).OrderBy(static one => one.def.rarity))
            if (altar.ApplySelected(tribute, given.Append(one)).Count < tribute.characters.Count - given.Count) given.Add(one);
        altar.BeginTribute(given);
    }

    /// <summary>
    /// A rarer monster grows faster, so it takes the place of the least rare one: the others carry it until it has caught up.
    /// One place a visit, nobody twice in a team, and never the last healer's.
    /// </summary>
    private static void ImproveTeam(PartyInstance team)
    {
        var members = team.members.Select(Profile.GetCharacterInstance).OfType<CharacterInstance>().ToList();
        var spare = Profile.data.character_inventory.Where(one => Profile.CanSpare(one) && !one.IsDummy() && !members.Exists(member => member.def == one.def)).MaxBy(Rate);
        if (spare == null) return;
        if (members.Count < PartyInstance.max_members)
        {
            Profile.AddCharacterToParty(Profile.data.active_party_id, members.Count, spare.id);
            return;
        }
        double average = members.Average(static one => one.level);
        var healers = members.FindAll(Heals);
        var weakest = members.Where(one => healers.Count != 1 || one != healers[0] || Heals(spare)).MinBy(Rate)!;
        if (spare.def.rarity <= weakest.def.rarity || members.Exists(one => one.level < average / 3)) return;
        Profile.ReplaceCharacterInParty(Profile.data.active_party_id, team.members.IndexOf(weakest.id), spare.id);
    }

    private static bool Heals(CharacterInstance one) => healing.Any(one.HasTrait);

    private static (CharacterRarity, long) Rate(CharacterInstance one) => (one.def.rarity, one.level);

    private static void LearnTraits(CharacterInstance one)
    {
        if (one.traits.Count >= CharacterDataHelpers.GetDesiredNumSlots(one.def, one.fusion_level)) return;
        var (donor, trait) = Profile.data.character_inventory.Where(other => other != one && Profile.CanSpare(other) && !other.IsDummy())
            .SelectMany(other => one.GetTraitsLearnableFrom(other).Select(trait => (other, trait)))
            .OrderByDescending(static offer => TraitDefStore.Get(offer.trait.trait_id).rarity).ThenBy(static offer => offer.other.def.rarity).FirstOrDefault();
        if (donor != null) Profile.LearnTrait(one.id, donor, trait, do_consume: true);
    }
}
