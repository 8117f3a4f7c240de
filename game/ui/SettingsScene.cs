/*
 * Keeps the WorkArea that Init is given, nothing more.
 */
using Engine;

namespace Vostle;

public sealed class SettingsScene : Component
{
    public WorkArea work_area;

    public void Init(WorkArea work_area) => this.work_area = work_area;
}
