using Engine;

namespace Assets;

/// <summary>What effects in the world have in common: frames called name_0, name_1 and so on, and sparks of light.</summary>
public static class Effects
{
    public static IEnumerable<Art> Frames(string name, int count, (float, float)? pivot, Func<int, Picture> draw) =>
        Enumerable.Range(0, count).Select(frame => new Art(Shelves.World, $"{name}_{frame}", () => draw(frame)) { Pivot = pivot });

    /// <summary>A dot, a plus or a star with long arms; the middle is the brightest.</summary>
    public static void Spark(this Picture picture, float x, float y, int size, uint[] ramp)
    {
        int column = (int)MathF.Round(x), row = (int)MathF.Round(y);
        for (int arm = size - 1; arm > 0; arm--)
            foreach (var (right, down) in ((int, int)[])[(arm, 0), (-arm, 0), (0, arm), (0, -arm)])
                picture.Dot(column + right, row + down, ramp[2]);
        if (size > 0) picture.Dot(column, row, ramp[size == 1 ? 3 : 4]);
    }
}
