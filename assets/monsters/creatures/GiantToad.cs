/*
 * Draws a large toad with a smaller one riding on its back. The rider and the far foot come first
 * so that the big body overlaps them; throat, eyes, horns and near legs then go on top.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void GiantToad(Clay clay)
    {
        clay.Part(Green, -.1).Blob((-12, 23), (-12, 28), (-7, 31.4), (-2, 29.6), (0, 25), (-4, 22)); // second toad on its back
        clay.Part(Green).Oval(-7, 31, 1.8, 1.8).Part(Green).Oval(-2.6, 30.4, 1.7, 1.7).Grid(-7, 32, "YK/YK").Grid(-2, 31, "YK/YK").Grid(-7, 27, "0....0/.0000.", Green);
        clay.Part(Red, -.4).Oval(9, 3, 5, 3); // far foot
        clay.Part(Red).Blob((-18, 4), (-18, 14), (-10, 24), (3, 26), (14, 23), (18, 16), (17, 7), (9, 2), (-10, .6)); // body
        clay.Part(Orange, .1).Soft().Blob((1, 12), (6, 15), (16, 15), (21, 10), (20, 3), (12, .4), (3, 2)); // blown throat
        clay.Tint(Gold, .15).Oval(13, 8, 4, 3.4);
        clay.Part(Red).Oval(4, 26, 4, 3.6).Part(Red).Oval(13, 25, 3.6, 3.4); // eyelids
        // Each pattern is five cells wide and starts two left of its eyelid's centre: 2 for the
        // lid at 4, 11 for the lid at 13.
        clay.Grid(2, 28, ".YYY./YYYYY/KKKKK/.YYY.").Grid(11, 27, ".YYY./YYYYY/KKKKK/.YYY.");
        clay.Part(Black).Tube((3, 29, 1.3), (1, 32, 1.1), (3, 35, .5)).Part(Black).Tube((13, 28, 1.2), (15, 31, 1), (14, 34, .5)); // tiny horns
        clay.Grid(2, 18, "0................0/.0000000000000000.", Red).Grid(17, 21, "0", Red);
        clay.Part(Red).Join(-10, 10, 7).Oval(-11, 7, 8, 7).Part(Red).Limb((-14, 1.8, 2), (-4, 1.6, 1.8)); // haunch
        clay.Part(Red, .1).Join(1, 10, 4).Limb((2, 9, 3.2), (4, 2.4, 2.2)).Limb((3, 1.7, 1.7), (9, 1.5, 1.4));
        // Must follow the haunch, because the wart at (-11, 6) lies on it.
        clay.Patch(Crimson, .2).Oval(-8, 18, 2, 1.6).Oval(-14, 12, 1.6, 1.6).Oval(-2, 20, 1.5, 1.3).Oval(-11, 6, 1.6, 1.4); // warts
    }
}
