/*
 * Shapes a hovering skull with scythe, hood and collar. The scythe goes on first and the hands
 * last, so that one hand closes over the shaft.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Morte(Clay clay)
    {
        clay.Part(Wood).Limb((12, 1, .8), (14, 29, .8)); // scythe
        clay.Part(Steel).Blob((14, 31), (8, 33), (0, 31), (-5, 26), (3, 28), (13, 28.6));
        clay.Part(Red, -.1).Blob((-4, 20), (-11, 18), (-14, 11), (-13, 4), (-8, 1), (-6, 8), (-1, 10)); // hood thrown back
        clay.Tint(Crimson).Oval(-8, 11, 2.6, 6);
        clay.Part(Bone, .1).Oval(1, 15, 7.6, 7.2).Limb((0, 8.6, 2.2), (6, 8.6, 2.1)); // skull
        clay.Grid(0, 17, """
            KKK..KKK
            KRK..KRK
            KKK..KKK
            ...KK...
            ........
            .K.K.K.K
            .K.K.K.K
            """);
        clay.Part(Red).Soft().Blob((-7, 8), (-2, 9.4), (5, 7.4), (8, 5), (3, 3), (-4, 3.4)); // collar
        Hand(12, 13);
        Hand(-8, 6);
        clay.Hover(4);

        // Captures clay from the enclosing method. The knuckles are five cells wide and start at x
        // - 2, which centres them on the hand.
        void Hand(double x, double y)
        {
            clay.Part(Bone, .1).Oval(x, y, 2.2, 2);
            clay.Grid(x - 2, y + 1, "0.0.0/0.0.0", Bone);
        }
    }
}
