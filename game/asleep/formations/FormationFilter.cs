/*
 * Conditions for FormationLists.Filter; combined flags must hold together, and NONE demands
 * nothing.
 */
namespace Vostle;

[Flags]
public enum FormationFilter
{
    NONE     = 0,
    ACTIVE   = 1,
    INACTIVE = 2,
    MASTERED = 4,
    POSSIBLE = 8,
}
