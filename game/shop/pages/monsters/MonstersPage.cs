/*
 * Lists the day's sets and single monsters and counts down to the next change. Started builds the
 * rows once and again whenever the catalog resets them, and Frame asks the catalog for the
 * remaining time on each frame. InitSetsAndSingles supplies the blocker that the rows hand to
 * their buttons.
 */
using Engine;

namespace Vostle;

/// <summary>The sets and single monsters that are on offer today.</summary>
public sealed class MonstersPage : Component, IFrame
{
    private Countdown countdown;

    public Template creature_set_list_item_fab;
    public Template creature_single_list_item_fab;
    public SceneObject creature_sets_container;
    public SceneObject creature_singles_container;
    public Label sets_and_singles_timer;
    public QVIAPCatalogHost catalog;
    public Blocker? blocker;

    /// <summary>
    /// Only keeps the blocker. InitViews passes it to the rows that it builds, and passes null if
    /// none was set by then.
    /// </summary>
    public void InitSetsAndSingles(Blocker blocker) => this.blocker = blocker;

    protected override void Started()
    {
        countdown = new(sets_and_singles_timer, ShopKit.DescribeReset);
        catalog.on_reset_sets_and_singles += InitViews;
        InitViews();
    }

    protected override void Destroyed()
    {
        // The catalog may be gone before the page, and then there is nothing to unsubscribe from.
        if (catalog.Exists()) catalog.on_reset_sets_and_singles -= InitViews;
    }

    public void InitViews()
    {
        // The old rows go at once, since a set's place decides how its button looks.
        EngineUtil.DestroyAllChildren(creature_sets_container, immediate: true);
        EngineUtil.DestroyAllChildren(creature_singles_container, immediate: true);
        foreach (var product in catalog.GetProductsByCategory(VostleProductCategory.creature_sets))
            Templates.Make<CharacterSetsListItem>(creature_set_list_item_fab, creature_sets_container).Init((CreatureSetProduct)product, blocker);
        foreach (var product in catalog.GetProductsByCategory(VostleProductCategory.creature_singles))
            Templates.Make<CharacterSingleListItem>(creature_single_list_item_fab, creature_singles_container).Init((CreatureSingleProduct)product, blocker);
    }

    public void Frame(float dt) => countdown.Show(catalog.GetTimeUntilSetsAndSinglesReset());
}
