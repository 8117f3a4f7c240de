namespace Vostle;

/// <summary>Always picks the enemy at the very back.</summary>
public sealed class Backstab : PreferTarget
{
    public Backstab() => preferred_idx = 4;

    public override float GetChance() => 1;
}
