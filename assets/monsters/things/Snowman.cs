/*
 * Builds a snowman from overlapping balls, beginning with the far arm and ending with the near
 * one, so that the body comes between them.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Snowman(Clay clay)
    {
        clay.Part(Wood).Limb((6, 13, .9), (15, 15, .8)).Limb((13, 14.5, .6), (15, 18, .5)); // far arm
        clay.Part(Snow).Oval(0, 6.2, 9.5, 7.2); // lowest ball
        clay.Part(Snow).Oval(0, 14.8, 7.2, 5.6); // middle ball
        clay.Grid(1, 13, "KK/KK/../../KK/KK"); // buttons
        clay.Part(Snow, .15).Oval(1, 24, 7, 6.4); // head
        // Covers y = 15.8 to 19.2 and so hides the seam where the head, from 17.6, meets the
        // middle ball.
        clay.Part(Red).Soft().Limb((-4.5, 17.5, 1.7), (6.5, 17.5, 1.7)); // scarf
        clay.Part(Red).Limb((-4, 17, 1.7), (-6, 10, 1.8)); // end of the scarf
        clay.Grid(-1, 28, "KK...KK/KK...KK"); // eyes
        clay.Grid(-1, 21, """
            K.....
            .K...K
            ..KKK.
            """); // smile
        clay.Part(Orange).Tube((3.5, 23.6, 1.6), (8, 23.4, 1.1), (13.5, 23, .5)); // carrot
        // The clip cuts the red oval off at y = 33, which gives the band a straight upper edge;
        // the brim then covers its lower part up to 31.
        clay.Part(Black, .1).Polygon((-4, 30), (6, 30), (6, 38), (-4, 38)).Tint(Red).Clip(bottom: 29, top: 33).Oval(1, 31.5, 8, 2.5); // hat
        clay.Part(Black, .1).Limb((-6, 30, 1), (8, 30, 1)); // brim
        clay.Part(Wood).Limb((-6, 14, .9), (-14, 11, .8)).Limb((-12, 11.5, .6), (-14, 15, .5)); // near arm
    }
}
