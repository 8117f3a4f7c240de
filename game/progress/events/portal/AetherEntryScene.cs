using Engine;

namespace Vostle;

/// <summary>A look through the portal: who lives there, whom one can win, how far one has come, and what it costs to go.</summary>
public sealed class AetherEntryScene : Component, IFrame
{
    private const int gap = 2;

    private long shown_secs = -1;

    /// <summary>Everything on the page that needs an open portal.</summary>
    public SceneObject event_view;
    public Template monster_fab;
    public QVButton enter_button;
    public QVButton shop_button;
    public Label heading;
    public Label splash_heading;
    public Image splash_image;
    public Rectangle monster_list_container;
    public Label world_description;
    public Image boss_reward;
    public Label time_remaining_text;
    public Label enter_button_text;
    public Image enter_price_icon;
    public Label enter_price_text;
    public Sprite key_icon_spr;
    public Sprite gem_icon_spr;
    public ShopOverlayLauncher shop;
    public WorkArea work_area;
    public FastTraveler fast_traveler;
    public AetherEventHost event_host;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public void Init(FastTraveler fast_traveler)
    {
        this.fast_traveler = fast_traveler;
        if (event_host.GetCurrentScheduleEntry() is { } current && current.instance_id != Profile.data.last_engaged_event_instance_id) Engage();
        if (event_host.GetCurrentEvent() is { } running) Show(running);
        event_host.on_event_start += OnEventStart;
        event_host.on_event_end += OnEventEnd;
        heading.Text = $"AETHER PORTAL {Profile.data.furthest_aether_map_reached_idx}";
        Sync();
    }

    /// <summary>The first look through a new portal: everybody begins at its first map, with all keys.</summary>
    private void Engage()
    {
        Profile.data.furthest_aether_map_reached_idx = new(0, 0, WorldID.NONE);
        Profile.ReplenishAetherKeys();
        event_host.NoteEngagement();
    }

    private void Show(AetherEventDef running)
    {
        event_view.Active = true;
        float pitch = MathF.Floor((monster_list_container.Width + gap) / running.monsters.Count);
        for (int i = 0; i < running.monsters.Count; i++)
        {
            var portrait = Templates.Make<CharacterPortrait>(monster_fab, monster_list_container.Owner);
            portrait.Init(running.monsters[i], false, 0);
            var place = portrait.Get<Rectangle>()!;
            (place.X, place.Width) = (i * pitch, pitch - gap);
        }
        splash_heading.Text = WorldIDHelpers.GetLocalizedString(running.world_id);
        splash_image.Sprite = Sprites.Get("aether_splashes", running.world_id.ToString().ToLowerInvariant());
        world_description.Text = WorldIDHelpers.GetLocalizedDescription(running.world_id);
        boss_reward.Sprite = CharacterDataHelpers.GetSprite(running.boss_reward, 0);
    }

    protected override void Started()
    {
        enter_button.OnClick += () => fast_traveler.GoToAether(is_under_way =>
        {
            if (is_under_way) work_area.GoToPartyScene();
        });
        shop_button.OnClick += () => shop.Launch("aether", "");
    }

    protected override void Destroyed()
    {
        if (!event_host.Exists()) return;
        event_host.on_event_start -= OnEventStart;
        event_host.on_event_end -= OnEventEnd;
    }

    public void OnEventStart(AetherEventDef evt) { }

    public void OnEventEnd(AetherEventDef? evt)
    {
        // The player may just be leaving this page.
        if (!Get<FabScene>()!.is_transitioning) work_area.GoToPartyScene();
    }

    public void Frame(float dt)
    {
        if (fast_traveler != null) Sync();
    }

    private void Sync()
    {
        SyncEnterButton();
        SyncTimer();
    }

    public void SyncEnterButton()
    {
        var price = FastTraveler.GetAetherEntryPrice();
        if (price.keys < 1)
        {
            enter_price_icon.Sprite = gem_icon_spr;
            enter_price_text.SetNumber(price.gems);
        }
        else
        {
            enter_button_text.Text = "ENTER THE AETHER";
            enter_price_icon.Sprite = key_icon_spr;
            enter_price_text.Write($"{Profile.data.num_aether_keys}/{Profile.GetMaxAetherKeys()}");
        }
        enter_button.Interactable = fast_traveler.CanAffordAether();
    }

    public void SyncTimer()
    {
        long now = (long)QVTime.instance.NetworkNowSecs;
        if (now == shown_secs) return;
        shown_secs = now;
        time_remaining_text.Text = DescribeTimer(event_host);
    }

    /// <summary>Counts down to the next keys, and on the last day to the event's end.</summary>
    internal static string DescribeTimer(AetherEventHost host)
    {
        if (!host.IsOnline()) return "OFFLINE";
        if (host.GetCurrentEvent() == null) return "NO EVENT";
        var left = host.GetTimeUntilCurrentEventEnds();
        return left <= TimeSpan.FromDays(1)
            ? $"EVENT ENDS {TimespanHelpers.ToClock(left)}"
            : $"MORE KEYS {TimespanHelpers.ToClock(host.GetTimeUntilNextKeyReset())}";
    }
}
