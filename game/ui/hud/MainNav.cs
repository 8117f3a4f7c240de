using Engine;

namespace Vostle;

/// <summary>The row of buttons that lead to the main screens. Each frame it refreshes one of them: its lock, its dot, the fill of the bag.</summary>
public sealed partial class MainNav : Component, ILate
{
    /// <summary>Layout units: the width of all buttons together, and what stays free at the ends of the row.</summary>
    private const float width_of_buttons = 229, margin = 6;
    private const int gaps = 5;
    /// <summary>Below all others: the main screens answer the back key last.</summary>
    private const float back_priority = -1;

    public QVButton inventory_button;
    public QVButton party_button;
    public QVButton shop_button;
    public QVButton settings_button;
    public QVButton quests_button;
    public QVButton buildings_button;
    public QVButton? ads_button;
    public Label inventory_fill_meter;
    public ShopOverlayLauncher shop_overlay_launcher;
    public PlayScene play_scene;
    public BuildingHost building_host;
    public CloudSavior cloud_savior;
    public WorkArea work_area;
    public bool do_space_icons;

    protected override void Started()
    {
        do_space_icons = true;
        inventory_button.OnClick += () => work_area.GoToRegularInventoryScene(1);
        party_button.OnClick += () => work_area.GoToPartyScene(PartyID.NONE);
        shop_button.OnClick += () => shop_overlay_launcher.Launch("", "");
        settings_button.OnClick += work_area.GoToSettingsScene;
        quests_button.OnClick += work_area.GoToQuestsScene;
        buildings_button.OnClick += work_area.GoToBuildingsScene;
        if (ads_button.Exists()) ads_button.OnClick += work_area.GoToAdsScene;
        // A button is locked before anybody can press it; its turn comes only some frames later.
        SyncBuildings();
        SyncQuests();
        SyncShop();
        SyncAds();
        Run(Update2());
        EngineUtil.GetKeyEvents()!.AddListener(Key.Escape, GoBack, back_priority);
    }

    protected override void Destroyed() => EngineUtil.GetKeyEvents()?.RemoveListener(Key.Escape, GoBack, back_priority);

    /// <summary>From a screen without a way back of its own, the back key leads to the party.</summary>
    private bool GoBack()
    {
        var keys = EngineUtil.GetKeyEvents()!;
        if (keys.was_back_taken) return true;
        // A player who presses the back key under a card that waits for an answer doesn't want to leave the game.
        if (!AndroidBackButton.IsInReach(party_button)) keys.NoteBackPress();
        else if (CurrentScreen != party_screen) AndroidBackButton.Press(party_button);
        return true;
    }

    public void Late(float dt)
    {
        if (do_space_icons) SpaceIcons();
    }

    public void SpaceIcons() => Get<Row>()!.Spacing = (Get<Rectangle>()!.Width - width_of_buttons - margin) / gaps;

    private IEnumerator<Wait> Update2()
    {
        while (true)
        {
            SyncCurrentScreen();
            SyncFillMeter();
            yield return Wait.Frame;
            SyncBuildings();
            yield return Wait.Frame;
            SyncQuests();
            yield return Wait.Frame;
            SyncSettings();
            yield return Wait.Frame;
            SyncShop();
            yield return Wait.Frame;
            SyncAds();
            yield return Wait.Frame;
        }
    }
}
