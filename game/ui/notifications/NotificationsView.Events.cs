namespace Vostle;

/// <summary>Turns what happens in the game into banners.</summary>
public partial class NotificationsView
{
    private BuildingHost building_host;
    private AchievementSystem achievements;

    public void Init(PlayScene play_scene)
    {
        achievements = play_scene.achievements!;
        achievements.on_achieve += OnAchieveListener;
        profile = VostleUtil.GetProfile();
        profile.on_add_item_to_inventory += OnAddItemToInventoryListener;
        profile.on_auto_sell_character += OnAutoSellCharacterListener;
        building_host = play_scene.building_host;
        building_host.on_unlock_building += id => building_host.GetImpl<BuildingImpl>(id)?.Announce(this);
        foreach (var building in building_host.building_impls.Values) building.Announce(this);
        play_scene.world_generator.on_payout_aether_level += OnPayoutAetherLevel;
        play_scene.world_generator.on_payout_tower_level += OnPayoutTowerLevel;
        bottom_container = play_scene.bottom_gui_container;
    }

    /// <summary>Stops listening to the profile, which outlives the scene.</summary>
    protected override void Destroyed()
    {
        if (profile == null) return;
        profile.on_add_item_to_inventory -= OnAddItemToInventoryListener;
        profile.on_auto_sell_character -= OnAutoSellCharacterListener;
    }

    private void OnAchieveListener(Achievement achievement)
    {
        // The player may have claimed the quest's last level meanwhile.
        if (!achievements.HasUnlockedAchievements() || achievement.GetCurrentLevel() is not { } level) return;
        Queue(new("QUEST COMPLETE", achievement.GetLocalizedDescription(), achievement_icon, level.rewards.gold, level.rewards.gems));
    }

    private void OnAddItemToInventoryListener(ItemType item) => Queue(new("ITEM GET", ItemTypeHelpers.GetLocalizedName(item), ItemTypeHelpers.GetSprite(item)));

    private void OnAutoSellCharacterListener(CharacterInstance monster) =>
        Queue(new("AUTO SCRAP", CharacterDataHelpers.GetLocalizedString(KindOf(monster)), KindOf(monster), monster.GetSellPrice()));

    private void OnPayoutTowerLevel(WorldChunkIndex map, long gems, List<CharacterInstance> monsters)
    {
        if (monsters.Count > 0) Queue(new("TOWER BEAT", DescribeMap(map), KindOf(monsters[0]), 0, gems));
    }

    private void OnPayoutAetherLevel(WorldChunkIndex map, long tickets, CharacterInstance? boss) => Queue(boss == null
        ? new("AETHER BEAT", DescribeMap(map), aether_icon, 0, 0, tickets)
        : new("AETHER BEAT", DescribeMap(map), KindOf(boss), 0, 0, tickets));

    internal static CharacterPersonality KindOf(CharacterInstance monster) => CharacterDefStore.Get(monster.def_id).personality;

    private static string DescribeMap(WorldChunkIndex map) => $"Map {map}/{WorldSegmentDefStores.Get(map.world_id)!.GetWorldLength(map.depth_idx)}";
}
