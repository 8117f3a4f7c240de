/*
 * Builds a faceted gem with a face from flat polygons on one Clay, with y growing upwards and the
 * girdle at y = 20.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Gem(Clay clay)
    {
        // Backs the lower facets: its upper corners lie on their outer edges and it reaches y =
        // -1, where the middle facet stops at 0.
        clay.Part(Aqua).Flat(.6).Polygon((-9, 12), (0, -1), (9, 12));
        clay.Part(Aqua).Flat(.1).Soft().Polygon((-14, 20), (-7, 20), (0, 0), (-1, -1));
        clay.Part(Aqua).Flat(.7).Soft().Polygon((-7, 20), (8, 20), (2, 0), (-1, 0));
        clay.Part(Aqua).Flat(.2).Soft().Polygon((8, 20), (14, 20), (1, -1));
        // Five triangles fill the crown between y = 20 and 27. Neighbours share corners such as
        // (-7, 20), so moving one means moving it in each facet, or a gap opens.
        clay.Part(Aqua).Flat(.9).Soft().Polygon((-14, 20), (-8, 27), (-7, 20));
        clay.Part(Aqua).Flat(.99).Soft().Polygon((-8, 27), (0, 27), (-7, 20));
        clay.Part(Aqua).Flat(.9).Soft().Polygon((0, 27), (8, 20), (-7, 20));
        clay.Part(Aqua).Flat(.7).Soft().Polygon((0, 27), (7, 27), (8, 20));
        clay.Part(Aqua).Flat(.4).Soft().Polygon((7, 27), (14, 20), (8, 20));
        clay.Grid(-3, 17, """
            KK...KK
            WK...WK
            KK...KK
            .......
            .K...K.
            ..KKK..
            """); // face
        clay.Grid(-18, 27, """
            ..W..
            ..W..
            WWWWW
            ..W..
            ..W..
            """).Glow(); // spark
        clay.Grid(13, 12, ".C./CWC/.C.").Glow(); // spark
        clay.Hover(4);
    }
}
