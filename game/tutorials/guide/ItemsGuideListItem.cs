/*
 * Shows one item group as a row; the old icons are destroyed at once before new ones are placed,
 * so Init can fill the same row again.
 */
using Engine;

namespace Vostle;

/// <summary>All sizes of one kind of item.</summary>
public sealed class ItemsGuideListItem : Component
{
    public SceneObject icon_container;
    public Label title;
    public Label description;

    public void Init(ItemGroupData group)
    {
        EngineUtil.DestroyAllChildren(icon_container, immediate: true);
        foreach (var type in group.item_ids) Templates.Place(new Image { Sprite = ItemTypeHelpers.GetSprite(type) }.Free("icon"), icon_container);
        (title.Text, description.Text) = (group.name, group.description);
    }
}
