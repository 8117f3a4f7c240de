/*
 * Puts sprite 0 of a personality on the Image of its object and keeps the personality, which is
 * NONE until Init.
 */
using Engine;

namespace Vostle;

/// <summary>The bare picture of a kind.</summary>
public sealed class CharacterIcon : Component
{
    public CharacterPersonality personality = CharacterPersonality.NONE;

    public void Init(CharacterPersonality personality)
    {
        this.personality = personality;
        Get<Image>()!.Sprite = CharacterDataHelpers.GetSprite(personality, 0);
    }
}
