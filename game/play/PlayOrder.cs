namespace Vostle;

/// <summary>In which order the hosts of the play scene wake and run each frame; those of one row go by their names.</summary>
public enum PlayOrder
{
    SHOP,
    SCENE,
    WORLD,
    BUILDINGS,
    EVENTS,
    TUTORIALS,
    OFFERS,
    INTERFACE,
    OUTSIDE,
    TIME_AWAY,
}
