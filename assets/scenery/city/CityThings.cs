namespace Assets;

/// <summary>Iron that stands or lies in the street.</summary>
public static class CityThings
{
    private static readonly uint[] iron = CityColours.Iron;

    public static Painting Drain()
    {
        var drain = new Painting(32, 9);
        drain.Fill(1, 0, 30, 8, iron[2]);
        drain.Row(1, 0, 30, iron[4]);
        drain.Row(1, 8, 30, iron[0]);
        for (int x = 4; x < 28; x += 5) drain.Fill(x, 2, 3, 4, iron[0]);
        return drain;
    }

    public static Painting Trashcan()
    {
        var can = new Painting(24, 36);
        for (int y = 9; y < 36; y++)
            for (int x = 2; x < 22; x++)
            {
                float across = (x - 2) / 20f;
                int step = across < .10f ? 2 : across < .30f ? 3 : across < .66f ? 2 : 1;
                can[x, y] = y is 17 or 28 ? iron[step + 1] : y is 18 or 29 or > 33 ? iron[step - 1] : (x - 2) % 5 == 4 ? iron.Between(step, step - 1, .5f) : iron[step];
            }
        new Form().Ball(12, 9, 12, 6).PaintSmooth(can, iron, .36f);
        can.Fill(0, 9, 24, 3, iron[2]);
        can.Row(0, 9, 12, iron[4]);
        can.Row(0, 12, 24, iron[0]);
        can.Fill(10, 1, 5, 2, iron[3]);
        return can.Grounded(iron[0]);
    }
}
