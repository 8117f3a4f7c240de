namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Octopus(Clay clay)
    {
        clay.Part(Purple, -.35).Tube((-6, 7, 2.4), (-14, 7, 2.2), (-17, 13, 1.7), (-14, 18, 1.2), (-11, 16, .7)); // far arm, left
        clay.Part(Purple, -.35).Tube((6, 7, 2.4), (15, 7, 2.2), (18, 13, 1.7), (15, 18, 1.2), (12, 16, .7)); // far arm, right
        clay.Part(Purple, -.1).Tube((-5, 6, 2.6), (-10, 2, 2.4), (-16, 1.8, 1.8), (-19, 5, 1.1), (-17, 7, .6)); // arm on the ground, left
        clay.Part(Purple, -.1).Tube((6, 6, 2.6), (11, 2, 2.4), (17, 1.8, 1.8), (20, 5, 1.1), (18, 7, .6)); // arm on the ground, right
        clay.Part(Purple).Tube((-2, 6, 2.6), (-4, 2, 2.4), (-9, 1.4, 1.4), (-11, 3, .7)); // short arm, left
        clay.Part(Purple).Tube((3, 6, 2.6), (5, 2, 2.4), (10, 1.4, 1.4), (12, 3, .7)); // short arm, right
        clay.Part(Purple).Blob((-8, 8), (-11, 17), (-8, 25), (0, 28.5), (8, 25), (11, 17), (8, 8), (0, 6)) // head and spots
            .Tint(Pink).Oval(-6, 22, 1.8, 1.6).Oval(-1.5, 25, 1.3, 1.1).Oval(-8.5, 17.5, 1.1, 1.2);
        clay.Grid(-1, 17, """
            00......00
            .000..000.
            .WKK..WKK.
            .WKK..WKK.
            .WWW..WWW.
            ..........
            ...0000...
            """, Purple); // face
        clay.Grid(-17, 2, "d.d.d", second: Pink); // suckers
        clay.Grid(14, 2, "d.d.d", second: Pink); // suckers
        clay.Grid(-18, 13, "d/./d", second: Pink); // suckers
        clay.Grid(18, 13, "d/./d", second: Pink); // suckers
    }
}
