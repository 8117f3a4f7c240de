using Engine;

namespace Vostle;

/// <summary>The home base: a card for each building, side by side, and what the buildings add to it themselves.</summary>
public sealed partial class BuildingsScene : Component, IFrame
{
    private static readonly BuildingID[] building_ids =
        [BuildingID.MERCHANT, BuildingID.BARRACKS, BuildingID.APOTHECARY, BuildingID.ALTAR, BuildingID.ALCHEMIST, BuildingID.SECRET_LAB];

    private const double place_is_known = 180;

    public WorkArea work_area;
    public BuildingHost building_host;
    public Template building_list_item_fab;
    public ScrollArrow scroll_arrow;
    /// <summary>They bring one more card into view.</summary>
    public QVButton back_button;
    public QVButton next_button;
    /// <summary>On those, when something is to be fetched on that side.</summary>
    public RedDotIndicator back_dot;
    public RedDotIndicator next_dot;
    public Rectangle container;
    public CardStops stops;
    public readonly List<BuildingListItem> items = [];

    protected override void Started()
    {
        scroll_arrow.Init(container);
        back_button.OnClick += () => stops.Go(-1);
        next_button.OnClick += () => stops.Go(1);
    }

    public void Init()
    {
        items.AddRange(building_ids.Select(_ => Templates.Make<BuildingListItem>(building_list_item_fab, container.Owner)));
        Ui.LayoutNow(container);
        for (int i = 0; i < building_ids.Length; i++)
        {
            items[i].Init(building_ids[i]);
            AddPanel(items[i]);
        }
        OpenWhereNeeded();
    }

    public void Frame(float dt)
    {
        int last_seen = items.FindLastIndex(static item => item.IsFullyVisible()), first_seen = items.FindIndex(static item => item.IsFullyVisible());
        if (first_seen < 0) return;
        bool is_before = IsReadyIn(0, first_seen), is_after = IsReadyIn(last_seen + 1, items.Count);
        back_dot.SetActive(is_before, is_before);
        next_dot.SetActive(is_after, is_after);
    }

    private bool IsReadyIn(int from, int to)
    {
        for (int i = from; i < to; i++)
            if (building_host.IsReady(items[i].GetBuildingID())) return true;
        return false;
    }

    protected override void Destroyed() => (building_host.last_card, building_host.left_at) = (stops.Card, Clock.RealNow);

    /// <summary>Where the player was last. Whoever wasn't there for some minutes is shown where there is something to do; fetching comes before building.</summary>
    private void OpenWhereNeeded()
    {
        stops.Open(building_host.last_card);
        // Nothing may have moved under a hand that comes back.
        if (Clock.RealNow - building_host.left_at < place_is_known) return;
        if (!Show(item => building_host.IsReady(item.GetBuildingID()))) Show(static item => item.level_button.Interactable);
    }

    /// <summary>False when there is no such card.</summary>
    private bool Show(Predicate<BuildingListItem> is_wanted)
    {
        int first = items.FindIndex(is_wanted);
        if (first >= 0 && !items.Exists(item => is_wanted(item) && item.IsFullyVisible())) stops.Open(first);
        return first >= 0;
    }

    private void AddPanel(BuildingListItem item)
    {
        string template = BuildingPanel.TemplateOf(item.GetBuildingID());
        if (!Templates.Has(template)) return;
        var panel = Templates.Make<BuildingPanel>(Templates.Get(template), Owner);
        panel.on_card.SetParent(item.words.Owner);
        panel.Init(item);
    }

    /// <summary>None while its folder has no panel.</summary>
    private T? GetPanel<T>() where T : BuildingPanel => Owner.GetInAll<T>();
}
