namespace Vostle;

/// <summary>Every kill makes it stronger, until it finds nobody to kill for a while.</summary>
public abstract class StreakTrait : TraitImpl
{
    private int streak;
    private double streak_ttl;

    private StreakHelper Helper => GetHelper<StreakHelper>();

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        SetCounter(0);
    }

    public override void OnKill(CharacterInstance victim, WorldParty? party)
    {
        streak_ttl = Helper.GetDuration(instance);
        streak++;
        NoteProc();
        // The icon doesn't count kills that add nothing.
        if (streak <= MathF.Ceiling(Helper.GetDamageMultiCap(instance) / Helper.GetDamageMultiplier(instance))) SetCounter(streak);
    }

    public override void Step(float dt)
    {
        if (streak_ttl > 0) streak_ttl -= dt;
        if (streak == 0 || streak_ttl > 0) return;
        streak = 0;
        SetCounter(0);
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character ? 1 + Math.Min(Helper.GetDamageMultiCap(instance), Helper.GetDamageMultiplier(instance) * streak) : 1;
}

public abstract class StreakHelper : TraitInstanceHelper
{
    /// <summary>Seconds without a kill that end the streak.</summary>
    public abstract float GetDuration(TraitInstance instance);

    /// <summary>The most that a streak adds to damage. <see cref="TraitInstanceHelper.GetDamageMultiplier"/> is what each kill adds.</summary>
    public abstract float GetDamageMultiCap(TraitInstance instance);
}
