/*
 * Names the element a hit carries; NONE sits at -1, so the real elements count from 0.
 */
namespace Vostle;

public enum DamageElement
{
    NONE   = -1,
    FIRE   = 0,
    POISON = 1,
    BLEED  = 2,
}
