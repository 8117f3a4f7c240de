using Engine;

namespace Vostle;

/// <summary>Videos, gems and tickets.</summary>
public partial class VostleAI
{
    private static readonly (CharacterRarity, string)[] singles =
        [(CharacterRarity.EPIC, VostleProductID.creature_single_low), (CharacterRarity.LEGENDARY, VostleProductID.creature_single_medium)];

    private OfflineProgressDialog? doubled;

    private static IProduct? Find(string product) => VostleUtil.GetCatalogHost()!.GetProductByID(product);

    /// <summary>
    /// What gems are kept together for: potions for the boss who holds the party up, a monster that the next levels cost,
    /// or one out of the best box.
    /// </summary>
    private IProduct Wish
    {
        get
        {
            if (IsStuck && !IsArmed && IsBoss(Furthest)) return Find(VostleProductID.potions_attack_large)!;
            foreach (var (rarity, product) in singles)
                if (num_needed[(int)rarity] > 0 && Find(product) is { } monster && monster.IsAvailable()) return monster;
            return Find(VostleProductID.creature_box_high)!;
        }
    }

    public bool IsSaving => Profile.data.gems < Wish.Price.Amount + fast_travel_ui.GetFastTraveler().furthest_map_price;

    /// <summary>An offer is read and closed. What the time away has brought is doubled for a video, which closes that page, too.</summary>
    private void AnswerWindows()
    {
        if (Objects.Find<HouseAdOverlay>() is { } offer) offer.Get<Dialog>()!.Close();
        Objects.Find<WheelOfWoe>()?.spin_button.Press();
        if (Objects.Find<OfflineProgressDialog>() is not { } page || page == doubled) return;
        doubled = page;
        (page.watch_ad_button.IsInteractable ? page.watch_ad_button : page.close_button).Press();
    }

    /// <summary>Whether a video would still bring something. The party waits at home for it.</summary>
    public bool HasVideos => FindVideo() != null;

    private string? FindVideo()
    {
        var gifts = play_scene.ad_boost_system!;
        foreach (string placement in (string[])["gold", "speed"])
        {
            var boost = gifts.GetBoostable(placement);
            if (boost.CanBoost() && boost.GetCurrentBonus() < 1 + boost.max_per_day * boost.boost_per_watch && gifts.IsAdAvailable(placement)) return placement;
        }
        return null;
    }

    private void WatchVideos()
    {
        if (!Pauser.instance.IsPaused() && FindVideo() is { } placement) play_scene.ad_boost_system!.ShowAd(placement, static _ => { }, static () => { });
    }

    private void GoShopping()
    {
        // The fare to where the party is stuck is kept.
        if (!IsStuck || !IsSaving) Wish.Buy(null);
        Find(VostleProductID.monster_pack_medium)?.Buy(null);
    }

    /// <summary>Puts a bought monster into the bag: the shop, which would ask, is closed.</summary>
    private static void Unpack(CharacterInstance monster, CharacterSourcesAndSinks reason)
    {
        Profile.data.reroll_inventory.Remove(monster);
        Profile.AddCharacterToInventory(monster, reason, ignore_limit: true);
    }

    /// <summary>Enters a portal with the day's key. Whoever sees one for the first time gets a key by looking through it.</summary>
    public bool EnterPortal()
    {
        if (VostleUtil.GetAetherEventHost()?.GetCurrentScheduleEntry() is not { } portal) return false;
        var traveler = fast_travel_ui.GetFastTraveler();
        bool is_under_way = false;
        if (Profile.data.last_engaged_event_instance_id != portal.instance_id) play_scene.work_area.GoToAetherEntryScene(traveler);
        else if (Profile.data.num_aether_keys > 0) traveler.GoToAether(success => is_under_way = success);
        if (is_under_way) play_scene.work_area.GoToPartyScene();
        return is_under_way;
    }
}
