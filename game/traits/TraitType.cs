/*
 * Separates LEARNABLE traits from CORE ones; LEARNABLE is the default value.
 */
namespace Vostle;

public enum TraitType
{
    LEARNABLE = 0,
    CORE      = 1,
}
