using Engine;

namespace Vostle;

/// <summary>All traits of a monster. It sorts the list that it is given.</summary>
public sealed class TraitIconList : Component
{
    public List<TraitIcon> icons = [];
    public Rectangle core_container;

    public void Init(List<TraitInstance> traits, CharacterInstance character, SceneObject super_parent) { }

    public void Init(List<TraitInstance> traits, CharacterInstance character, Rgba slot_color, Rgba core_slot_color) { }
}
