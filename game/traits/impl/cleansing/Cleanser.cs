/*
 * Watches the owner's teammates in Step and, once one has an effect of the Trouble type, rolls to
 * free those that Choose returns. Subclasses supply the type, the chance and the cooldown.
 */
namespace Vostle;

/// <summary>Looks after its party. After every attempt, lucky or not, it rests.</summary>
public abstract class Cleanser : TraitImpl
{
    /// <summary>
    /// Starts below zero, so the first trouble is met without a wait.
    /// </summary>
    private float cooldown_remaining = -1;

    protected abstract StatusEffectType Trouble { get; }

    protected abstract float GetChance();

    protected abstract float GetCooldown();

    /// <summary>Those it helps at once.</summary>
    protected virtual List<WorldCharacter> Choose(List<WorldCharacter> troubled) => troubled;

    public override void Step(float dt)
    {
        if (cooldown_remaining > 0)
        {
            cooldown_remaining -= dt;
            // The step that uses up the cooldown ends here too, so the next attempt comes one step
            // later at the earliest.
            return;
        }
        if (Body is not { } owner || !IsAnyTroubled(owner.GetTeammates())) return;
        // Set only once someone is troubled, so an untroubled party uses up no attempt.
        cooldown_remaining = GetCooldown();
        if (!Roll(GetChance())) return;
        foreach (var patient in Choose([.. owner.GetTeammates().Where(IsTroubled)]))
        {
            // Afflictions are cured, and any other type is dispelled.
            if (Trouble == StatusEffectType.AFFLICTION) patient.TakeCure(owner, this);
            else patient.TakeDispell(owner, this);
        }
        NoteProc();
    }

    /// <summary>Asked in every frame.</summary>
    private bool IsAnyTroubled(IReadOnlyList<WorldCharacter> teammates)
    {
        // Goes by index, as foreach over the interface would allocate an enumerator in each frame.
        for (int i = 0; i < teammates.Count; i++)
            if (IsTroubled(teammates[i])) return true;
        return false;
    }

    private bool IsTroubled(WorldCharacter body)
    {
        foreach (var effect in body.GetStatusEffects())
            if (effect.GetEffectType() == Trouble) return true;
        return false;
    }
}
