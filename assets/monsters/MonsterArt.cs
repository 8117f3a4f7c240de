using System.Reflection;
using System.Text.RegularExpressions;
using Engine;

namespace Assets;

/// <summary>Every monster whose recipe stands in <see cref="Monsters"/>, with the second frame in which it breathes, how it lights up when it is hit, and its looks when fused.</summary>
public sealed partial class MonsterArt : IArtSource
{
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
        var plain = new Lazy<Sculpture>(() => Sculpt(recipe));
        yield return Frame(name, plain, body => body.Picture);
        yield return Frame(name + "_breath", plain, body => body.Breath()) with { IsVariant = true };
        yield return Frame(name + "_flash", plain, body => body.Lit(Palette.Text)) with { IsVariant = true };

        if (!recipe.Method.IsDefined(typeof(FusesAttribute))) yield break;
        foreach (int level in FusedLooks.Levels)
        {
            var fused = new Lazy<Sculpture>(() => Sculpt(recipe, FusedLooks.Dyes(plain.Value, level)));
            yield return Frame($"{name}_{level}", fused, body => body.Picture) with { IsVariant = true };
            yield return Frame($"{name}_{level}_breath", fused, body => body.Breath()) with { IsVariant = true };
        }
    }

    private static Art Frame(string name, Lazy<Sculpture> sculpture, Func<Sculpture, Picture> draw) => new(Shelves.Characters, name, () => draw(sculpture.Value))
    {
        LatePivot = () => ((float)sculpture.Value.Ground.X, (float)sculpture.Value.Ground.Y),
    };

    [GeneratedRegex("(?<!^)[A-Z]")]
    private static partial Regex InnerCapital();
}
