/*
 * Models a rat facing right, working from the tail and far legs to the haunch in front. The far
 * ear goes down before the head and the near ear after it, so the head sits between them. Face and
 * paws follow once the shapes beneath them are in place.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Rat(Clay clay)
    {
        clay.Part(Pink).Tube((-9, 4, 1.8), (-16, 2.4, 1.6), (-20, 6, 1.3), (-18, 11, 1.1), (-22, 15, .7)); // tail
        clay.Part(Gray, -.4).Limb((-3, 3, 2), (-2, 1.2, 1.2)).Limb((7, 3, 1.5), (8, 1.2, 1.2)); // far legs
        clay.Part(Gray).Blob((-12, 3), (-12, 11), (-5, 15.5), (3, 13), (7, 7), (4, 1), (-7, 1)); // body
        clay.Grid(-10, 17, "..3..3./.3.3.3.3", Gray); // tufts of fur
        clay.Part(Gray, -.2).Oval(11, 17, 3.6, 4).Tint(Pink, -.2).Oval(11, 17, 2, 2.4); // far ear
        clay.Part(Gray, .05).Join(2, 8, 4).Blob((1, 8), (2, 13), (7, 16), (12, 14), (17, 10), (20, 8), (19, 5.4), (13, 4), (6, 3.6)); // head
        // Tint starts no part of its own, so this pale underside belongs to the head just made and
        // has to stay directly after it.
        clay.Tint(White, -.05).Blob((9, 6), (14, 7), (20, 7), (19, 4), (12, 3));
        clay.Part(Gray).Oval(3, 17, 4.8, 5).Tint(Pink).Oval(3.4, 16.8, 3, 3.4); // near ear
        clay.Part(Pink).Soft().Oval(20, 8.4, 1.8, 1.7); // nose
        clay.Grid(9, 13, "KKK/KWK/KKK").Grid(14, 6, "KKKK/.WW./.WW.");
        clay.Grid(13, 9, "1..1", Gray); // whiskers begin
        clay.Part(Pink).Limb((-6, 1.2, 1.2), (-2, 1.2, 1.2)).Limb((5, 1.2, 1.1), (9, 1.2, 1.1)); // paws
        clay.Part(Gray, .1).Join(-6, 6, 9).Oval(-6, 5.4, 4.6, 4.4); // haunch
    }
}
