using Engine;

namespace Vostle;

/// <summary>The home base: a card for each building, side by side, and what the buildings add to it themselves.</summary>
public sealed partial class BuildingsScene : Component
{
    private static readonly BuildingID[] building_ids =
        [BuildingID.MERCHANT, BuildingID.BARRACKS, BuildingID.APOTHECARY, BuildingID.ALTAR, BuildingID.ALCHEMIST, BuildingID.SECRET_LAB];

    public Template building_list_item_fab;
    public ScrollArrow scroll_arrow;
    /// <summary>These two scroll the list by one card.</summary>
    public QVButton back_button;
    public QVButton next_button;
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
    }

    private void AddPanel(BuildingListItem item)
    {
        string template = BuildingPanel.TemplateOf(item.GetBuildingID());
        if (!Templates.Has(template)) return;
        var panel = Templates.Make<BuildingPanel>(Templates.Get(template), Owner);
        panel.on_card.SetParent(item.words.Owner);
        panel.Init(item);
    }

    /// <summary>A building's panel, or none while its folder has none.</summary>
    private T? GetPanel<T>() where T : BuildingPanel => Owner.GetInAll<T>();
}
