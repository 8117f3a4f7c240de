/*
 * Gives SuddenStrike its chance from PreemptiveStrikeHelper and changes nothing else.
 */
namespace Vostle;

public sealed class PreemptiveStrike : SuddenStrike
{
    protected override float GetChance() => GetHelper<PreemptiveStrikeHelper>().GetChance(instance);
}
