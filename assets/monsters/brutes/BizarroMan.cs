/*
 * Models a hulking man put together from mismatched halves: suit on the left, striped pyjamas on
 * the right, one huge arm and one thin one, and a face upside down. The torso is made whole in
 * black, then recoloured from x 2 onwards. The face relies on heights: mouth from y 58, nose below
 * it, eyes at 46, brows at 42, and hair where a beard would be.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void BizarroMan(Clay clay)
    {
        clay.Part(Pink, -.25).Limb((13, 34, 5), (20, 27, 4.4)).Limb((20, 27, 4.2), (17, 20, 4)); // thin far arm in pyjamas
        // These stripes are a Tint on the arm just made, so they must come before the hand starts
        // a new part.
        clay.Tint(White).Limb((17, 34, 1), (12, 29, 1)).Limb((23, 29, 1), (17, 25, 1)).Limb((21, 22, 1), (14, 22, 1));
        clay.Part(Aqua, -.1).Oval(17, 16, 4.2, 4);
        clay.Part(Pink, -.3).Limb((7, 14, 6), (8, 5, 5)); // far leg
        clay.Tint(White).Limb((2, 12, 1), (14, 12, 1)).Limb((2, 8, 1), (14, 8, 1));
        clay.Part(Aqua, -.2).Limb((8, 2.4, 2.4), (14, 2.2, 2.2)); // bare foot
        clay.Part(Black).Limb((-7, 14, 6.4), (-8, 5, 5.2)); // near leg
        clay.Part(Leather, .1).Limb((-8, 2.8, 2.8), (-2, 2.5, 2.5)); // shoe
        clay.Part(Black).Blob((-16, 33), (-9, 40), (10, 40), (17, 34), (14, 20), (9, 11), (-8, 11), (-14, 20)); // half suit ...
        // The clip keeps only what lies right of x 2, so this wide oval recolours one half of the
        // torso and leaves the other black.
        clay.Tint(Pink).Clip(left: 2).Oval(8, 26, 14, 18); // ... half pyjamas
        // The clip is given again for this new Tint. Without it the stripes, which start at x 2
        // with a radius of 1, would spill over to x 1 on the suit.
        clay.Tint(White).Clip(left: 2).Limb((2, 36, 1), (20, 36, 1)).Limb((2, 30, 1), (20, 30, 1)).Limb((2, 24, 1), (20, 24, 1)).Limb((2, 18, 1), (20, 18, 1));
        clay.Part(White).Soft().Polygon((-6, 40), (2, 40), (2, 26)); // shirt
        clay.Part(Red).Soft().Polygon((0, 39), (2.4, 36), (2.4, 25), (0, 22), (-2, 27)); // tie
        clay.Grid(-7, 20, "YY/YY").Grid(4, 33, "MM/MM").Grid(4, 21, "MM/MM");
        clay.Part(Aqua, .1).Blob((-9, 44), (-9, 54), (-3, 61), (8, 61), (14, 54), (14, 45), (8, 39), (-3, 39)); // head
        // Nine rows run down from y 58 to 50, which leaves room for the eyes: centred at y 46 and
        // 3 high either way, they reach up to 49.
        clay.Grid(-3, 58, """
            ...KKKKKKKK...
            ..KWWKWWKWWK..
            .KKKKKKKKKKKK.
            .K.WWKWWKWW.K.
            K............K
            ..............
            .....11.11....
            ......111.....
            ......111.....
            """, Aqua); // mouth above ...
        clay.Part(White, .3).Soft().Oval(0, 46, 3.6, 3).Tint(Red).Oval(1, 46, 2, 2); // ... the eyes
        clay.Part(White, .3).Soft().Oval(9, 46, 3.6, 3).Tint(Red).Oval(10, 46, 2, 2);
        clay.Grid(1, 47, "K/K").Grid(10, 47, "K/K");
        clay.Grid(-3, 42, "00000....00000/..000....000..", Aqua); // brows below them
        clay.Part(Orange).Soft().Blob((-8, 44), (-4, 40.6), (3, 39.6), (9, 40.4), (13, 44), (11, 38), (7, 36), (3, 37.6), (-2, 36), (-6, 38.6)); // hair as a beard
        // The gold core, .4 to .5 in radius, runs along the same line as the red beam's .9 to 1.5,
        // so red stays visible on both sides.
        clay.Part(Red, .2).Glow().Limb((15, 46.4, .9), (32, 48, 1.5)).Tint(Gold, .3).Limb((15, 46.4, .4), (32, 48, .5)); // red beams
        // With a radius of 7 against the far arm's 5 to 4, this arm overlaps the suit and so goes
        // on after it.
        clay.Part(Black, .1).Join(-12, 33, 6).Limb((-14, 33, 7), (-23, 22, 7)); // huge near arm in a suit
        clay.Part(White).Soft().Limb((-27, 18.6, 2), (-18, 16.6, 2));
        clay.Part(Aqua, .1).Oval(-23, 12, 7, 6.4);
        clay.Grid(-27, 11, "1..1..1/1..1..1/1..1..1", Aqua);
    }
}
