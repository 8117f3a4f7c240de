namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Succubus(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Purple, Top = Black, Sleeve = Purple, Trousers = Purple, Boots = Black,
            FarHand = (8, 13), NearHand = (-5, 7), Legs = 6, Width = 4.2, Arms = 1.7,
            Back = () =>
            {
                clay.BatWing(Purple, Crimson, shoulder: (3, 13), wrist: (9, 21), tips: [(19, 20), (17, 11), (11, 4), (5, 3)], lighter: -.2);
                clay.BatWing(Purple, Crimson, shoulder: (-2, 13), wrist: (-9, 21), tips: [(-18, 19), (-17, 10), (-11, 3), (-4, 3)]);
                clay.Part(Purple, -.1).Tube((-2, 6, 1), (-8, 3, .9), (-13, 6, .8), (-14, 11, .7)); // tail with a heart
                clay.Grid(-17, 16, "33.33/33333/33333/.333./..3..", Pink, line: true);
                clay.Part(Black).Blob((-4, 22), (-7, 16), (-7, 9), (-2, 11), (3, 18)); // hair
            },
            FarItem = () => clay.Grid(8, 19, "P.P./PPP./.P../..../...P").Glow(), // a kiss
            Chest = () => clay.Tint(Purple).Oval(0, 14, 4, 1.6).Tint(Pink).Oval(0, 7, 6, .7),
            Face = () => clay.Grid(1, 20, "YK..YK/YK..YK/....../..PP.."),
            Hat = () => clay
                .Part(Black).Soft().Clip(bottom: 20.6).Oval(.8, 19, 7.1, 6.8).Clip(right: -2.6).Oval(-.4, 17, 6, 7)
                .Part(Bone).Tube((-2, 24.5, 1.4), (-5, 27, 1.2), (-4, 30, .5))
                .Part(Bone).Tube((4.5, 24.5, 1.4), (7.5, 27, 1.2), (6.5, 30, .5)),
        });
        clay.Hover(5);
    }
}
