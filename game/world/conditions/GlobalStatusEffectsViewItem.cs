using Engine;

namespace Vostle;

public sealed class GlobalStatusEffectsViewItem : Component
{
    /// <summary>The running effect, or none for a condition.</summary>
    public IItemImpl? item_impl;

    public void Init(Sprite? sprite, IItemImpl? item_impl) => this.item_impl = item_impl;

    public void PrettyDestroy() => Destroy(Owner);
}
