/*
 * Shapes a hovering succubus through Person, with nearly everything special to her supplied as
 * callbacks. They draw on the captured clay when Person runs them, so the order between them is
 * set there, while the order inside each is set here.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Succubus(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Purple, Top = Red, Sleeve = Purple, Robe = true,
            FarHand = (9, 14), NearHand = (-5, 8), Legs = 5, Width = 4, Arms = 1.7, Head = 7,
            Back = () =>
            {
                // The wings open the Back callback, so tail and hair lie over them. Their tips
                // nearly mirror each other, and the opposite lighter values tell the two sides
                // apart.
                clay.BatWing(Black, Crimson, shoulder: (3, 14), wrist: (12, 25), tips: [(22, 21), (20, 11), (12, 5)], lighter: -.1);
                clay.BatWing(Black, Crimson, shoulder: (-2, 14), wrist: (-12, 25), tips: [(-22, 20), (-20, 10), (-12, 4)], lighter: .1);
                clay.Part(Purple, -.1).Tube((-2, 3, 1.2), (-9, 0, 1.1), (-14, 3, 1), (-14, 7, .8)); // tail with a heart
                // The heart's point lands at about (-15, 8), just above the tail's end at (-14,
                // 7), so both must move together.
                clay.Grid(-17, 12, "33.33/43333/33333/.333./..3..", Pink, line: true);
                clay.Part(Black, .05).Blob((-5, 24), (-9, 17), (-9, 8), (-4, 6), (3, 10), (4, 20)); // long hair
            },
            FarItem = () => clay.Grid(11, 20, "P.P./PPP./.P../..../...P").Glow(), // a kiss
            Chest = () => clay.Tint(Purple).Oval(0, 13.6, 3, 2).Tint(Gold).Oval(0, 8, 6, .8),
            Face = () => clay.Grid(0, 19, "KKK.KKK/.YK..YK/.YK..YK/......./...MM.."),
            Hat = () => clay
                .Part(Black, .1).Soft().Clip(bottom: 20).Oval(.6, 18.6, 7.8, 7.4).Clip(right: -3).Oval(-.8, 16, 6.4, 8)
                .Part(Bone).Tube((-3, 25, 1.7), (-7, 28, 1.4), (-6, 33, .5))
                .Part(Bone).Tube((5, 25, 1.7), (9, 28, 1.4), (8, 33, .5)),
        });
        clay.Hover(5);
    }
}
