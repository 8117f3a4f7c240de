using Engine;

namespace Vostle;

/// <summary>Asks for a place in a party.</summary>
public sealed class PartySlotSelector : Component
{
    public void Init(WorkArea work_area, Action<PartyID, int> on_choose, Action on_back) { }
}
