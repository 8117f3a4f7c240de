/*
 * Builds a pirate ship whose bow is a face. Masts come before the sails and the hull that cover
 * them, the face goes onto the hull, and the wave comes last to hide the keel.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void PirateShip(Clay clay)
    {
        clay.Part(Wood).Limb((22, 17, 1.4), (33, 24, .8)); // bowsprit
        clay.Part(Wood).Limb((-11, 16, 1.3), (-11, 50, 1)); // mast
        clay.Part(Wood).Limb((7, 16, 1.4), (7, 56, 1)); // mast
        // The middle points of both side edges lie farther right than the corners, so the sail
        // bellies out; the great sail does the same.
        clay.Part(Rot).Blob((-22, 45), (-3, 45), (0, 34), (-3, 25), (-21, 25), (-17, 35)); // small sail
        clay.Part(Rot).Blob((-5, 52), (17, 52), (22, 40), (17, 26), (-5, 26), (0, 39)); // great sail
        clay.Grid(6, 46, """
            ..55555..
            .5555555.
            .5KK5KK5.
            .5KK5KK5.
            .555K555.
            ..55555..
            ..5K5K5..
            """, Bone); // skull on it
        clay.Part(Black).Polygon((7, 61), (7, 55), (-3, 58)); // flag
        clay.Part(Black).Limb((-14, 50, .8), (-8, 50, .8)); // crow's nest
        clay.Part(Wood).Blob((-27, 24), (-26, 12), (-20, 3), (0, 1.5), (15, 3), (22, 11), (27, 20), (16, 17), (-5, 15), (-16, 17), (-17, 24)) // hull
            .Tint(Leather).Tube((-26, 13, .9), (0, 9, .9), (23, 14, .9)).Tube((-23, 7, .9), (0, 4.5, .9), (18, 7, .9));
        // Follows the hull's upper outline from the high left end along the deck, so a change to
        // one needs the same change to the other.
        clay.Part(Gold).Soft().Tube((-27, 24, 1.2), (-17, 23, 1.2), (-16, 17, 1.1), (-4, 15, 1.1), (16, 17, 1.1), (27, 20.5, 1.1)); // rails
        clay.Grid(-24, 20, "YY.YY/YY.YY"); // windows
        // Fifteen columns from x = -18 end before the eyes, which begin at 4.6.
        clay.Grid(-18, 12, "KKK...KKK...KKK/KKK...KKK...KKK"); // gun ports
        clay.Part(Gold, .3).Soft().Oval(8, 13, 3.4, 2.8).Part(Gold, .3).Soft().Oval(17.6, 13.4, 3, 2.6).Grid(8, 14, "KK.......KK/KK.......KK/KK.......KK"); // eyes ...
        // The inner ends are the lower ones, 14.8 and 15 against 17 and 17.4, which makes the look
        // angry.
        clay.Part(Wood, -.2).Soft().Limb((4, 17, 1.2), (11, 14.8, 1.1)).Limb((14.6, 15, 1.1), (21, 17.4, 1.2)); // ... under angry brows
        clay.Part(Black).Flat(-.4).Soft().Blob((1, 9), (11, 8), (22, 10), (19, 4.4), (10, 3), (3, 4)); // mouth
        clay.Grid(3, 9, "W..W..W..W..W..W./WW.WW.WW.WW.WW.W.").Grid(5, 5, "W..W..W..W..W");
        clay.Part(Aqua, .1).Tube((-30, 1, 2), (-20, 2.5, 2), (-10, 1, 2), (0, 2.5, 2), (10, 1, 2), (20, 2.5, 2), (28, 1, 2)); // wave
    }
}
