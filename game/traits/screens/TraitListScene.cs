using Engine;

namespace Vostle;

/// <summary>Lets the player choose one of a monster's traits.</summary>
public sealed class TraitListScene : Component
{
    public void Init(List<TraitInstance> traits, CharacterInstance character, WorkArea work_area, Action<TraitInstance> on_choose, Action on_back, int price) { }
}
