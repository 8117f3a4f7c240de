/*
 * Describes three cave dwellers, each through its own Person call: a warrior with a club, a robed
 * wizard under a mushroom cap and a hooded monk with a candle. They share the Slate skin and the
 * face grid in MorlockEyes, and differ in dress, hands and headgear.
 */
namespace Assets;

using static Material;

/// <summary>Cave people: pale, hairless, with huge eyes.</summary>
public static partial class Monsters
{
    /// <summary>
    /// Used by all three figures, so an edit here changes each face. The warrior and wizard place
    /// it at (0, 19) and the monk at (1, 18), with Slate passed in to match their Skin.
    /// </summary>
    private const string MorlockEyes = """
        .WWW.WWW
        WWWWWWWW
        WWKWWWKW
        .WWW.WWW
        ........
        ..00000.
        ..0W0W0.
        """;

    public static void MorlockWarrior(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Slate, Top = Slate, Trousers = Slate, Boots = Slate,
            FarHand = (10, 10), NearHand = (-8, 6), Arms = 2.1, Head = 6.8,
            FarItem = () =>
            {
                clay.Part(Bone).Limb((9, 8, 1.2), (13, 21, 1.8)).Oval(12, 23.5, 2.3, 2.2).Oval(15.5, 22.5, 2.2, 2.1); // club
                // Puts the fist back over the club's handle, at the same point as FarHand.
                clay.Part(Slate, .1).Oval(10, 10, 2.1, 2);
            },
            Chest = () => clay
                .Grid(-2, 10, "1...1/.111.", Slate)
                .Part(Red).Soft().Polygon((-6, 7), (6, 7), (5, 3), (2, 4.5), (0, 2), (-3, 4), (-6, 2)), // rags
            Face = () => clay.Grid(0, 19, MorlockEyes, Slate),
            Hat = () => clay.Part(Slate, .1).Polygon((-3, 15), (-9, 19), (-9, 15), (-4, 13)), // ear
            NearItem = () => clay.Patch(Bone).Limb((-10, 8.4, .8), (-6, 9, .8)),
        });
    }

    public static void MorlockWizard(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Slate, Top = Crimson, Robe = true,
            FarHand = (9, 10), NearHand = (-6, 7), Head = 6.8,
            FarItem = () =>
            {
                clay.Part(Shadow).Oval(10, 15.5, 4, 4).Tint(Purple, .2).Oval(9, 16.5, 1.8, 1.8); // dark orb
                clay.Grid(5, 22, "V....V/....../V.....").Glow();
            },
            Chest = () => clay.Tint(Bone).Oval(0, .5, 9, 1).Limb((0, 1, .7), (0, 11, .7)),
            Face = () => clay.Grid(0, 19, MorlockEyes, Slate),
            Hat = () =>
            {
                clay.Part(Bone, -.1).Clip(bottom: 20).Oval(1, 20.5, 6, 2.4); // gills
                // The blob dips to y 18, but the clip cuts it flat at 21. The gills are cut at 20,
                // so a strip of them shows under the rim; keep their limit lower than this one.
                clay.Part(Red).Clip(bottom: 21).Blob((-11, 20), (-8, 26), (-2, 30.5), (4, 30.5), (10, 26), (13, 20), (1, 18)); // mushroom cap
                clay.Tint(White, .1).Oval(-4, 26, 2, 1.7).Oval(3, 28, 1.8, 1.3).Oval(8, 24, 1.7, 1.5).Oval(1, 23.5, 1.3, 1.1);
            },
        });
    }

    public static void MorlockMonk(Clay clay)
    {
        // The hands are only three units apart at the same height, which folds them in front of
        // the robe.
        clay.Person(new()
        {
            Skin = Slate, Top = Leather, Robe = true,
            FarHand = (4, 8), NearHand = (1, 8), Head = 6.6,
            Chest = () => clay.Tint(Bone).Oval(0, 4.5, 9, .9).Limb((-3, 1, .7), (-3, 4, .7)),
            Face = () => clay.Grid(1, 18, MorlockEyes, Slate),
            Hat = () =>
            {
                // Two clipped ovals leave the face open: the first keeps just the crown above y
                // 18.5, the second only the part left of x -2, down to y 10.
                clay.Part(Leather).Clip(bottom: 18.5).Oval(.5, 17, 7.6, 7.2).Clip(bottom: 10, right: -2).Oval(0, 16, 7.2, 7); // hood
                clay.Part(Bone, .2).Limb((1, 24, 1.6), (1, 28, 1.5)); // candle
                // Starts at 29.5, where the rounded top of the candle ends (28 + 1.5), and thins
                // from 1.3 to .4 as it rises.
                clay.Part(Fire, .3).Glow().Tube((1, 29.5, 1.3), (1.4, 31.5, 1), (.6, 33.5, .4));
                // Seventeen columns from x -7 put the middle of the ring at x 1, right above the
                // candle. Move both together.
                clay.Grid(-7, 34, """
                    ....eeeeeeeee....
                    ..ee.........ee..
                    .e.............e.
                    .e.............e.
                    """, Gold, Gold).Glow(); // ring of light
            },
        });
    }
}
