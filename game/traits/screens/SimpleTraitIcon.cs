using Engine;

namespace Vostle;

/// <summary>A trait's picture alone, without a monster's counter.</summary>
public sealed class SimpleTraitIcon : Component
{
    public Image icon;

    public void Init(TraitID trait_id) => icon.Sprite = TraitHelpers.GetIcon(trait_id);
}
