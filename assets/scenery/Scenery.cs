namespace Assets;

/// <summary>The pictures of one shelf of scenery. Each world has a folder with such a list and a file for each kind of thing.</summary>
public abstract class Scenery(string texture, string shelf) : IArtSource
{
    /// <summary>A biome shares its texture with its outpost, since both show parts of each other.</summary>
    public string Texture => texture;

    protected abstract IEnumerable<(string Name, Func<Painting> Paint)> Pictures();

    public IEnumerable<Art> All() => Pictures().Select(picture => new Art(shelf, picture.Name, () => picture.Paint().Picture));

    /// <summary>name_1, name_2 and so on: things to choose from.</summary>
    protected static IEnumerable<(string, Func<Painting>)> Kinds(string name, int count, Func<int, Painting> paint) =>
        Enumerable.Range(1, count).Select(kind => (name + kind, (Func<Painting>)(() => paint(kind))));

    /// <summary>name_0, name_1 and so on: the frames of an animation.</summary>
    protected static IEnumerable<(string, Func<Painting>)> Frames(string name, int count, Func<int, Painting> paint) =>
        Enumerable.Range(0, count).Select(frame => ($"{name}_{frame}", (Func<Painting>)(() => paint(frame))));
}
