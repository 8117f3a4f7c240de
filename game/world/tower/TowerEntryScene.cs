/*
 * Shows the tower floor that the profile names as the furthest, and lets the team enter it. Init
 * has to be called with a fast traveler: it fills in the texts, guards and rewards once, then the
 * timer and the button. Frame repeats those last two, since the clock, the keys and the gems can
 * change while the screen is open. A click on the button goes to the fast traveler, and the party
 * scene follows if the journey has begun.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The screen before the next floor of the tower: its guards, its rewards and the price of a try.</summary>
public sealed class TowerEntryScene : Component, IFrame
{
    /// <summary>The enter button's width in interface units, alone and beside the shop's offer.</summary>
    private const int width = 143, width_beside_offer = 102;
    private const string
        first_description = "The door to the tower in your base has unlocked. You peek inside and discover teams of powerful monsters from every tribe. "
            + "What's going on here?",
        later_description = "The Darkness, and his army of the world's strongest monsters, have infiltrated your tower. "
            + "Destroy them, one floor at a time, to reach the top.";

    /// <summary>
    /// Null until Init, and Frame waits for it.
    /// </summary>
    public FastTraveler fast_traveler;
    public WorkArea work_area;
    public ShopOverlayLauncher shop_overlay_launcher;
    public Template ui_character_fab;
    public Template reward_character_fab;
    public Template gem_reward_fab;
    public Label heading;
    public Label tower_description;
    public Label level_description;
    public SceneObject enemies_container;
    public SceneObject rewards_container;
    public Label time_remaining_text;
    public QVButton enter_button;
    public Label enter_button_text;
    public Label enter_price_text;
    public Image enter_price_icon;
    public Sprite key_icon_spr;
    public Sprite gem_icon_spr;
    public QVButton bundle_button;

    /// <summary>Where the guards' feet stand, from the middle of the room's upper edge. A party of one or two has the second list.</summary>
    public List<Vector2> regular_enemy_slot_locations = [new(36, -81), new(-2, -62), new(-33, -41), new(-33, -147), new(2, -170)];
    /// <summary>
    /// Needs a place for each guard of a party of one or two; the other list serves parties from
    /// three on.
    /// </summary>
    public List<Vector2> mega_enemy_slot_locations = [new(36, -81), new(-33, -147)];

    /// <summary>
    /// The whole second that the timer shows now; null before the first, so that the first call
    /// writes.
    /// </summary>
    private long? shown_secs;

    private static VostleProfileData Data => VostleUtil.GetProfile().data;

    /// <summary>
    /// The handler reads the traveler at the click, so Init may still set it after this. If the
    /// journey doesn't begin, the screen stays.
    /// </summary>
    protected override void Started()
    {
        enter_button.OnClick += () => fast_traveler.GoToTower(is_under_way =>
        {
            if (is_under_way) work_area.GoToPartyScene();
        });
        bundle_button.OnClick += () =>
        {
            VostleAnalytics.View("tower_bundle_button");
            shop_overlay_launcher.GoToDeals("tower_bundle");
        };
    }

    /// <summary>
    /// To be called once for each screen, because ShowEnemies and SyncRewards add to their
    /// containers without emptying them.
    /// </summary>
    public void Init(FastTraveler fast_traveler)
    {
        this.fast_traveler = fast_traveler;
        // The copy is put into the tower's world whatever world was saved with it; the profile's
        // own value stays as it is.
        var floor = Data.furthest_tower_map_reached_idx with { world_id = WorldID.TOWER };
        var map = WorldSegmentDefStores.Get(WorldID.TOWER)!;
        heading.Text = $"TOWER OFFENSE {floor}";
        tower_description.Text = Data.mono_furthest_map_reached_idx.depth_idx < 1 ? first_description : later_description;
        level_description.Text = GetDescription(map.GetAbsoluteIdx(floor), map.GetWorldLength(floor.depth_idx));
        // The guards are the first party of the segment's first chunk, so a floor's definition
        // must have one.
        ShowEnemies(map.GetSegmentDefForIdx(floor)!.chunks[0].parties![0]);
        // A floor without rewards leaves the row empty.
        if (TowerRewards.GetRewardsForFloorIdx(floor) is { } rewards) SyncRewards(rewards);
        int dimension = Data.mono_furthest_map_reached_idx.depth_idx;
        // The tip is for a locked tower and names the length of the dimension that the player has
        // reached, which is the last map before the next one.
        if (dimension < FastTraveler.GetTowerEntryPrice().min_dimension_reached)
            enter_button.Get<TappedTip>()!.Init($"It begins beyond map {WorldSegmentDefStores.Get(WorldID.REGULAR)!.GetWorldLength(dimension)}");
        SyncTimer();
        SyncEnterButton();
    }

    public void Frame(float dt)
    {
        if (fast_traveler == null) return;
        SyncEnterButton();
        SyncTimer();
    }

    /// <summary>The words about a floor. One without its own has those of the same floor in a lower dimension.</summary>
    internal static string GetDescription(int absolute_idx, int floors)
    {
        // With 20 floors to a dimension, floor 25 tries the text of 25 and then that of 5. The
        // number of floors must be above 0, as it is the step downwards.
        for (int i = absolute_idx; i >= 0; i -= floors)
            if (Texts.Get($"TOWER_{i}_DESCRIPTION") is { Length: > 0 } text) return text;
        return "";
    }

    private void ShowEnemies(IReadOnlyList<CharacterSpecialization> party)
    {
        // A guard's place in the party is also his place in this list, so the list must be at
        // least as long as the party.
        var slots = party.Count < 3 ? mega_enemy_slot_locations : regular_enemy_slot_locations;
        for (int i = 0; i < party.Count; i++)
        {
            var enemy = CharacterSpecializationDefStore.Get(party[i]);
            var portrait = Templates.Make<CharacterPortrait>(ui_character_fab, enemies_container);
            portrait.Init(enemy.personality, false, enemy.fusion_level);
            var place = portrait.Get<Rectangle>()!;
            place.SetAnchors(new(0.5f, 1), new(0.5f, 1));
            place.Pivot = new(0.5f, 0);
            place.Anchored = slots[i];
            // The guards look to the left, and those further back are drawn behind the others.
            portrait.Owner.ScaleX = -1;
            // Higher up means further back. With the template's places, -69 against the first
            // one's -77, guards two, four and five each go to the very back in turn, which draws
            // them in the order 5, 4, 2, 1, 3.
            if (slots[i].Y > slots[0].Y) portrait.Owner.SiblingIndex = 0;
        }
    }

    public void SyncRewards(TowerLevelRewards rewards)
    {
        foreach (var kind in rewards.characters) Templates.Make<CharacterPortrait>(reward_character_fab, rewards_container).Init(kind, false, 0);
        if (rewards.gems > 0) Templates.Make(gem_reward_fab, rewards_container).GetInAll<Label>()!.SetNumber(rewards.gems);
    }

    /// <summary>
    /// Called on every frame, but it writes the text only when the whole second has changed.
    /// </summary>
    public void SyncTimer()
    {
        double now = QVTime.instance.NetworkNowSecs;
        if ((long)now == shown_secs) return;
        shown_secs = (long)now;
        time_remaining_text.Text = DescribeTimer(now);
    }

    internal static string DescribeTimer(double now)
    {
        if (now <= 0) return "(OFFLINE)";
        // Counts down to the next multiple of a day: at 90000 seconds, 3600 of the day are over
        // and 82800, or 23 hours, are left. Exactly on the boundary a full day is shown.
        long left = Util.seconds_per_day - (long)now % Util.seconds_per_day;
        return $"MORE KEYS {TimespanHelpers.ToClock(TimeSpan.FromSeconds(left))}";
    }

    /// <summary>
    /// Chooses among three faces: locked, a price in gems when the price has no keys, or a price in
    /// keys. The dimension comes first, so a locked tower shows no price.
    /// </summary>
    public void SyncEnterButton()
    {
        var price = FastTraveler.GetTowerEntryPrice();
        bool is_locked = Data.mono_furthest_map_reached_idx.depth_idx < price.min_dimension_reached;
        // Beside the offer there is no room for its long words in bold.
        enter_button_text.IsBold = !is_locked;
        if (is_locked)
        {
            // Dimensions count from 0 but are read from 1: a minimum of 1 says "REACH DIMENSION
            // 2".
            enter_button_text.Write($"REACH DIMENSION {price.min_dimension_reached + 1}");
            ShowPriceIcon(null);
        }
        else if (price.keys < 1)
        {
            enter_button_text.Text = "ENTER";
            enter_price_text.SetNumber(price.gems);
            ShowPriceIcon(gem_icon_spr);
        }
        else
        {
            enter_button_text.Text = "ENTER THE TOWER";
            // Shows the keys in hand out of the most one can hold, not the price.
            enter_price_text.Write($"{Data.num_tower_keys}/{VostleUtil.GetProfile().GetMaxTowerKeys()}");
            ShowPriceIcon(key_icon_spr);
        }
        enter_button.Interactable = fast_traveler.CanAffordTower();

        // Without a shop there is no offer.
        bool has_offer = shop_overlay_launcher.shop_overlay_fab != null && !Data.has_tower_boost && Data.num_tower_keys <= 0;
        // The narrower button gives up 143 - 102 = 41 units, which hold the offer's 37 and a gap
        // of 4.
        bundle_button.Owner.Active = has_offer;
        enter_button.Get<Rectangle>()!.Width = has_offer ? width_beside_offer : width;
    }

    /// <summary>Shows the icon with the price beside it, or neither.</summary>
    private void ShowPriceIcon(Sprite? icon)
    {
        enter_price_icon.Sprite = icon;
        // Switches off the icon's parent, the line that also holds the price, so an old price
        // can't remain beside a missing icon.
        enter_price_icon.Owner.Parent!.Active = icon != null;
    }
}
