using Engine;

namespace Vostle;

/// <summary>A monster's picture, on request with its innate trait.</summary>
public sealed class CharacterPortrait : Component
{
    public Image image;
    public Image? trait_icon;
    /// <summary>The frame of the innate trait. There is none in pictures that never show the trait.</summary>
    public Image? trait_outline;
    /// <summary>Shows how rare the monster is.</summary>
    public Image? rarity_edge;
    /// <summary>The side of the picture on which the tip with the monster's name appears.</summary>
    public VerticalAlignment name_side = VerticalAlignment.TOP;

    public void Init(CharacterInstance character, bool show_trait) => Init(character.def_id, show_trait, character.fusion_level);

    public void Init(long def_id, bool show_trait, int fusion_level) => Init(CharacterDefStore.Get(def_id).personality, show_trait, fusion_level);

    public void Init(CharacterPersonality personality, bool show_trait, int fusion_level)
    {
        image.Sprite = CharacterDataHelpers.GetSprite(personality, fusion_level);
        image.SetNativeSize();
        if (rarity_edge != null) rarity_edge.Color = Tone.Of(CharacterDefStore.Get(personality).rarity);

        var ability = show_trait ? CharacterDefStore.Get(personality).ability : TraitID.NONE;
        if (trait_outline?.Owner is { } outline) outline.Active = ability != TraitID.NONE;
        if (ability != TraitID.NONE && trait_icon != null) trait_icon.Sprite = TraitHelpers.GetIcon(ability);
        Name(personality);
        Get<TappedTip>()?.Init(CharacterDataHelpers.Explain(personality));
    }

    /// <summary>Sets the tip for a resting mouse: the monster's name, and what else there is to say.</summary>
    public void Name(CharacterPersonality personality, string more = "") =>
        Get<MouseTip>()?.Init(CharacterDataHelpers.GetLocalizedString(personality) + more, HorizontalAlignment.MIDDLE, name_side, default);

    public void SetTraitOutlineColor(Rgba color)
    {
        if (trait_outline != null) trait_outline.Color = color;
    }
}
