using Engine;

namespace Vostle;

/// <summary>Frees teammates of what afflicts them, one at a time.</summary>
public sealed class Cure : TraitImpl
{
    private float cooldown_remaining = -1;

    public override void Step(float dt)
    {
        if (cooldown_remaining > 0)
        {
            cooldown_remaining -= dt;
            return;
        }
        if (Body is not { } owner || ChooseAfflicted(owner.GetTeammates()) is not { } patient) return;
        var helper = GetHelper<CureHelper>();
        if (Roll(helper.GetChance(instance)))
        {
            patient.TakeCure(owner, this);
            NoteProc();
        }
        cooldown_remaining = helper.GetCooldown(instance);
    }

    private static WorldCharacter? ChooseAfflicted(IReadOnlyList<WorldCharacter> teammates)
    {
        int count = 0;
        for (int i = 0; i < teammates.Count; i++)
            if (IsAfflicted(teammates[i])) count++;
        if (count == 0) return null;
        int chosen = Util.random.Next(count);
        for (int i = 0; ; i++)
            if (IsAfflicted(teammates[i]) && chosen-- == 0) return teammates[i];
    }

    private static bool IsAfflicted(WorldCharacter body)
    {
        foreach (var effect in body.GetStatusEffects())
            if (effect.GetEffectType() == StatusEffectType.AFFLICTION) return true;
        return false;
    }
}
