/*
 * Runs the merchant's sheet for selling new monsters: it shows the player's conditions from the
 * profile, writes changes back and switches the selling on and off. Init wires the buttons and
 * fills the controls, and Frame relies on the card that Init stores. The lowest rarity and the
 * tribute switch are saved at each change, while the traits live in the toggles of trait_selector
 * until Enable or StoreConfigToProfile writes them. Toggle opens the sheet together with its
 * dimming, and Close ends both.
 */
using Engine;

namespace Vostle;

/// <summary>Decides which new monsters the merchant buys at once. While he does, nothing of it can be changed.</summary>
public sealed class SellingAssistant : BuildingPanel, IFrame
{
    /// <summary>
    /// The enum value lies one below the level meant, so a value of 3 would open the button at
    /// level 4. It must stay a constant, because OnLevelBuilding matches it in a pattern.
    /// </summary>
    private const int opens_at = (int)MerchantLevels.UNLOCK_AUTO_SELLER + 1;
    private const float dimming = 0.7f, jump_height = 20, jump_time = 0.5f;

    private BuildingListItem building_list_item;
    private OverlayHighlighter? overlay_highlighter_go;
    /// <summary>
    /// No count can be -1, so the first frame with an open sheet writes the heading even when no
    /// trait is chosen.
    /// </summary>
    private int synced_traits = -1;

    public Template overlay_highlighter_fab;
    public Sprite entrypoint_off_spr;
    public QVButton entrypoint_button;
    /// <summary>The scales on that button swing while he buys.</summary>
    public AnimatedImage entrypoint_icon;
    /// <summary>The sheet.</summary>
    public SceneObject main_container;
    public Ribbon heading;
    public SellingAssistantTraitSelector trait_selector;
    public QVButton enable_button;
    public Label enable_text;
    public SceneObject lock_overlay;
    public Label rarity_heading;
    public QVButton rarity_toggle;
    public Image rarity_image;
    /// <summary>Spares what the altar needs.</summary>
    public QVToggle formation_toggle;
    public Label traits_heading;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    private static VostleProfileData Data => Profile.data;

    public override void Init(BuildingListItem building_list_item)
    {
        this.building_list_item = building_list_item;
        Profile.on_level_building += OnLevelBuilding;
        entrypoint_button.OnClick += Toggle;
        rarity_toggle.OnClick += CycleRarity;
        // The saved value goes in before the handler is attached, so loading it cannot write to
        // the profile.
        formation_toggle.RawSet(Data.avoid_selling_needed_for_tributes);
        formation_toggle.onValueChanged += SetSparesTributes;
        trait_selector.Init();
        enable_button.OnClick += Enable;
        main_container.Get<ClosableSheet>()!.close_button.OnClick += () =>
        {
            // Close alone would leave the trait page active, and the next opening would begin
            // there instead of on the main page.
            trait_selector.ShowTraits(false);
            Close();
        };
        SyncRarity();
        SyncStatus();
        // Shows or hides the entry button at once instead of one frame later.
        Frame(0);
    }

    protected override void Destroyed()
    {
        Profile.on_level_building -= OnLevelBuilding;
        // The dimming stands outside the screen.
        overlay_highlighter_go.OrNone()?.PrettyDestroy();
    }

    public void Frame(float dt)
    {
        building_list_item.ShowEntrypoint(entrypoint_button, Profile.GetBuildingLevel(BuildingID.MERCHANT) >= opens_at);
        // A button that comes to light shows the first picture of the swinging scales.
        if (!Data.auto_sell_enabled) entrypoint_icon.Get<Image>()!.Sprite = entrypoint_off_spr;
        if (!main_container.Active) return;
        heading.label.Text = trait_selector.IsOpen ? "Never sell these" : "Auto-Scrapper";
        int num_traits = trait_selector.CountSelected();
        // The assignment inside the text prints the count and remembers it, so the label is
        // rebuilt only when the count changes, as from 3 to 4.
        if (synced_traits != num_traits) traits_heading.Text = $"OR it has any of these traits ({synced_traits = num_traits}):";
    }

    private void OnLevelBuilding(BuildingInstance building)
    {
        // Only reaching exactly this level counts; later levels pass without a jump.
        if (building is not { id: BuildingID.MERCHANT, level: opens_at }) return;
        // Brings the button to light before it jumps.
        Frame(0);
        entrypoint_button.Owner.Jump(entrypoint_button.Owner.Position, jump_height, jump_time).Real();
    }

    private void Toggle()
    {
        if (main_container.Active)
        {
            Close();
            return;
        }
        main_container.Active = true;
        building_list_item.SnapIfNotFullyVisible(false);
        overlay_highlighter_go = Templates.Make<OverlayHighlighter>(overlay_highlighter_fab, EngineUtil.GetGUICanvas()!.Owner);
        overlay_highlighter_go.Init(main_container.Get<Rectangle>()!, dimming, Leave);
    }

    /// <summary>A stray tap must not end the choice of traits; the back key leads back from it.</summary>
    private void Leave()
    {
        if (!trait_selector.IsOpen) Close();
        else if (Keys.Down(Key.Escape)) trait_selector.ShowTraits(false);
    }

    private void Close()
    {
        // The dimming may be gone already, so it is tested first; clearing the field keeps
        // Destroyed from ending it twice.
        overlay_highlighter_go.OrNone()?.PrettyDestroy();
        overlay_highlighter_go = null;
        main_container.Active = false;
    }

    private void CycleRarity()
    {
        // Adds one to the rarity's number and has Util.Wrap bring it back into the range given by
        // RARE and MASTER, so one button goes round them all.
        Data.auto_sell_min_rarity = (CharacterRarity)Util.Wrap((int)Data.auto_sell_min_rarity + 1, (int)CharacterRarity.RARE, (int)CharacterRarity.MASTER);
        Profile.SaveLocal();
        SyncRarity();
    }

    private void SyncRarity()
    {
        rarity_heading.Text = $"Rarity is at least {Data.auto_sell_min_rarity}:";
        rarity_image.Sprite = Skin.Sprite("rarity_tab_" + Skin.NameOf(Data.auto_sell_min_rarity));
    }

    private void SetSparesTributes(bool is_on)
    {
        Data.avoid_selling_needed_for_tributes = is_on;
        Profile.SaveLocal();
    }

    private void Enable()
    {
        Data.auto_sell_enabled = !Data.auto_sell_enabled;
        // The flag is turned before this call, whose save then covers both the flag and the
        // traits. The traits are stored when switching off, too.
        StoreConfigToProfile();
        SyncStatus();
        // After switching off, the sheet stays open, since its rows can now be changed.
        if (Data.auto_sell_enabled) Close();
    }

    /// <summary>What was chosen counts from now on.</summary>
    public void StoreConfigToProfile()
    {
        // The list is replaced as a whole from the chosen toggles, so a trait without a toggle
        // does not stay in it.
        Data.auto_sell_trait_whitelist =
            [.. trait_selector.GetSelectedTraitToggles().Select(static toggle => new AutoSellPref((TraitID)toggle.value, toggle.type))];
        Profile.SaveLocal();
    }

    private void SyncStatus()
    {
        bool is_on = Data.auto_sell_enabled;
        // The overlay takes the touches meant for the rows, while the enable button lies below it
        // and can still end the selling.
        lock_overlay.Active = is_on;
        enable_text.Text = is_on ? "DISABLE" : "ENABLE";
        enable_button.Get<RaisedFace>()!.Color = is_on ? ButtonColor.PLUM : ButtonColor.GOLD;
        if (is_on) entrypoint_icon.Play();
        else entrypoint_icon.Stop();
    }
}
