/*
 * Describes what the lab's sheet shows, as bits, so that OFFLINE can join another state: FUSING
 * with OFFLINE is 20.
 */
namespace Vostle;

[Flags]
public enum SecretLabViewState
{
    INFO       = 1,
    PREVIEWING = 2,
    FUSING     = 4,
    COMPLETE   = 8,
    OFFLINE    = 16,
    /// <summary>
    /// A bit of its own rather than 0, so it can be tested like the others.
    /// </summary>
    NONE       = 32,
}
