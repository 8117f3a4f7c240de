using Engine;

namespace Vostle;

/// <summary>The first blow against a new target may be its last.</summary>
public sealed class InstantKill
{
    private CharacterInstance? last_target;

    /// <summary>Whether the target has fallen. One that refuses the blow, because it only just appears, can't be felled either.</summary>
    public bool Try(WorldCharacter? owner, CharacterInstance target, WorldCharacter.TakeDamageResponse? response, float chance)
    {
        if (response == null || target == last_target) return false;
        last_target = target;
        if (EngineRandom.Value > chance || target.def.is_boss || owner == null) return false;
        if (owner.world.GetWorldCharacter(target.id) is not { has_died: false } victim || victim.allegiance == owner.allegiance) return false;
        victim.PrettyDie(owner);
        return true;
    }
}
