/*
 * On start makes one card per entry of kinds under options_container, in that order, and passes
 * each the work_area and play_scene that the scene holds at that moment.
 */
using Engine;

namespace Vostle;

/// <summary>Three monsters, of which a new player takes one.</summary>
public sealed class StarterSelectorScene : Component
{
    private static readonly CharacterPersonality[] kinds = [CharacterPersonality.PIRANHA, CharacterPersonality.DOG, CharacterPersonality.SCARLET_VIPER];

    public Template option_fab;
    public SceneObject options_container;
    public WorkArea work_area;
    public PlayScene play_scene;

    protected override void Started()
    {
        foreach (var kind in kinds) Templates.Make<StarterSelectorOption>(option_fab, options_container).Init(kind, work_area, play_scene);
    }
}
