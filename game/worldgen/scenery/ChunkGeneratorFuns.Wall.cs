/*
 * Builds the generator for a wall with fences before it and notices on the fences. The wall is
 * laid first and measured; then either one fence runs along the whole of it, or two fences leave
 * gaps at both ends and between them. Fence and Post append to the same list the wall is in, and
 * the measured span of each fence decides where its notices may go.
 */
using System.Numerics;
using Engine;

namespace Vostle;

public static partial class ChunkGeneratorFuns
{
    /// <summary>A wall, the fences before it, and what is posted on them.</summary>
    public sealed class FencedWallParams
    {
        public ChunkResidentDef left_wall, right_wall, left_fence, middle_fence, right_fence;
        /// <summary>
        /// Needs at least one piece, because the row reads the first to work out how many fit.
        /// </summary>
        public List<ChunkResidentDef> middle_walls = [];
        public List<ChunkResidentDef> notice_defs = [];
        /// <summary>
        /// Shifts wall and fences together. Notices are placed from the origin's height and don't
        /// follow it.
        /// </summary>
        public float y_offset;
        /// <summary>No wall has any.</summary>
        public float right_padding;
    }

    private const float notice_probability = 0.075f;
    /// <summary>In local units: how far the fence stands above the wall's foot, and the lowest and highest place of a notice.</summary>
    private const float fence_height = 0.36f, notice_min = 1.135f, notice_max = 1.235f;

    public static Placement GetFencedWallGenerator(FencedWallParams parms) => (origin, width, random) =>
    {
        float middle = parms.middle_fence.w / 100, left = parms.left_fence.w / 100, right = parms.right_fence.w / 100;
        var placed = Get3SliceGenerator(parms.left_wall, parms.middle_walls, parms.right_wall, parms.y_offset, true, true)(origin, width, random);
        // Has to be measured before a fence is added, as Span takes in the whole list.
        float wall = Span(placed);
        if (EngineRandom.Range(1, 3) == 1)
        {
            float span = Fence(origin, width, full_coverage: true, left_to_right: true).span;
            // Keeps two middle pieces clear at either end: with a middle of 0.5 and a span of 12,
            // the stretch runs from 1 to 11.
            Post(parms.notice_defs, 2 * middle, span - 4 * middle);
            return placed;
        }

        float least = 2 * left + middle, half = middle / 2;
        float gap = EngineRandom.Range(0f, 1f), gap_2 = EngineRandom.Range(0f, 1f), room = wall - gap - gap_2;
        // Leaves the second fence its least length and half a middle piece between the two: with a
        // room of 11, least 1.4 and half 0.3, the first is drawn from 1.4 to 9.3.
        float first = Fence(origin + new Vector2(gap, 0), EngineRandom.Range(least, room - (least + half)), false, true).span;
        Post(parms.notice_defs, gap + 2 * middle, first - right / 2 - 2 * middle);
        var (start, second) = Fence(origin + new Vector2(wall - gap_2, 0), EngineRandom.Range(least, room - first - half), false, false);
        // Only plain sprites are posted here, no templates. Fence returns a place on the map, so
        // the origin is taken off again.
        Post([.. parms.notice_defs.Where(static d => d.template == null)], start - origin.X + left / 2, second - left / 2 - 2 * middle);
        return placed;

        (float left, float span) Fence(Vector2 at, float length, bool full_coverage, bool left_to_right)
        {
            var lay = Get3SliceGenerator(
                parms.left_fence, [parms.middle_fence], parms.right_fence, parms.y_offset + fence_height, full_coverage, left_to_right);
            var fence = lay(at, length, random);
            placed.AddRange(fence);
            return (fence.Min(static r => r.starting_position.X - r.def.w / 200), Span(fence));
        }

        // Posts notices twice over the same stretch, which doubles their number.
        void Post(List<ChunkResidentDef> notices, float x, float length)
        {
            var post = GetSliceDistributionFun(middle / 2, notice_probability, notice_min, notice_max, 0, middle / 2, notices, false);
            for (int i = 0; i < 2; i++) placed.AddRange(post(origin + new Vector2(x, 0), length, random));
        }
    };

    private static float Span(List<ChunkResident> row) =>
        row.Max(static r => r.starting_position.X + r.def.w / 200) - row.Min(static r => r.starting_position.X - r.def.w / 200);
}
