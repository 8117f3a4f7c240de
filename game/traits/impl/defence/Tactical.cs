namespace Vostle;

/// <summary>Its whole party avoids more hits.</summary>
public sealed class Tactical : TraitImpl
{
    public override float GetAvoidChance(CharacterInstance interrogator) => GetHelper<TacticalHelper>().GetAvoidChanceMultiplier(instance);
}
