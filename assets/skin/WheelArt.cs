/*
 * Paints the wheel pixel by pixel: `Wheel` measures the distance from the centre, and `Colour`
 * picks the shade by ring and, on the face, by angle, counting the parts clockwise from the top.
 * The lamps are separate small pictures, lit and dark.
 */
using Engine;

namespace Assets;

/// <summary>The prize wheel. Its 20 parts belong to six prizes; the lamps are laid over it, 40 on the rim and 20 round the hub.</summary>
public sealed class WheelArt : IArtSource
{
    private const float Rim = 123.5f, Face = 103, Hub = 36;

    /// <summary>
    /// The parts must add up to 20, here 4 + 3 + 3 + 2 + 4 + 4, since `Colour` divides the circle
    /// by that number.
    /// </summary>
    private static readonly (int Parts, uint[] Ramp)[] prizes =
        [(4, Palette.Blue), (3, Palette.Violet), (3, Palette.Red), (2, Palette.Plum), (4, Palette.Red), (4, Palette.Violet)];

    public string Texture => "main";

    public IEnumerable<Art> All() =>
    [
        new(Shelves.Gui, "wheel", Wheel),
        new(Shelves.Gui, "wheel_lamp_on", () => Lamp(on: true)),
        new(Shelves.Gui, "wheel_lamp_off", () => Lamp(on: false)),
    ];

    private static Picture Wheel()
    {
        const int size = 248;
        var wheel = new Picture(size, size);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                float right = x + 0.5f - size / 2f, down = y + 0.5f - size / 2f, distance = MathF.Sqrt(right * right + down * down);
                if (distance <= Rim) wheel[x, y] = Colour(right, down, distance);
            }
        return wheel;
    }

    private static uint Colour(float right, float down, float distance)
    {
        var wood = Palette.Wood;
        if (distance > Rim - 1.2f || (distance > Face && distance < Face + 1.2f) || (distance > Hub - 1 && distance < Hub + 0.5f)) return Palette.Outline;
        // Runs from about 0.86 at the upper left to -0.86 at the lower right. Pixel centres lie
        // half a pixel off the middle, so `distance` is not 0 here.
        float light = (-right * 0.5f - down * 0.7f) / distance;
        if (distance > 120) return wood[light > 0.4f ? 5 : light > 0 ? 4 : light > -0.4f ? 3 : 1];
        if (distance > Face) return wood[distance > 106.5f ? 2 : light > 0.3f ? 0 : light > -0.3f ? 1 : 3];
        if (distance < Hub) return wood[1];

        // Straight right gives 0.25 x 20 = 5; that is past the 4 parts of the first prize, so the
        // loop stops at the second, which covers 4 to 7.
        float turn = (MathF.Atan2(right, -down) / MathF.Tau + 1) % 1 * 20, first = 0;
        int prize = 0;
        while (turn >= first + prizes[prize].Parts && prize < prizes.Length - 1) first += prizes[prize++].Parts;
        // Turns the angle to the nearer boundary into an arc length in pixels, so the golden lines
        // stay equally wide from hub to rim.
        float edge = MathF.Min(turn - first, first + prizes[prize].Parts - turn) * MathF.Tau / 20 * distance;
        return edge < 1.6f ? Palette.Gold[edge < 0.8f ? 1 : 3] : prizes[prize].Ramp[distance is > 100 or < 52 ? 0 : 1];
    }

    private static Picture Lamp(bool on) => Drawing.Picture(on ? ".HH./HHYY/HYYY/.YY." : ".PP./PPkk/Pkkk/.kk.").Outlined();
}
