/*
 * Orders that FormationLists.Sort can make; NONE leaves the incoming order.
 */
namespace Vostle;

public enum FormationSort
{
    NONE    = -1,
    RECENT  = 0,
    NUMBER  = 1,
    MASTERY = 2,
}
