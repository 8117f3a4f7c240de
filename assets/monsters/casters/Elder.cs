/*
 * Shapes an old sage on a floating rock from single parts, without clay.Person. Rock and grass
 * come first, then the staff, far arm, body and head, and the near sleeve and hand last. The build
 * uses heights from -3 to 36 and ends with Hover(6).
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Elder(Clay clay)
    {
        clay.Part(Slate).Polygon((-13, 7), (13, 7), (9, 1), (2, -3), (-5, -1), (-11, 3)); // floating rock
        clay.Part(Green, .1).Soft().Blob((-14, 6), (-10, 9), (0, 9.5), (10, 9), (14, 6), (4, 5), (-4, 6));
        clay.Part(Wood).Tube((14, 9, 1.2), (15, 18, 1.4), (14, 26, 1.2), (17, 32, 1.4), (13, 36, 1.3), (11, 32, .9)); // root staff
        clay.Part(Lime).Soft().Oval(19, 30, 2.2, 1.4, 30).Oval(11.6, 25, 1.8, 1.2, -20);
        clay.Part(Orange, -.2).Limb((3, 16, 2.6), (13, 15, 2.1)); // far sleeve
        // This hand links the sleeve's end at (13, 15) to the staff, which passes x = 15 at y =
        // 18.
        clay.Part(Skin).Oval(14.4, 15.4, 2.1, 2);
        // The hem lies at y 8 to 9, below the grass's peak of 9.5, so no gap opens between body
        // and rock.
        clay.Part(Orange).Blob((-10, 9), (-9, 16), (-4, 20), (5, 19), (9, 14), (11, 8.5), (0, 8)); // bent body
        clay.Tint(Gold).Limb((-11, 9.4, 1.1), (11, 9.4, 1.1));
        clay.Part(Skin, -.05).Soft().Oval(-5, 22, 2, 2.8); // ear
        clay.Part(Skin, .26).Oval(3, 24, 7.6, 7); // bald head
        clay.Grid(0, 24, "KK...KK/KK...KK").Grid(2, 29, "1111/..../1111", Skin);
        clay.Part(White, .1).Soft().Blob((-3, 20), (3, 21), (9, 20), (9, 13), (5, 5), (2, 4), (-1, 12)); // beard
        clay.Part(Skin, .2).Soft().Oval(4, 21.6, 1.8, 1.6); // nose
        // Each brow first runs outwards near y = 26 and then drops beside the face, this one to y
        // = 12 and the other to y = 13.
        clay.Part(White, .25).Soft().Tube((1, 26, 1.3), (-4, 25.6, 1.4), (-6.4, 19, 1.3), (-5, 12, .6)); // eyebrows down to the chest
        clay.Part(White, .25).Soft().Tube((6, 26, 1.3), (10.4, 25.6, 1.3), (12, 19, 1.2), (11, 13, .6));
        clay.Part(Orange, .1).Join(-6, 15, 3).Limb((-6, 15, 2.8), (-3, 10, 2.3)); // near sleeve
        clay.Part(Skin, .1).Oval(-1, 10, 2.1, 2);
        clay.Hover(6);
    }
}
