/*
 * Passes chosen monsters to the alchemist's panel, if there is one.
 */
namespace Vostle;

public partial class BuildingsScene
{
    public void OpenRarifier(List<CharacterInstance> inputs) => GetPanel<AlchemistView>()?.OpenRarifier(inputs);
}
