using Engine;

namespace Vostle;

/// <summary>The parameters of a list of items. It needs none.</summary>
public sealed record ItemListParams;

/// <summary>The items in the bag as a row of buttons.</summary>
public sealed class ItemIconList : UIList<ItemInstance, ItemListParams>, IFrame
{
    protected override void InitItem(SceneObject item, ItemInstance subject)
    {
        var icon = item.Get<ItemIconlistItem>()!;
        icon.Init(subject);
        item.Get<QVButton>()!.OnClick += () =>
        {
            if (!icon.was_held) on_choose.Raise(subject);
        };
    }

    public void Frame(float dt)
    {
        if (can_choose == null) return;
        for (int i = 0; i < container.Children.Count; i++)
        {
            var child = container.Children[i];
            child.Get<QVButton>()!.Interactable = can_choose(child.Get<ItemIconlistItem>()!.GetItem());
        }
    }
}
