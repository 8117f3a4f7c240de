/*
 * Sorts effects into buffs, debuffs and afflictions, with NONE below them.
 */
namespace Vostle;

public enum StatusEffectType
{
    NONE       = -1,
    BUFF       = 0,
    DEBUFF     = 1,
    AFFLICTION = 2,
}
