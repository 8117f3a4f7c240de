using Engine;

namespace Vostle;

/// <summary>Gold, or how many monsters of which rarity and level.</summary>
public sealed class CharacterLevelPriceView : Component
{
    public SceneObject gold_req;
    public Label gold_text;
    public SceneObject consumption_req;
    public Image rarity_tab;
    public Label consumption_quantity_text;
    public Label consumption_level_text;
    public List<Sprite> rarity_tab_sprites;
}
