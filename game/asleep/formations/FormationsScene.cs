/*
 * Shows the player's formations with three figures above them and lets two buttons change filter
 * and order. Init wires the buttons, fills the list and then listens to the profile for new finds.
 * Each press and each find leads to SyncItems, which rebuilds all rows from the profile; between
 * rebuilds the rows refresh themselves. The fields for labels, buttons and containers must be set
 * before Init, as the template does.
 */
using Engine;

namespace Vostle;

/// <summary>The formations that the player has found.</summary>
public sealed class FormationsScene : Component
{
    /// <summary>
    /// The sort button walks through these in turn; FormationSort.NONE isn't among them.
    /// </summary>
    private static readonly FormationSort[] sorts = [FormationSort.RECENT, FormationSort.NUMBER, FormationSort.MASTERY];
    private static readonly FormationFilter[] filters =
        [FormationFilter.NONE, FormationFilter.ACTIVE, FormationFilter.POSSIBLE, FormationFilter.INACTIVE, FormationFilter.MASTERED];

    private readonly VostleProfileModel profile = VostleUtil.GetProfile();
    private FormationSort current_sort = FormationSort.RECENT;
    private FormationFilter current_filter = FormationFilter.NONE;

    public Template formation_list_item_fab;
    public SceneObject instructions_go;
    public SceneObject heading_go;
    public Label empty_message;
    public Label found_value_text;
    public Label mastered_value_text;
    public Label active_value_text;
    public QVButton back_button;
    public QVButton filter_button;
    public QVButton sort_button;
    public SceneObject formation_list_container;

    private List<FormationInstance> Formations => profile.data.formations;

    /// <summary>
    /// Meant to run once, since it adds handlers to the buttons and to the profile.
    /// </summary>
    public void Init(Action on_back)
    {
        back_button.OnClick += on_back;
        filter_button.OnClick += () =>
        {
            current_filter = filters.After(current_filter);
            SyncItems();
        };
        sort_button.OnClick += () =>
        {
            current_sort = sorts.After(current_sort);
            SyncItems();
        };
        SyncItems();
        profile.on_add_formation_to_inventory += OnFind;
    }

    /// <summary>
    /// The profile can outlive the screen, and without this a new find would call SyncItems on
    /// destroyed objects.
    /// </summary>
    protected override void Destroyed() => profile.on_add_formation_to_inventory -= OnFind;

    private void OnFind(FormationInstance formation) => SyncItems();

    /// <summary>
    /// Counts the whole collection, whatever the filter. Found is set against all definitions, the
    /// other two against the number found.
    /// </summary>
    private void SyncHeading()
    {
        int found = Formations.Count;
        found_value_text.Text = Share(found, FormationDefStore.defs.Count);
        mastered_value_text.Text = Share(Formations.Count(static formation => formation.mastery_complete), found);
        active_value_text.Text = Share(Formations.Count(static formation => formation.IsActive()), found);
    }

    private static string Share(int count, int all) => $"{count}\n<size=8>/{all}</size>";

    private void SyncItems()
    {
        SyncHeading();
        sort_button.Owner.GetInAll<Label>()!.Text = current_sort.ToString();
        filter_button.Owner.GetInAll<Label>()!.Text = current_filter.ToString();
        // The heading and the instructions live in the same container as the rows and must
        // survive. The children are copied first, because destroying them changes the collection.
        foreach (var child in formation_list_container.Children.ToList())
            if (child != heading_go && child != instructions_go) Objects.DestroyNow(child);

        var shown = Formations.Filter(current_filter).Sort(current_sort);
        // Tells a player who has found nothing from one whose filter matches nothing.
        empty_message.Text = Texts.Get(Formations.Count == 0 ? "NO_FORMATIONS_FOUND" : "NO_FORMATIONS_FILTERED");
        // The frame around the message is switched, not just the label.
        empty_message.Owner.Parent!.Active = shown.Count == 0;
        foreach (var formation in shown) Templates.Make<FormationListItem>(formation_list_item_fab, formation_list_container).Init(formation);
    }
}
