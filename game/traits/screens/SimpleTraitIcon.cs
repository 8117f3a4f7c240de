using Engine;

namespace Vostle;

public sealed class SimpleTraitIcon : Component
{
    public Image icon;

    public void Init(TraitID trait_id) => icon.Sprite = TraitHelpers.GetIcon(trait_id);
}
