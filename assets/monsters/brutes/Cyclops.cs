/*
 * Models a one-eyed giant holding a boulder aloft. The far arm, boulder and far hand come first,
 * in that order, so that the hand grips the rock from the front. Legs, torso and clothing follow,
 * then the head, and the near arm with its armour is last. Small Grid details come after the shape
 * they decorate, which would otherwise cover them.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Cyclops(Clay clay)
    {
        clay.Part(Tan, -.35).Join(13, 33, 6).Limb((14, 32, 6), (24, 23, 5)); // far arm
        clay.Part(Slate).Polygon((18, 26), (16, 33), (21, 40), (29, 41), (35, 36), (36, 29), (32, 24), (24, 23)) // boulder
            .Tint(Slate, -.5).Polygon((25, 23), (32, 24), (36, 29), (28, 31));
        clay.Grid(22, 38, """
            0....
            .00..
            ...0.
            ...00
            ....0
            """, Slate); // cracks
        // The hand reaches up to y 25.6 and the boulder down to 23; this overlap is what shows the
        // grip.
        clay.Part(Tan, -.2).Oval(24, 21, 5.4, 4.6); // far hand
        clay.Part(Tan, -.4).Limb((8, 14, 6.5), (10, 5, 5)).Limb((11, 3, 3), (16, 2.5, 2.5)); // far leg
        clay.Part(Tan).Limb((-8, 14, 7), (-9, 5, 5.5)).Limb((-9, 3, 3), (-2, 2.6, 2.6)); // near leg
        clay.Grid(-5, 3, "W..W..W"); // toes
        clay.Grid(13, 3, "W..W"); // toes
        clay.Part(Tan).Blob((-18, 34), (-9, 41), (9, 41), (17, 34), (16, 20), (9, 11), (-8, 11), (-17, 20)).Tint(Skin, -.05).Oval(4, 21, 10, 7); // torso and belly
        clay.Grid(-4, 33, """
            11........11
            ..11....11..
            ....1111....
            ......1......
            ......1......
            """, Tan); // chest
        clay.Grid(5, 22, "1./11", Tan); // navel
        clay.Grid(-1, 37, "1.1.1/.1.1.", Tan); // hair on the chest
        // The lower outline jumps between y 9 and y 4 or 5, which makes the hem ragged. Belt and
        // skull then go over the waistline.
        clay.Part(Red).Blob((-15, 16), (0, 14), (15, 16), (14, 8), (9, 7), (5, 9), (1, 4), (-3, 9), (-7, 5), (-10, 9), (-15, 8)); // trousers
        clay.Part(Leather).Soft().Limb((-15, 16, 1.7), (15, 16, 1.7)); // belt
        clay.Part(Bone).Oval(0, 15.5, 3.4, 3.2); // skull on the belt
        clay.Grid(-2, 17, """
            KK.KK
            .....
            .K.K.
            """); // its face
        clay.Part(Tan, .1).Oval(5, 46, 11.5, 11); // head
        clay.Part(Tan).Oval(-6, 45, 2.8, 3.6); // ear
        clay.Part(Gold, .2).Soft().Oval(-7, 41.5, 1.3, 1.6); // earring
        clay.Part(Bone).Tube((7, 55, 3), (8, 60, 2), (12, 64, .6)); // horn
        clay.Part(White, .3).Oval(8.5, 48.5, 5.6, 5).Tint(Fire).Oval(10, 48, 3.4, 3.4); // eye
        clay.Grid(9, 50, "KK./KKW/KK./KK."); // pupil
        // The oval spans y 45.4 to 54.6, but the clip keeps only the part above 50.5. It has to
        // follow the eye, whose top at 53.5 it covers, so that the eye looks half closed.
        clay.Part(Tan, -.05).Clip(bottom: 50.5).Oval(8.5, 50, 7, 4.6); // lid
        clay.Grid(3, 41, """
            00000000000
            0WKKWKKWKK0
            0KKKKKKKKK0
            .0WKKWKKW0.
            ..0000000..
            """, Tan); // mouth
        // A radius of 7.4 to 5.8, against 6 to 5 for the far arm, makes this arm look closer. The
        // shoulder plate and bracer come after it, or the arm would hide them.
        clay.Part(Tan, .05).Join(-13, 35, 8.5).Limb((-16, 34, 7.4), (-24, 23, 5.8)).Oval(-24, 17.5, 6.4, 6); // near arm
        clay.Part(Iron).Blob((-25, 37), (-22, 43), (-14, 44), (-8, 39), (-12, 34), (-20, 33)); // shoulder plate
        clay.Part(Bone).Soft().Polygon((-23, 40), (-27, 47), (-19, 43)); // spike
        clay.Part(Bone).Soft().Polygon((-17, 43), (-18, 50), (-12, 43)); // spike
        clay.Part(Leather).Limb((-29, 23, 2.2), (-18, 21, 2.2)); // bracer
        // Eleven columns from x -28 put the studs at x -27, -23 and -19, within the bracer's -29
        // to -18.
        clay.Grid(-28, 24, ".5...5...5.", Steel); // studs
        clay.Grid(-26, 15, "0..0..0/0..0..0", Tan); // fingers
    }
}
