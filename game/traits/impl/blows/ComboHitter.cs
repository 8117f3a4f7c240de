/*
 * Gives ExtraStrike its chance from ComboHitterHelper and changes nothing else.
 */
namespace Vostle;

/// <summary>Sometimes strikes twice.</summary>
public sealed class ComboHitter : ExtraStrike
{
    protected override float GetChance() => GetHelper<ComboHitterHelper>().GetChance(instance);
}
