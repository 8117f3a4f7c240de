using Engine;

namespace Vostle;

/// <summary>
/// What a building adds to the buildings screen. Its folder registers the template "buildings/altar" with one of these on its root;
/// it covers the whole screen and gets its services by declaring them, as a screen does.
/// </summary>
public abstract class BuildingPanel : Component
{
    /// <summary>This part of it moves onto the building's card, 112 x 186: the button that opens the panel, bars, signs.</summary>
    public SceneObject on_card;

    /// <summary>Called once, when the card shows its building.</summary>
    public abstract void Init(BuildingListItem list_item);

    public static string TemplateOf(BuildingID building_id) => "buildings/" + building_id.ToString().ToLowerInvariant();
}
