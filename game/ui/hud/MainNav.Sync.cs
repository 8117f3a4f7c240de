/*
 * Brings the buttons in line with the profile, the hosts and the open scene. The start and a loop
 * over several frames call these methods, so each one must cope with being run again and again.
 * Colours, locks and the fill text are compared with what was shown last and left alone when
 * nothing has changed. The name of the open screen is remembered by the colouring step, and the
 * dots read it later.
 */
using Engine;

namespace Vostle;

public partial class MainNav
{
    private const string party_screen = "party_scene";

    private string screen = "";
    /// <summary>
    /// No bag holds -1 monsters, so the first call writes the fill meter. For the shop -1 means
    /// unlocked.
    /// </summary>
    private int shown_count = -1, shown_capacity, shown_shop_count = -1;

    private FabScene? Current => work_area.Get<FabSceneManager>()?.current_scene.OrNone();

    private string CurrentScreen => Current?.Owner.Name ?? "";

    /// <summary>Makes the button of the shown screen golden. It stays so on screens without a button, and while monsters are chosen.</summary>
    private void SyncCurrentScreen()
    {
        string current = CurrentScreen;
        // While the inventory isn't open to look, the new name isn't stored, so the check is
        // repeated and the colour follows once that state ends.
        if (current == screen || Current?.Get<Inventory>() is { IsOpenToLook: false }) return;
        screen = current;
        (string name, QVButton? button)[] buttons =
        [
            (party_screen, party_button), ("inventory_scene", inventory_button), ("buildings_scene", buildings_button),
            ("quests_scene", quests_button), ("settings_scene", settings_button), ("ads_scene", ads_button),
        ];
        // The name is stored already, so an unlisted screen stops the dots' old comparison but
        // leaves the last golden button golden.
        if (!buttons.Any(one => one.name == screen)) return;
        foreach (var (name, button) in buttons)
            if (button?.Get<RaisedFace>() is { } face) face.Color = name == screen ? ButtonColor.GOLD : ButtonColor.PLUM;
    }

    private void SyncFillMeter()
    {
        var profile = VostleUtil.GetProfile();
        int count = profile.GetTotalNumCharactersInBag(), capacity = profile.GetMaxNumCharacters();
        if (count == shown_count && capacity == shown_capacity) return;
        (shown_count, shown_capacity) = (count, capacity);
        // The word FULL lies on the picture of the bag, so it needs an outline.
        inventory_fill_meter.Ring = count >= capacity ? Tone.Outline : null;
        // With 50 of 50 the word stands over "50/50"; with 49 only "49/50" is written. A bag above
        // its capacity counts as full too.
        inventory_fill_meter.Text = $"{(count >= capacity ? "<size=16>FULL</size>\n" : "")}{count}/{capacity}";
    }

    private void SyncBuildings()
    {
        if (!SyncLock(buildings_button, building_host.HasUnlockedBuildings(), "Buildings", building_host.GetSystemUnlockRequirement())) return;
        bool is_ready = building_host.IsAnyReady();
        // Something ready goes before an upgrade when both are there, as the dot has only one
        // type.
        SyncDot(buildings_button, is_ready || building_host.CanUpgradeAnyBuilding(), "buildings_scene", is_ready ? AlertType.NOTIFICATION : AlertType.UPGRADE);
    }

    private void SyncQuests()
    {
        // Without achievements the button keeps the lock and the dot it has.
        if (play_scene.achievements is not { } quests) return;
        bool is_unlocked = SyncLock(quests_button, quests.HasUnlockedAchievements(), "Quests", quests.GetSystemUnlockRequirement());
        if (is_unlocked) SyncDot(quests_button, quests.IsAnyQuestAwaitingCollection(), "quests_scene");
    }

    private static bool SyncLock(QVButton button, bool is_unlocked, string title, WorldChunkIndex requirement)
    {
        var locked = button.Get<LockedButton>()!;
        // Equal values mean that the button is wrong: locked though unlocked, or the reverse. Only
        // then is the text written, so a requirement that changes under a standing lock isn't
        // shown. The result tells the caller whether the dot needs care.
        if (locked.IsLocked() == is_unlocked) locked.Init(!is_unlocked, $"{title}\nMap {requirement}");
        return is_unlocked;
    }

    private void SyncShop()
    {
        var profile = VostleUtil.GetProfile();
        var locked = shop_button.Get<LockedButton>()!;
        // A locked shop gives the number of monsters owned, 0 or more, so each new one changes the
        // text. An unlocked shop gives -1, which ends the counting.
        int count = profile.HasUnlockedShop() ? -1 : profile.data.character_inventory.Count;
        // The lock is compared as well, because at the start -1 equals the stored value even if
        // the button is still locked.
        if (count == shown_shop_count && locked.IsLocked() == count >= 0) return;
        shown_shop_count = count;
        locked.Init(count >= 0, $"Monsters for the shop\n{count}/{VostleProfileModel.monsters_for_shop}");
    }

    private void SyncSettings() => SyncDot(settings_button, cloud_savior.GetStatus() == CloudSaveStatus.CONFLICT, "settings_scene");

    private void SyncAds()
    {
        if (!ads_button.Exists()) return;
        // Without a boost system the progress is null, the comparison is false and the dot is
        // hidden.
        SyncDot(ads_button, play_scene.ad_boost_system?.GetCurrentMilestoneProgress() >= 1, "ads_scene");
    }

    /// <summary>Shows or hides the dot of a button. It stops hopping while its screen is open.</summary>
    private void SyncDot(QVButton button, bool is_shown, string scene_name, AlertType type = AlertType.NOTIFICATION)
    {
        var dot = button.Owner.GetInAll<RedDotIndicator>()!;
        if (is_shown) dot.SetAlertType(type);
        // The second value lets the dot hop, and needs both something to show and another screen
        // being open.
        dot.SetActive(is_shown, is_shown && !screen.Contains(scene_name));
    }
}
