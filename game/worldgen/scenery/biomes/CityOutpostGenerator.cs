/*
 * Lines a city outpost's street with stretches of wall and single alcoves in turn, and adds drains
 * and a flag. The field rows are built once and called again for each stretch of wall, with its
 * own start and length. Sections carries x from one section to the next and stops when it reaches
 * the map's width, so the last one may reach past it.
 */
using System.Numerics;
using Engine;

namespace Vostle;

public sealed class CityOutpostGenerator : ChunkGenerator
{
    private const string atlas = "city_outpost";
    /// <summary>
    /// Walls and alcoves share this height, so that they line up.
    /// </summary>
    private const float street = 1.335f;

    private readonly List<ChunkResidentDef> alcoves = Defs(atlas, 0, -10, "alcove_1", "alcove_2");
    /// <summary>
    /// Probability 1 leaves no wall out, and the negative spacing makes each overlap the one before
    /// by 0.01.
    /// </summary>
    private readonly Placement walls =
        ChunkGeneratorFuns.GetSpacedObjectsFun(Defs(atlas, 0, -10, "wall_tile_1", "wall_tile_3"), 1, -0.01f, -0.01f, street, true);
    private readonly Placement dumpsters =
        ChunkGeneratorFuns.GetSpacedObjectsFun(Defs(atlas, 0, -4, "dumpster_1", "dumpster_2", "dumpster_3", "trashbags"), 0.35f, 0.05f, 0.1f, 0.81f, true);

    public CityOutpostGenerator()
    {
        generators.Add(Sections);
        var drain = Defs(atlas, 0, -3, "drain");
        generators.Add(ChunkGeneratorFuns.GetSliceDistributionFun(9 * drain[0].w / 100, 0.5f, 0.44f, 0.44f, 0, 0, drain, true));
        AddOutpostFlag();
    }

    /// <summary>House fronts and archways take turns.</summary>
    private List<ChunkResident> Sections(Vector2 origin, float width, CryptoRandom random)
    {
        var placed = new List<ChunkResident>();
        bool is_wall = random.NextDouble() < 0.5;
        // The loop ends because every second section is a wall, which moves x on by 1.99 or more.
        for (float x = 0; x < width; is_wall = !is_wall)
        {
            if (!is_wall)
            {
                var alcove = Util.Choose(alcoves);
                placed.Add(new(alcove, ChunkGeneratorFuns.PixelAlign(origin + new Vector2(x + alcove.w / 200, street))));
                // The overlap hides the joint: an alcove of 150 pixels at x = 2 has its middle at
                // 2.75, and the next section starts at 3.49.
                x += alcove.w / 100 - 0.01f;
                continue;
            }
            float length = EngineRandom.Range(2f, 5f);
            var at = origin + new Vector2(x, 0);
            placed.AddRange(walls(at, length, random));
            foreach (var thing in dumpsters(at, length, random))
            {
                // Shifts only this piece: the row made it anew, while its definition is shared.
                // The sprite is there because these definitions come from pictures.
                if (thing.def.sprite!.Name.Contains("trashbags", StringComparison.Ordinal)) thing.starting_position.Y -= 0.1f;
                placed.Add(thing);
            }
            x += length - 0.01f;
        }
        return placed;
    }
}
