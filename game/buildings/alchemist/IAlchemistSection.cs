/*
 * Tells callers whether one of the alchemist's sections is open to the player.
 */
namespace Vostle;

public interface IAlchemistSection
{
    bool IsUnlocked();
}
