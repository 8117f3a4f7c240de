/*
 * Defines three undead spellcasters, each a separate method that configures clay.Person on the
 * Clay it is given. They share no state and do not call one another, so each can be changed alone.
 * What sets them apart is the item in the far hand, the face and the headgear, all drawn by
 * lambdas that capture clay.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>
    /// A rotting mage with a staff of green flame and a hat whose tip has snapped.
    /// </summary>
    public static void UndeadMage(Clay clay)
    {
        // The hat's tube climbs to (-6, 27) and then falls to (-9, 23), which makes the tip hang.
        // Its clip at y = 20.5 ends the crown at the brim, centred at y = 20.8. The Rot oval at
        // (10.5, 9) repeats the far hand on the staff and belongs with FarHand (9, 9).
        clay.Person(new()
        {
            Skin = Rot, Top = Purple, Robe = true, FarHand = (9, 9), NearHand = (-7, 10),
            FarItem = () => clay
                .Part(Wood).Limb((10.5, 1, .8), (10.5, 20, .8))
                .Part(Lime, .2).Glow().Tube((10.5, 22, 2.6), (10, 26, 1.8), (12, 29, .6)) // green flame
                .Part(Rot).Oval(10.5, 9, 1.9, 1.8),
            Chest = () => clay
                .Grid(-7, 3, "....0...0...../...00..00...0./0..00..00..00.", Purple) // torn hem
                .Grid(-1, 10, "444/.../444", Bone),
            Face = () => clay.Grid(0, 18, """
                KKK..KK
                KWK..KG
                KKK..KK
                .......
                .KWKWKK
                ..KKKK.
                """, Rot),
            Hat = () => clay
                .Part(Purple, -.15).Clip(bottom: 20.5).Tube((1, 21, 5.8), (-1, 25, 4), (-6, 27, 2.4), (-9, 23, 1)) // hat with a broken tip
                .Grid(-2, 25, "K../.K./K..")
                .Part(Purple, -.05).Oval(1, 20.8, 9.4, 1.6, 5),
        });
    }

    /// <summary>
    /// A bearded skeleton reading from a burning book under a torn star hat.
    /// </summary>
    public static void UndeadWizard(Clay clay)
    {
        // Head stands between the lambdas, but its place does not matter to them: they run only
        // when invoked, not while the initialiser is read. The two flames rise from y = 16, the
        // height of the book's top row, so they have to move with the book.
        clay.Person(new()
        {
            Skin = Bone, Top = Slate, Robe = true, Legs = 5, Width = 5.4, FarHand = (9, 9), NearHand = (-6, 8),
            FarItem = () => clay
                .Part(Fire, .1).Glow().Tube((10, 16, 2), (9, 20, 1.5), (11, 24, .5)) // burning book
                .Part(Fire, .2).Glow().Tube((14, 16, 1.8), (15, 19, 1.3), (14, 22, .5))
                .Grid(8, 16, "bbbbbbbbb/444434444/433434334/444434444/433434334/bbbbbbbbb", Bone, Leather, line: true),
            Chest = () => clay.Tint(Blue).Oval(0, .5, 9, 1),
            Head = 7.2,
            Face = () => clay
                .Part(Black).Flat(-.4).Soft().Oval(-1.4, 18.4, 2.1, 2).Oval(4.4, 18.4, 2.1, 2).Grid(-2, 19, "CC....CC/CC....CC")
                .Part(White, .1).Soft().Blob((-5, 15.6), (0, 14.4), (4, 14.4), (8.4, 16), (8, 8), (4, 1.4), (1, 5), (-3, 9)) // beard
                .Grid(0, 16, "K.K.K"),
            Hat = () => clay
                .Part(Blue, -.1).Clip(bottom: 22).Polygon((-6, 21), (-4, 31), (-8, 37), (0, 36), (5, 30), (8, 21)) // torn star hat
                .Grid(-1, 29, ".Y../YYY./.Y../...Y")
                .Part(Blue).Oval(1, 22, 10, 1.7, 4)
                .Grid(-7, 23, "KK", Blue),
        });
    }

    /// <summary>
    /// A hooded skeleton with an open robe and a captive soul above its far hand.
    /// </summary>
    public static void SkeletonMage(Clay clay)
    {
        // Two crimson tints cover the robe left of x = -3 and right of x = 3.4, leaving a black
        // strip between them. The ribs start at x = -2 and are five columns wide, so they fit
        // inside it; widen the gap before widening the ribs. The soul's face grid lies over the
        // glowing oval at (13, 19) and must move with it.
        clay.Person(new()
        {
            Skin = Bone, Top = Black, Sleeve = Crimson, Robe = true, Legs = 5, Width = 5.4, Head = 7.6, FarHand = (11, 12), NearHand = (-8, 8),
            FarItem = () => clay
                .Part(Aqua, .25).Glow().Oval(13, 19, 4, 4).Tube((13, 22, 2.6), (10.5, 26, 1.5), (13, 30, .5)) // soul
                .Grid(11, 20, "KK..KK/KK..KK/....../.KKKK."),
            Chest = () => clay
                .Tint(Crimson).Clip(right: -3).Oval(0, 6, 12, 12).Tint(Crimson).Clip(left: 3.4).Oval(0, 6, 12, 12)
                .Grid(-2, 12, "44444/..4../44444/..4../.444./..4../.333.", Bone), // ribs in the open robe
            Face = () => clay
                .Part(Black).Flat(-.4).Soft().Oval(-.6, 18.6, 2.3, 2.6).Oval(5.4, 18.6, 2.3, 2.6)
                .Grid(-1, 20, "CC....CC/CC....CC").Grid(2, 16, "K").Grid(-1, 14, "K.K.K.K/K.K.K.K"),
            Hat = () => clay
                .Part(Crimson).Soft().Clip(bottom: 21.6).Oval(.6, 19, 9, 8.6).Clip(right: -4.4).Oval(-.4, 17, 8.6, 9.4).Tube((-2, 27, 2.4), (-7, 28, 1.4), (-9, 25, .6)) // hood
                .Tint(Gold).Limb((-5, 22, .7), (9, 22, .7)),
        });
    }
}
