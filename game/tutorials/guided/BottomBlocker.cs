/*
 * Switches parts of the lower screen off and on for tutorials. In each method true blocks and
 * false frees. A lesson usually blocks everything with SetBlocking and then frees single parts, in
 * that order, since a later call simply overrides an earlier one and nothing is counted.
 */
using Engine;

namespace Vostle;

/// <summary>Shields the lower half of the screen, for tutorials that then free what they point at. Blocked controls look grey.</summary>
public sealed class BottomBlocker : Component
{
    public SceneObject work_area;
    public Group? work_area_controls;
    public SceneObject slots_etc;
    public QVButton party_button;
    public QVButton inventory_button;
    public QVButton buildings_button;
    public QVButton quests_button;
    public QVButton settings_button;
    public QVButton shop_button;
    public QVButton? ads_button;

    public void SetBlocking(bool val)
    {
        BlockMainNav(val);
        BlockWorkArea(val);
        BlockSlots(val);
        BlockShopButton(val);
    }

    public void BlockMainNav(bool val)
    {
        BlockPartyButton(val);
        BlockInventoryButton(val);
        BlockBuildingsButton(val);
        BlockQuestsButton(val);
        BlockSettingsButton(val);
        BlockAdsButton(val);
    }

    public void BlockWorkArea(bool val)
    {
        // The object is a shield, so it is active while blocking, whereas the controls beneath
        // turn interactable the opposite way.
        work_area.Active = val;
        if (work_area_controls != null) work_area_controls.Interactable = !val;
    }

    /// <summary>
    /// Another shield: active means that the slots are blocked.
    /// </summary>
    public void BlockSlots(bool val) => slots_etc.Active = val;
    public void BlockShopButton(bool val) => Block(shop_button, val);
    public void BlockPartyButton(bool val) => Block(party_button, val);
    public void BlockInventoryButton(bool val) => Block(inventory_button, val);
    public void BlockBuildingsButton(bool val) => Block(buildings_button, val);
    public void BlockQuestsButton(bool val) => Block(quests_button, val);
    public void BlockSettingsButton(bool val) => Block(settings_button, val);
    public void BlockAdsButton(bool val) => Block(ads_button, val);

    /// <summary>
    /// A button may be absent, as the one for ads can be, and then nothing happens. Image and Group
    /// are each optional too, and whichever exists is switched.
    /// </summary>
    private static void Block(QVButton? button, bool val)
    {
        if (button == null) return;
        if (button.Get<Image>() is { } image) image.TakesTouches = !val;
        if (button.Get<Group>() is { } group) group.Interactable = !val;
    }
}
