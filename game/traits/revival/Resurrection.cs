namespace Vostle;

/// <summary>Its first revival always works, later ones sometimes.</summary>
public sealed class Resurrection : Reviver
{
    protected override bool WillRevive() => num_procs == 0 || Roll(GetHelper<ResurrectionHelper>().GetChance(instance));
}

public sealed class ResurrectionHelper : ChanceHelper
{
    public override float GetChance(TraitInstance instance) => 0.3f;
}
