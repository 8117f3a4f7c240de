namespace Vostle;

/// <summary>Calls the enemies names.</summary>
public sealed class Taunt : Bait
{
    protected override float GetChance() => GetHelper<TauntHelper>().GetChance(instance);
}
