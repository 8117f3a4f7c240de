/*
 * Fills a stretch with alternating sections, starting with either kind at even odds. Place walks x
 * from the origin, asks the placement functions built once per instance for each section's
 * residents, then shifts their heights. Trees are also offered to the optional callback, which may
 * add a lantern.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Graves and trees take turns with short fences.</summary>
public sealed class SwampSections(string atlas, Func<ChunkResident, CryptoRandom, ChunkResident?>? hang_lantern = null)
{
    /// <summary>Heights in local units.</summary>
    private const float fence_row = 0.99f, decor_row = 0.49f, rock_row = 0.48f;

    private readonly Placement fence = ChunkGeneratorFuns.Get3SliceGenerator(
        Def(atlas, "wall_end_left", -3), [Def(atlas, "wall_middle_1", -3)], Def(atlas, "wall_end_right", -3), 0, true, true);
    /// <summary>
    /// The y passed here is 0 because Place adds the row height to the origin of each call.
    /// </summary>
    private readonly Placement decor = ChunkGeneratorFuns.GetSpacedObjectsFun(
        [.. new[] { "tree_1", "tree_2", "tombstone_2", "stump", "tombstone_1", "rock_1", "rock_2", "rock_3" }.Select(name => Def(atlas, name, -2))],
        1, 0, 0.5f, 0, true);
    private readonly Placement rocks = ChunkGeneratorFuns.GetSpacedObjectsFun(
        [.. new[] { "rock_1", "rock_2", "rock_3" }.Select(name => Def(atlas, name, -2))], 0.5f, 0.8f, 2, 0, true);

    public List<ChunkResident> Place(Vector2 origin, float width, CryptoRandom random)
    {
        var placed = new List<ChunkResident>();
        bool is_decor = random.NextDouble() < 0.5;
        float gap = 0;
        // Width is checked only where a section starts, so the last one may reach past it; a width
        // of zero gives an empty list.
        for (float x = 0; x < width; is_decor = !is_decor)
        {
            var at = origin + new Vector2(x, 0);
            if (is_decor)
            {
                float length = EngineRandom.Range(1f, 3f);
                var things = decor(at + new Vector2(0, decor_row), length, random);
                foreach (var thing in things)
                {
                    // Raises the thing in place, and must come before the callback, which works
                    // out the lantern's height from the raised tree.
                    thing.starting_position.Y += thing.def.h / 200;
                    if (!thing.def.sprite!.Name.Contains("tree_", StringComparison.Ordinal)) thing.starting_position.Y += EngineRandom.Range(-0.05f, 0.05f);
                    else if (hang_lantern?.Invoke(thing, random) is { } lantern) placed.Add(lantern);
                }
                placed.AddRange(things);
                // The gap drawn after a fence is used again here, so decor has the same space on
                // both sides; it is 0 before the first fence. A fence of 3 with a gap of 1.4 puts
                // decor at 4.4, and a length of 2 then moves x to 7.8 plus half of each outer
                // thing's width. The list must not be empty.
                x += gap + length + (things[0].def.w + things[^1].def.w) / 200;
            }
            else
            {
                float length = EngineRandom.Range(2.5f, 3.5f);
                var railing = fence(at + new Vector2(0, fence_row), length, random);
                foreach (var rock in rocks(at + new Vector2(0, rock_row), length, random))
                {
                    rock.starting_position.Y += rock.def.h / 200 + EngineRandom.Range(-0.05f, 0.1f);
                    placed.Add(rock);
                }
                placed.AddRange(railing);
                gap = 1 + (float)random.NextDouble();
                x += length + gap;
            }
        }
        return placed;
    }

    private static ChunkResidentDef Def(string atlas, string name, int sorting_layer) => ChunkGenerator.Def(atlas, name, 0, sorting_layer);
}
