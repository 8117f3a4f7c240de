using Engine;

namespace Vostle;

/// <summary>Asks whether the party shall climb to the next dimension.</summary>
public sealed class AscentConsentScene : Component
{
    public QVButton yes_button;
    public QVButton no_button;
    public WorkArea work_area;

    public void Init(WorkArea work_area) => this.work_area = work_area;
}
