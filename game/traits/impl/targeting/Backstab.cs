/*
 * Specialises PreferTarget with a chance of 0, whatever the instance.
 */
namespace Vostle;

public sealed class Backstab : PreferTarget
{
    public override float GetChance() => 0;
}
