namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void BoneDruid(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Bone, Top = Leather, Robe = true, Legs = 5, Torso = 9, Width = 5.4, FarHand = (11, 10), NearHand = (-7, 8),
            FarItem = () => clay
                .Part(Wood).Tube((11, 1, .9), (11.5, 12, 1), (11, 20, 1), (14, 27, .9)).Limb((11.2, 19, .8), (7.5, 24, .6)) // living branch
                .Part(Lime).Oval(15, 28, 2.4, 1.8, 30).Oval(7, 25.5, 2, 1.5, -30).Oval(13.6, 21, 1.8, 1.3, 20)
                .Part(Bone).Oval(11.2, 10, 1.9, 1.8),
            Chest = () => clay
                .Part(Green).Blob((-7, 15), (0, 11), (7, 15), (8, 9), (5, 6), (2, 8.5), (0, 5), (-3, 8), (-6, 5), (-9, 9)) // cloak of leaves ...
                .Grid(-6, 12, "1..1..1..1..1/.1..1..1..1..", Green)
                .Grid(-4, 5, "4...4...4/4...4...4/4...4...4", Bone, line: true), // ... and bones
            Hat = () =>
            {
                clay.Part(Wood).Tube((-2, 24, 1.4), (-7, 28, 1.3), (-7, 35, .7)).Limb((-7, 29, .9), (-12, 32, .6)).Limb((-6, 27, .8), (-11, 27, .6)); // antlers
                clay.Part(Wood).Tube((4, 24, 1.4), (8, 28, 1.3), (7, 35, .7)).Limb((8, 29, .9), (12, 33, .6));
                clay.Part(Green, .1).Soft().Oval(-7, 31, 1.9, 1.4).Oval(8, 30, 1.8, 1.3).Oval(-10, 28, 1.6, 1.2); // moss
                clay.Part(Bone, .15).Blob((-5, 19), (-4, 25), (2, 26.5), (7, 24), (11, 17), (11.5, 12), (8, 11), (4, 14), (-1, 14)); // deer skull
                clay.Grid(2, 23, "KKK/KGK/KKK").Grid(9, 15, "K/K").Grid(4, 14, "K.K.K", Bone);
            },
        });
    }
}
