namespace Assets;

/// <summary>
/// What a monster is modelled from. x grows to the right, y upwards, the ground lies at y = 0, the body's centre at x = 0,
/// all in pixels of the finished picture. Monsters look to the right; the game mirrors them.
/// Start a part, add shapes to it, start the next: a later part covers the earlier ones.
/// </summary>
public sealed partial class Clay(IReadOnlyDictionary<Material, Material>? dyes = null)
{
    private const int Width = 140, Height = 120, CentreX = 64, GroundY = 108;

    private readonly Dot[] dots = new Dot[Width * Height];
    private readonly Dictionary<Material, Material> swaps = [];

    private Layer? part;
    private int parts;
    private Material material;
    private double lighter;
    private double? evenLight;
    private (double X, double Y, double Radius) joint;
    private Window window = Window.Open;
    private Tinting tinting;

    private enum Tinting { Off, NewestPart, Everything }

    private sealed record Layer(int Order, bool Lined)
    {
        public bool Soft, Glowing;
    }

    private readonly record struct Window(double Bottom, double Top, double Left, double Right)
    {
        public const double Far = 999;
        public static readonly Window Open = new(-Far, Far, -Far, Far);

        public bool Shows(double x, double y) => y >= Bottom && y <= Top && x >= Left && x <= Right;
    }

    private struct Dot
    {
        public Layer? Part;
        public Material Material;
        public double Light, Height;
        public uint Fixed;
        public bool Melted;
    }

    /// <summary>How high the lowest part of the body floats above the ground. 0: it stands.</summary>
    public double Hovers { get; private set; }

    /// <summary>A new body part. It covers what is already there, with a dark line between them.</summary>
    public Clay Part(Material material, double lighter = 0) => Begin(material, lighter, lined: true);

    /// <summary>Something painted or sewn on (buttons, cheeks, seams): no line around it and no shadow below.</summary>
    public Clay Patch(Material material, double lighter = 0) => Begin(material, lighter, lined: false);

    /// <summary>The next shapes only recolour the newest part and keep its form and light: bellies, stripes, hems.</summary>
    public Clay Tint(Material material, double lighter = 0, bool everything = false)
    {
        this.material = Dye(material);
        this.lighter = lighter;
        tinting = everything ? Tinting.Everything : Tinting.NewestPart;
        return this;
    }

    /// <summary>Inside this circle the part melts into what it covers: shoulders, hips, roots of necks.</summary>
    public Clay Join(double x, double y, double radius) { joint = (x, y, radius); return this; }

    /// <summary>The line around this part is only a tone darker, not black: feathers, hair, collars, fingers.</summary>
    public Clay Soft() { part!.Soft = true; return this; }

    /// <summary>No outline around this part: halos, sparks, strings.</summary>
    public Clay Glow() { part!.Glowing = true; return this; }

    /// <summary>One even tone instead of light and shade: 0 dark, 0.6 middle, 0.9 light.</summary>
    public Clay Flat(double light) { evenLight = light; return this; }

    /// <summary>The next shapes of this part are kept only between these bounds: helmets, hair, hat brims.</summary>
    public Clay Clip(double bottom = -Window.Far, double top = Window.Far, double left = -Window.Far, double right = Window.Far)
    {
        window = new(bottom, top, left, right);
        return this;
    }

    /// <summary>Takes clay away, down to the empty ground.</summary>
    public Clay Cut(double x, double y, double radiusX, double radiusY)
    {
        for (int row = 0; row < Height; row++)
            for (int column = 0; column < Width; column++)
            {
                double u = (column - CentreX + .5 - x) / radiusX, v = (GroundY - row - .5 - y) / radiusY;
                if (u * u + v * v <= 1) dots[row * Width + column] = default;
            }
        return this;
    }

    /// <summary>From here on, materials are exchanged: a recoloured monster keeps its tones, its outline and its eyes.</summary>
    public Clay Recolour(params (Material From, Material To)[] exchanges)
    {
        swaps.Clear();
        foreach (var (from, to) in exchanges) swaps[from] = to;
        return this;
    }

    /// <summary>The lowest part of the body floats this high above the ground.</summary>
    public Clay Hover(double height) { Hovers = height; return this; }

    private Clay Begin(Material material, double lighter, bool lined)
    {
        part = new(++parts, lined);
        this.material = Dye(material);
        this.lighter = lighter;
        evenLight = null;
        joint = default;
        window = Window.Open;
        tinting = Tinting.Off;
        return this;
    }

    private Material Dye(Material material)
    {
        if (swaps.TryGetValue(material, out var swapped)) material = swapped;
        return dyes != null && dyes.TryGetValue(material, out var dyed) ? dyed : material;
    }
}
