using System.Reflection;
using System.Text.RegularExpressions;
using Engine;

namespace Assets;

/// <summary>Every monster whose recipe stands in <see cref="Monsters"/>, with the second frame in which it breathes and its white flash.</summary>
public sealed partial class MonsterArt : IArtSource
{
    public const string Shelf = "characters_atlas";

    public string Texture => "main";

    public IEnumerable<Art> All() => Recipes().SelectMany(recipe => Frames(recipe.Key, recipe.Value));

    /// <summary>A recipe is a public method of <see cref="Monsters"/>; "TRex" draws the picture "t_rex".</summary>
    public static IReadOnlyDictionary<string, Action<Clay>> Recipes() => typeof(Monsters)
        .GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
        .ToDictionary(method => InnerCapital().Replace(method.Name, "_$0").ToLowerInvariant(), method => method.CreateDelegate<Action<Clay>>());

    public static Sculpture Sculpt(Action<Clay> recipe, IReadOnlyDictionary<Material, Material>? dyes = null)
    {
        var clay = new Clay(dyes);
        recipe(clay);
        return clay.Bake();
    }

    private static IEnumerable<Art> Frames(string name, Action<Clay> recipe)
    {
        var sculpture = new Lazy<Sculpture>(() => Sculpt(recipe));
        yield return Frame("", body => body.Picture);
        yield return Frame("_breath", body => body.Breath());
        yield return Frame("_flash", body => body.Silhouette(Picture.Pixel(0xffffff)));

        Art Frame(string suffix, Func<Sculpture, Picture> draw) => new(Shelf, name + suffix, () => draw(sculpture.Value))
        {
            LatePivot = () => ((float)sculpture.Value.Ground.X, (float)sculpture.Value.Ground.Y),
        };
    }

    [GeneratedRegex("(?<!^)[A-Z]")]
    private static partial Regex InnerCapital();
}
