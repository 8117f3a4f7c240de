/*
 * Paints a toy monkey with cymbals and a fez, the far cymbal before the body and the near one
 * last. The cymbals tilt by -12 and 12, which makes them mirror each other.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Monkey(Clay clay)
    {
        clay.Part(Fur, -.15).Tube((-4, 3, 1.4), (-11, 2.6, 1.4), (-15, 7, 1.3), (-13, 12, 1.2), (-10, 9.6, 1)); // curled tail
        clay.Part(Fur, -.3).Limb((3, 4, 2), (5, 1.8, 1.7)).Limb((5, 1.4, 1.4), (8, 1.3, 1.2)); // far leg
        clay.Part(Fur, -.25).Limb((3, 9, 1.7), (11, 10, 1.4));
        clay.Part(Gold, -.05).Oval(13, 11, 2.6, 5.2, -12).Tint(Gold, .4).Oval(13.4, 11.4, 1, 2.2, -12); // far cymbal
        clay.Part(Fur).Oval(0, 6.4, 5, 5).Tint(Skin).Oval(1.4, 5.8, 3, 3.4); // body
        clay.Part(Fur).Limb((-2.4, 3.6, 2.2), (-1.6, 1.8, 1.8)).Limb((-1.6, 1.4, 1.4), (2, 1.3, 1.2)); // near leg
        clay.Part(Fur).Oval(-6, 16, 3, 3.2).Tint(Skin).Oval(-6, 16, 1.6, 1.8).Part(Fur, -.1).Oval(9, 16, 2.4, 3).Tint(Skin).Oval(9, 16, 1.1, 1.7); // ears
        clay.Part(Fur, .1).Oval(1.4, 16, 7, 6.2); // head
        clay.Part(Skin, .2).Soft().Oval(.4, 17.4, 3, 2.8).Oval(4.8, 17.4, 2.8, 2.8).Oval(2.8, 13.2, 4.8, 3.2);
        // The seven rows run from y 19 to 13: three for the eyes on the upper skin ovals, a blank
        // one, then nose and mouth on the lower oval.
        clay.Grid(0, 19, "KK..KK/WK..WK/KK..KK/....../..DD../.D..D./.WWWW.");
        // The fez starts at y 21, below the head's top at 22.2, so it sits on the head without a
        // gap.
        clay.Part(Red).Polygon((-2.4, 21), (5, 21), (4.2, 26.4), (-1.6, 26.4)).Part(Gold).Soft().Tube((1.4, 26.6, .8), (-3, 26, .7), (-4, 22, .9)); // fez
        clay.Part(Fur, .1).Join(-4, 9, 2).Limb((-4, 9, 1.9), (-9, 8, 1.6));
        clay.Part(Gold, .1).Oval(-10, 9, 2.8, 5.4, 12).Tint(Gold, .4).Oval(-9.6, 10, 1.1, 2.4, 12); // near cymbal
    }
}
