namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void DemonSquire(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Demon, Top = Leather, Sleeve = Demon, Trousers = Demon, Boots = Black,
            Legs = 3, Torso = 6, Width = 4, Head = 6, FarHand = (7, 6), NearHand = (-5, 5),
            Back = () =>
            {
                clay.Part(Demon, -.1).Tube((-3, 4, 1.2), (-8, 2, 1), (-11, 5, .8)).Polygon((-13, 4), (-11, 9), (-9, 5)); // tail
                for (int i = 0; i < 3; i++) // spears
                {
                    clay.Part(Wood).Limb((-1 - i * 3, 3, .7), (-6 - i * 4, 24 - i * 2, .7));
                    clay.Part(Steel).Polygon((-8 - i * 4, 23.5 - i * 2), (-7.6 - i * 4.4, 30 - i * 2), (-4 - i * 4, 24.5 - i * 2));
                }
            },
            Chest = () => clay.Tint(Gold).Oval(0, 4.3, 6, .8),
            Hat = () => clay
                .Part(Iron, .1).Blob((-7, 9), (-7, 16), (-2, 21), (4, 21), (9, 16), (9, 9), (1, 10.5)) // helmet, far too big
                .Grid(-1, 16, "KKKKKKKKK/KKYKKKYKK/KKYKKKYKK/.KKKKKKK.")
                .Part(Gold).Soft().Limb((1, 21, 1), (3, 16.5, .8))
                .Part(Bone).Tube((-5, 18, 1.6), (-9, 20, 1.3), (-9, 24, .5))
                .Part(Bone).Tube((7, 18, 1.6), (11, 20, 1.3), (11, 24, .5)),
        });
    }
}
