using Engine;

namespace Vostle;

/// <summary>Moves the game to another device.</summary>
public sealed class PlatformTransferScene : Component
{
    public WorkArea work_area;

    public void Init(WorkArea work_area, PlatformTransferMode mode) => this.work_area = work_area;
}
