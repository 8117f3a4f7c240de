/*
 * Builds on PreferTarget and reports a constant chance of 0.
 */
namespace Vostle;

public sealed class EagleEye : PreferTarget
{
    public override float GetChance() => 0;
}
