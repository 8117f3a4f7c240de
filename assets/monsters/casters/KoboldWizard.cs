namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void KoboldWizard(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Orange, Top = Purple, Robe = true, Legs = 3, Torso = 7, Head = 5.6, FarHand = (8, 6), NearHand = (-6, 6),
            Back = () => clay.Part(Orange, -.1).Tube((-4, 3, 2), (-10, 2, 1.7), (-14, 5, 1.1), (-13, 9, .5)), // tail
            Chest = () => clay.Tint(Gold).Oval(0, .5, 9, 1),
            Face = () => clay
                .Part(Orange, .15).Join(4, 13, 4).Blob((2, 16), (7, 15.5), (12, 14), (12.5, 11.5), (7, 10), (2, 10.5)) // snout
                .Grid(3, 16, "YK/YK", Orange).Grid(11, 14, "0", Orange).Grid(6, 12, "000000/.W..W.", Orange),
            NearItem = () => clay
                .Part(Bone).Polygon((-14, 13), (-7, 13), (-7, 3), (-14, 3)) // spell scroll
                .Part(Bone, .1).Limb((-14.5, 13.5, 1.3), (-6.5, 13.5, 1.3))
                .Part(Bone, -.1).Limb((-14.5, 3, 1.3), (-6.5, 3, 1.3))
                .Grid(-12, 11, "MMM./..../MMMM/..../MM.M/..../MMM."),
            Hat = () => clay
                .Part(Purple, .1).Clip(bottom: 14.5, right: 7).Oval(0, 14.5, 7, 6.4).Clip(right: -1).Oval(-1, 13, 6, 5.4) // hood ...
                .Part(Purple, .1).Join(-3, 19, 4).Tube((-2, 19, 3), (-7, 22, 1.8), (-11, 20, .7))
                .Grid(-4, 19, ".Y....../YYY...Y./.Y...YYY/......Y."), // ... with stars
        });
    }
}
