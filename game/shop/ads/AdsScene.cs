/*
 * Holds a component whose Init does nothing.
 */
using Engine;

namespace Vostle;

public sealed class AdsScene : Component
{
    public void Init() { }
}
