using Engine;

namespace Vostle;

/// <summary>A trait of a monster, lit when it fires.</summary>
public sealed class TraitIcon : Component
{
    public Sprite empty_slot_spr;
    public Sprite unfillable_slot_spr;
    public Label? counter_label;

    public void Init(TraitInstance trait, CharacterInstance character) { }

    /// <summary>An empty slot.</summary>
    public void Init(bool is_unfillable, Rgba slot_color) { }

    public void SetCounter(int counter, bool force_view) { }

    public void AnimateProc() { }
}
