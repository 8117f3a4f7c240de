/*
 * Models a crouching ghoul on all fours with a coffin on its back. The coffin is made first, so
 * that body and strap lie over it. The far limbs come before the body and are darker by .4; the
 * near leg follows the body, and the near arm waits for the head, which it partly overlaps.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Never goes anywhere without his coffin.</summary>
    public static void CryptLurker(Clay clay)
    {
        clay.Part(Wood).Polygon((-15, 11), (-20, 27), (-16, 38), (-8, 39.4), (-1, 29), (-4, 12)); // coffin on the back
        // The lid's outline is inset from the coffin's, so a wooden border stays visible around
        // it.
        clay.Tint(Leather, -.1).Polygon((-13, 13), (-17.4, 27), (-14.4, 35.6), (-9, 36.6), (-3.6, 28), (-6, 14)).Tint(Wood, .15).Limb((-10, 13, .4), (-12, 36, .4));
        clay.Part(Gold, .1).Soft().Limb((-10, 20, 1), (-11.6, 32, 1)).Limb((-15, 28, 1), (-7, 29, 1)); // cross
        clay.Part(Rot, -.4).Limb((8, 14, 2.4), (15, 8, 2)).Limb((15, 8, 1.8), (14, 1.8, 1.6)).Limb((14, 1.4, 1.3), (18, 1.2, 1)); // far arm
        clay.Part(Rot, -.4).Limb((-4, 10, 2.8), (0, 6, 2)).Limb((0, 6, 1.8), (-2, 1.6, 1.4)).Limb((-2, 1.4, 1.2), (2, 1.2, 1)); // far leg
        clay.Part(Rot).Blob((-13, 11), (-9, 16.4), (2, 18), (9, 16), (9, 11), (2, 8), (-8, 7.4)); // body
        clay.Grid(-4, 14, "0..0..0/0..0..0/.0..0..", Rot);
        clay.Part(Leather).Soft().Tube((-13, 15, 1), (-5, 17, 1), (3, 12, 1), (4, 9, 1)); // strap
        // The leg is three strokes: hip to knee, knee to heel, and a foot pointing right. The knee
        // at (-6, 6) lies ahead of the hip at (-10, 11) and the heel at (-10, 1.8), which gives
        // the crouch.
        clay.Part(Rot).Join(-10, 11, 4).Limb((-10, 11, 3.6), (-6, 6, 2.5)).Limb((-6, 6, 2.2), (-10, 1.8, 1.7)).Limb((-10, 1.4, 1.4), (-5, 1.2, 1.1)); // near leg
        clay.Part(Rot, .15).Blob((5, 14), (4, 21), (8, 25), (16, 24.4), (19, 20), (18, 14), (14, 11), (8, 11)); // head
        clay.Part(Rot, -.05).Polygon((6, 20), (0, 24), (4, 17)); // ear
        clay.Grid(9, 21, "KKK/KYK/KKK").Grid(9, 15, "KKKKKKKKK/KW.W..W.K/.KKKKKKK.");
        clay.Part(Gold, .2).Oval(16, 19.6, 3.2, 3.2).Tint(White, .4).Oval(16.2, 19.8, 1.9, 1.9); // a lantern for an eye
        clay.Part(Rot, .1).Join(4, 13, 3).Limb((4, 13, 2.8), (7, 7, 2.2)).Limb((7, 7, 2), (5, 1.8, 1.8)).Limb((5, 1.4, 1.4), (9, 1.2, 1)); // near arm
        // Both sets of claws start at y 2, over the near feet that end at (9, 1.2) and (-5, 1.2).
        clay.Grid(8, 2, "W.W").Grid(-5, 2, "W.W");
    }
}
