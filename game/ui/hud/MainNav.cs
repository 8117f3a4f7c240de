using Engine;

namespace Vostle;

/// <summary>The row of buttons that lead to the main screens. It looks after one thing a frame: locks, dots, the fill of the bag.</summary>
public sealed partial class MainNav : Component, ILate
{
    private const float width_of_buttons = 229, margin = 6;
    private const int gaps = 5;
    /// <summary>After everybody else.</summary>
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
        inventory_button.OnClick += GoUnlessHeld(() => work_area.GoToRegularInventoryScene(1));
        party_button.OnClick += GoUnlessHeld(() => work_area.GoToPartyScene(PartyID.NONE));
        shop_button.OnClick += () => shop_overlay_launcher.Launch("", "");
        settings_button.OnClick += GoUnlessHeld(work_area.GoToSettingsScene);
        quests_button.OnClick += GoUnlessHeld(work_area.GoToQuestsScene);
        buildings_button.OnClick += GoUnlessHeld(work_area.GoToBuildingsScene);
        if (ads_button.Exists()) ads_button.OnClick += GoUnlessHeld(work_area.GoToAdsScene);
        // The rounds take their time, but nobody may press a button before it is locked.
        SyncBuildings();
        SyncQuests();
        SyncShop();
        SyncAds();
        Run(Update2());
        EngineUtil.GetKeyEvents()!.AddListener(Key.Escape, GoBack, back_priority);
    }

    private Action GoUnlessHeld(Action go) => () =>
    {
        if (work_area.Get<FabSceneManager>()!.current_scene.OrNone()?.Get<OfflineProgressDialog>()?.RemindsOfOffer() != true) go();
    };

    protected override void Destroyed() => EngineUtil.GetKeyEvents()?.RemoveListener(Key.Escape, GoBack, back_priority);

    /// <summary>From a screen without a way back of its own, the back key leads to the party.</summary>
    private bool GoBack()
    {
        var keys = EngineUtil.GetKeyEvents()!;
        if (keys.was_back_taken) return true;
        // Under a card that waits for an answer nobody wants to leave the game.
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
