/*
 * Classes of monster kinds; CharacterDef passes its own to CharacterLoot.
 */
namespace Vostle;

public enum CharacterClass
{
    NONE    = -1,
    WARRIOR = 0,
    MAGE    = 1,
}
