namespace Vostle;

/// <summary>Sets a whole party on fire.</summary>
public sealed class Inferno : Arsonist;

public sealed class InfernoHelper : FireHelper
{
    public override float GetDamagePercent(TraitInstance instance) => 0.4f;
}
