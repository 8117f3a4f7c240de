namespace Vostle;

public abstract class StreakHelper : TraitInstanceHelper
{
    /// <summary>Seconds without a kill that end the streak.</summary>
    public abstract float GetDuration(TraitInstance instance);

    /// <summary>The most that a streak adds to damage. <see cref="TraitInstanceHelper.GetDamageMultiplier"/> is what each kill adds.</summary>
    public abstract float GetDamageMultiCap(TraitInstance instance);
}
