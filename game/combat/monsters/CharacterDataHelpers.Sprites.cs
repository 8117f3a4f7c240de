/*
 * Finds character pictures in the atlas by lower-case enum names, falling back to plainer ones.
 */
using Engine;

namespace Vostle;

public static partial class CharacterDataHelpers
{
    /// <summary>The best picture there is for this fusion.</summary>
    public static Sprite? GetSprite(CharacterPersonality personality, int fusion_level)
    {
        string name = personality.ToString().ToLowerInvariant();
        // Walks down to the nearest picture: level 3 tries the suffixes _3, _2 and _1, then the
        // bare name, and at last the bat.
        for (int level = fusion_level; level >= 1; level--)
            if (AtlasProvider.Get("characters_atlas", $"{name}_{level}") is { } sprite) return sprite;
        return AtlasProvider.Get("characters_atlas", name) ?? AtlasProvider.Get("characters_atlas", "bat");
    }

    public static Sprite? GetCapsuleSprite(CharacterRarity rarity) =>
        AtlasProvider.Get("characters_atlas", rarity.ToString().ToLowerInvariant()) ?? AtlasProvider.Get("characters_atlas", "common");
}
