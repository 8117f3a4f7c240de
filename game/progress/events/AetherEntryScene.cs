/*
 * Takes a FastTraveler in Init and does nothing with it.
 */
using Engine;

namespace Vostle;

public sealed class AetherEntryScene : Component
{
    public void Init(FastTraveler fast_traveler) { }
}
