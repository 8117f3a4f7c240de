/*
 * Sides in a fight; an unset field holds 0, which is not NONE.
 */
namespace Vostle;

public enum CharacterAllegiance
{
    NONE    = -1,
    PLAYER  = 1,
    MONSTER = 2,
}
