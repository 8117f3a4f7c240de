using Engine;

namespace Vostle;

/// <summary>A monster's picture, with its innate trait if wanted.</summary>
public sealed class CharacterPortrait : Component
{
    public Image image;
    public Image trait_icon;
    public Image trait_outline;

    public void Init(CharacterInstance character, bool show_trait) => Init(character.def_id, show_trait, character.fusion_level);

    public void Init(long def_id, bool show_trait, int fusion_level) => Init(CharacterDefStore.Get(def_id).personality, show_trait, fusion_level);

    public void Init(CharacterPersonality personality, bool show_trait, int fusion_level) { }

    public void SetTraitOutlineColor(Rgba color) { }
}
