/*
 * Opens the portal's entry scene, passing the traveler on through its Init.
 */
namespace Vostle;

public partial class WorkArea
{
    public void GoToAetherEntryScene(FastTraveler fast_traveler) =>
        Go<AetherEntryScene>("aether_entry", screen => screen.Init(fast_traveler));
}
