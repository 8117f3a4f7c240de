/*
 * Watches for teammates with one kind of status effect and tries to remove it. Step waits out the
 * rest, looks for trouble, then rolls; on success it treats one troubled teammate or all of them.
 * Subclasses choose the kind and the number.
 */
namespace Vostle;

/// <summary>Looks after its party. After every attempt, lucky or not, it rests.</summary>
public abstract class Cleanser(StatusEffectType trouble, bool helps_all) : TraitImpl
{
    /// <summary>
    /// Starts below 0, so the first attempt needn't wait.
    /// </summary>
    private float cooldown_remaining = -1;

    public override void Step(float dt)
    {
        if (cooldown_remaining > 0)
        {
            cooldown_remaining -= dt;
            return;
        }
        if (Body is not { } owner || !IsAnyTroubled(owner.GetTeammates())) return;
        // Set before the roll; otherwise a failed attempt would be repeated in the next frame.
        cooldown_remaining = GetHelper<CleanserHelper>().GetCooldown(instance);
        if (!Roll(GetHelper<CleanserHelper>().GetChance(instance))) return;
        // Copied to a list before the treatment changes the effects that IsTroubled looks at. It
        // isn't empty, since IsAnyTroubled has just found someone.
        List<WorldCharacter> patients = [.. owner.GetTeammates().Where(IsTroubled)];
        foreach (var patient in helps_all ? patients : [Util.Choose(patients)])
        {
            if (trouble == StatusEffectType.AFFLICTION) patient.TakeCure(owner, this);
            else patient.TakeDispell(owner, this);
        }
        NoteProc();
    }

    /// <summary>Asked in every frame.</summary>
    private bool IsAnyTroubled(IReadOnlyList<WorldCharacter> teammates)
    {
        // An index avoids the enumerator that foreach would allocate through the interface.
        for (int i = 0; i < teammates.Count; i++)
            if (IsTroubled(teammates[i])) return true;
        return false;
    }

    private bool IsTroubled(WorldCharacter body)
    {
        foreach (var effect in body.GetStatusEffects())
            if (effect.GetEffectType() == trouble) return true;
        return false;
    }
}

/// <summary>Tells how likely an attempt succeeds, and how many seconds it rests afterwards.</summary>
public abstract class CleanserHelper : TraitInstanceHelper
{
    public virtual float GetChance(TraitInstance instance) => 0.3f;

    public float GetCooldown(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["cooldown"] = GetCooldown(instance).ToString(),
    };
}
