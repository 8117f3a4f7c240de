/*
 * A component whose Init has an empty body, so calling it changes nothing.
 */
using Engine;

namespace Vostle;

public sealed class StarterSelectorScene : Component
{
    public void Init(WorkArea work_area, PlayScene play_scene) { }
}
