/*
 * Fills the list of a building's levels with one row each, made from a template.
 */
using Engine;

namespace Vostle;

/// <summary>All levels of a building at once: reached, next and later ones.</summary>
public sealed class BuildingInfo : Component
{
    public QVButton cancel_info_button;
    public Label level_list_heading;
    public SceneObject level_list_container;
    public Template building_level_description_fab;

    /// <summary>
    /// Rows from an earlier call are removed first. Levels count from 1 but descriptions from 0; at
    /// level 2, rows 1 and 2 are reached and 3 is next.
    /// </summary>
    public void PopulateInfo(BuildingID building_id, int level)
    {
        EngineUtil.DestroyAllChildren(level_list_container);
        level_list_heading.Text = BuildingHelpers.GetLocalizedName(building_id);
        for (int a = 1; a <= BuildingInstance.max_level; a++)
            Templates.Make<BuildingLevelDescription>(building_level_description_fab, level_list_container)
                .Init(a, BuildingHelpers.GetLocalizedDescription(building_id, a - 1), is_reached: a <= level, is_next: a == level + 1);
    }
}
