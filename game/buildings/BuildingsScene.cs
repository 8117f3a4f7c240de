using Engine;

namespace Vostle;

public sealed class BuildingsScene : Component
{
    public WorkArea work_area;

    public void Init() { }

    public void OpenAltar() { }

    public void OpenLab(CharacterInstance? slot_0, CharacterInstance? slot_1) { }

    public void OpenRarifier(List<CharacterInstance> inputs) { }
}
