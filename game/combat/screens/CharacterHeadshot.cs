using Engine;

namespace Vostle;

/// <summary>A monster with its traits, party and life.</summary>
public sealed class CharacterHeadshot : Component
{
    public void Sync(CharacterInstance character, Rgba? trait_slot_color_override = null, Rgba? core_trait_slot_color_override = null) { }

    public void DisablePartyIcon() { }
}
