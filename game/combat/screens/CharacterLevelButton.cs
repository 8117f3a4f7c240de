using Engine;

namespace Vostle;

/// <summary>Raises a monster's level, for gold or other monsters.</summary>
public sealed class CharacterLevelButton : Component
{
    public CharacterLevelPriceView price_view;
    public AudioClip level_up_clip;
}
