/*
 * Picks the half that PlatformTransferScene sets up; NONE picks neither.
 */
namespace Vostle;

public enum PlatformTransferMode
{
    NONE = -1,
    IN   = 0,
    OUT  = 1,
}
