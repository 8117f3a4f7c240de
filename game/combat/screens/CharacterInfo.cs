using Engine;

namespace Vostle;

/// <summary>Everything about one monster.</summary>
public sealed class CharacterInfo : Component
{
    public CharacterInstance character;

    public void Init(CharacterInstance character, VaultSystem vault, WorkArea work_area, World world, PartyID party_id, Action on_back) =>
        this.character = character;
}
