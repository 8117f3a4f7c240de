/*
 * Draws two stacked dice through the local function Die, each followed by its own face and spots.
 * The red one comes first because the white one's top reaches y = 13 and overlaps its base at 12.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Dice(Clay clay)
    {
        void Die(double x, double y, Material material)
        {
            // The point (x, y) lies on the lower edge, 7 from the left and 3 from the right; top
            // and side reach back by 4 in both directions.
            clay.Part(material).Flat(.6).Polygon((x - 7, y + 9), (x + 3, y + 9), (x + 3, y), (x - 7, y)); // front
            clay.Part(material).Flat(.9).Soft().Polygon((x - 7, y + 9), (x + 3, y + 9), (x + 7, y + 13), (x - 3, y + 13)); // top
            clay.Part(material).Flat(.2).Soft().Polygon((x + 3, y), (x + 7, y + 4), (x + 7, y + 13), (x + 3, y + 9)); // side
        }
        Die(3, 12, Red);
        clay.Grid(-2, 20, """
            WW...WW
            WW...WW
            .......
            WW...WW
            WW...WW
            """); // eyes of the red die
        clay.Grid(2, 24, "WW");
        Die(-5, 0, White);
        clay.Grid(-10, 8, """
            KR...RK
            KR...RK
            .......
            K.K.K.K
            .K.K.K.
            """); // face of the white die
        clay.Grid(-6, 12, "KK..KK");
        clay.Grid(0, 7, "K/K");
    }
}
