using Engine;

namespace Assets;

/// <summary>
/// A scenery picture in the making. Painting outside of it does nothing; a seamless tile goes on at its other side.
/// The other files of this class hold the brushes: shapes, built things, skies.
/// </summary>
public sealed partial class Painting(int width, int height)
{
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>After how many columns a seamless tile repeats. 0: a single picture.</summary>
    public int Period { get; private init; }

    /// <summary>The columns to paint: a seamless tile's last one is a copy of its first.</summary>
    public int Columns => Period > 0 ? Period : Width;

    public Picture Picture { get; } = new(width, height);

    /// <summary>A tile that joins itself: one column wider than its pattern, since rows overlap by one. End it with <see cref="Close"/>.</summary>
    public static Painting Seamless(int period, int height) => new(period + 1, height) { Period = period };

    public uint this[int x, int y]
    {
        get
        {
            x = Wrap(x);
            return Picture.Holds(x, y) ? Picture[x, y] : 0;
        }
        set
        {
            x = Wrap(x);
            if (Picture.Holds(x, y)) Picture[x, y] = value;
        }
    }

    public bool Filled(int x, int y) => this[x, y] >> 24 != 0;

    public Painting Close()
    {
        for (int y = 0; y < Height; y++) Picture[Width - 1, y] = Picture[0, y];
        return this;
    }

    public Painting Lay(Painting other, int x, int y)
    {
        for (int row = 0; row < other.Height; row++)
            for (int column = 0; column < other.Width; column++)
                if (other.Filled(column, row)) Dot(x + column, y + row, other[column, row]);
        return this;
    }

    private int Wrap(int x) => Period > 0 ? (x % Period + Period) % Period : x;
}
