namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void NullSpawn(Clay clay) => Tadpole(clay, blind: false);

    public static void UndeadNullSpawn(Clay clay)
    {
        clay.Recolour((Purple, Rot), (Pink, Olive));
        clay.Part(Bone).Limb((-3, 16, 1), (-9, 21, .8)).Oval(-9.6, 21.4, 1.3, 1.2).Part(Bone).Limb((-7, 12, .9), (-13, 14, .8)).Oval(-13.6, 14.2, 1.2, 1.1); // bones sticking out
        Tadpole(clay, blind: true);
        clay.Grid(-5, 8, "444/.../444", Bone);
    }

    private static void Tadpole(Clay clay, bool blind)
    {
        clay.Part(Purple, -.1).Tube((-4, 8, 3), (-11, 6, 2.2), (-16, 9, 1.4), (-18, 13, .5)); // tail
        clay.Part(Purple, -.3).Limb((4, 5, 1.6), (5, 1.6, 1.2)).Limb((5, 1.1, 1.1), (8, 1, 1)); // far leg
        clay.Part(Purple).Blob((-8, 7), (-8, 14), (-2, 18), (6, 17), (10, 11), (7, 5), (-2, 3.6)); // body
        clay.Part(Pink, .1).Soft().Blob((-7, 14), (-6, 19), (0, 21.4), (6, 19), (7.4, 15), (0, 15.4)); // brain
        clay.Grid(-4, 20, "..1..1../.1..1..1/1..1..1.", Pink);
        if (blind) clay.Part(White, .3).Soft().Oval(4, 11, 4.4, 4.2).Grid(2, 12, "3../.3./..3", Gray);
        else clay.Part(White, .3).Soft().Oval(4, 11, 4.4, 4.2).Tint(Gold).Oval(5, 11, 2.6, 2.6).Grid(5, 13, "KK/KK/KK");
        clay.Grid(1, 6, "KKKKKK/.W..W.");
        clay.Part(Purple, .05).Join(-2, 6, 2.4).Limb((-2, 5.4, 1.9), (-2, 1.7, 1.3)).Limb((-2, 1.2, 1.2), (2, 1, 1)); // near leg
    }
}
