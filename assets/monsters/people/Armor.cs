/*
 * Models the empty suit with direct Clay calls and no Person, so each piece has its position
 * written out. It goes roughly from back to front: cape, far arm and leg, near leg, breastplate,
 * the glow in the collar, then shoulders and near gauntlet.
 */
namespace Assets;

using static Material;

/// <summary>A suit of plate with nobody in it.</summary>
public static partial class Monsters
{
    [Fuses]
    public static void Armor(Clay clay)
    {
        clay.Part(Blue, -.1).Blob((-5, 22), (4, 22), (4, 8), (0, 4), (-3, 6), (-8, 2), (-8, 12)); // cape
        clay.Part(Gold, -.15).Limb((14, 14, 2.2), (13, 10, 2.6)).Oval(13, 8, 2.8, 2.6); // far gauntlet
        clay.Grid(12, 6, "1.1/1.1", Gold);
        // Far pieces have a lower second number in Part than their near twins: -.3 here against
        // none for the near leg, -.15 against .1 for the gauntlets. Keep that relation when
        // changing one of a pair.
        clay.Part(Gold, -.3).Limb((3, 8, 2.4), (3.5, 2, 2.6)).Limb((4, 1.6, 1.8), (6.5, 1.4, 1.4)); // far leg
        clay.Part(Gold).Limb((-3, 8, 2.6), (-3, 2, 2.8)).Limb((-3, 1.8, 2), (0, 1.5, 1.5)); // near leg
        clay.Part(Gold).Blob((-7, 22), (7, 22), (8, 16), (5, 10), (0, 8.5), (-5, 10), (-8, 16)); // breastplate
        clay.Tint(Blue).Limb((-8, 11, 1), (8, 11, 1)).Limb((0, 10, .6), (0, 22, .6));
        clay.Part(Gold, .2).Soft().Blob((-6, 22), (-4, 25), (5, 25), (7, 22), (0, 20.5)); // collar
        clay.Part(Black).Flat(-.4).Soft().Oval(.8, 23.5, 4, 1.3);
        // The oval's lower edge is 28 - 4.4 = 23.6, just above the middle of the dark collar
        // opening at 23.5, so the light seems to rise out of it.
        clay.Part(Aqua, .3).Glow().Oval(.8, 28, 4.6, 4.4).Tube((-1, 30, 3), (0, 34, 2), (3, 37, .6)); // glow where the head should be
        clay.Tint(White, .2).Oval(1, 27, 2.6, 2.4);
        clay.Grid(0, 30, "KK.KK/KK.KK");
        clay.Part(Gold, .05).Blob((5, 18), (5, 24), (10, 25), (12, 20), (9, 17)); // far shoulder
        clay.Part(Gold, .15).Blob((-12, 18), (-13, 23), (-8, 26), (-4, 23), (-5, 18), (-8, 16)); // near shoulder
        clay.Tint(Blue).Tube((-12, 18.6, .7), (-8, 17.6, .7), (-5, 18.6, .7));
        clay.Part(Gold, .1).Limb((-15, 14, 2.6), (-14, 10, 3)).Oval(-14, 8, 3.2, 3); // near gauntlet
        clay.Grid(-16, 7, "1.1.1/1.1.1", Gold);
    }
}
