/*
 * Adds a ghost's shapes to the given Clay from far arm to near arm, with the face laid on a single
 * body tube.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Ghost(Clay clay)
    {
        clay.Part(Snow, -.2).Limb((8, 16, 2), (13, 19, 1.8)); // far arm
        // Radii fall from 9 at the head to .8 at the tail tip, so one tube gives both.
        clay.Part(Snow).Tube((0, 18, 9), (-1, 12, 8.5), (-5, 5, 5.5), (-12, 2.4, 2.6), (-17, 5, .8)) // body
            .Tint(Ice, -.1).Tube((-2, 3, 3.6), (-8, 1, 2.6), (-17, 4, 3));
        clay.Grid(0, 22, """
            KK...KK
            KKK.KKK
            KKK.KKK
            .K...K.
            .......
            ..KKK..
            ..KKK..
            ...K...
            """); // eyes and mouth
        clay.Patch(Pink).Oval(-.5, 17.5, 1.2, .8); // cheek
        clay.Part(Snow, .1).Join(-5, 15, 3).Limb((-5, 15, 2.3), (-10, 18, 1.9)); // near arm
        clay.Hover(4);
    }
}
