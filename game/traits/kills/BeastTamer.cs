/*
 * Lets a slain monster of the affected tribe join now and then, by setting self_drop_forced on its
 * body. The helper's chance is 0.01, or one in a hundred.
 */
namespace Vostle;

/// <summary>Sometimes a beast that it has beaten comes along.</summary>
public sealed class BeastTamer : TraitImpl
{
    public CharacterTribe affected_tribe = CharacterTribe.BEAST;

    public override void OnKill(CharacterInstance victim, WorldParty? party)
    {
        if (world.GetWorldCharacter(victim.id) is not { allegiance: CharacterAllegiance.MONSTER } body) return;
        // The roll comes last, so it is spent on victims that qualify.
        if (!victim.CanDropSelf() || victim.def.tribe != affected_tribe || !Roll(GetHelper<BeastTamerHelper>().GetChance(instance))) return;
        body.self_drop_forced = true;
        NoteProc();
    }
}

public sealed class BeastTamerHelper : ChanceHelper
{
    public override float GetChance(TraitInstance instance) => 0.01f;
}
