/*
 * Turns positions into tile numbers and back, and finds characters by tile, radius or direction.
 * Tile 0 is centred on x = 0.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Monsters stand on tiles along the x axis, all in the world's own coordinates.</summary>
public partial class World
{
    public const float tile_width = 0.3f;

    public int GetNearestTileIdx(Vector2 position)
    {
        // The cast cuts towards zero, so half a tile is added away from zero: -0.2 gives -0.35 /
        // 0.3, tile -1.
        int sign = position.X >= 0 ? 1 : -1;
        return (int)((sign * 0.5f * tile_width + position.X) / tile_width);
    }

    public Vector2 GetTileCenter(int idx) => new(tile_width * idx, 0);

    public Vector2 GetNearestTileCenter(Vector2 position) => GetTileCenter(GetNearestTileIdx(position));

    public List<WorldCharacter> GetCharactersInTile(int idx) =>
        characters.FindAll(character => character.Exists() && GetNearestTileIdx(character.Owner.Position) == idx);

    public List<WorldCharacter> GetCharactersInRadius(WorldCharacter character, float radius) =>
        characters.FindAll(other => other != character && Vector2.Distance(other.Owner.Position, character.Owner.Position) <= radius);

    public List<WorldCharacter> GetCharactersInDirection(WorldCharacter character, int direction, float distance) =>
        characters.FindAll(other =>
        {
            float dx = other.Owner.X - character.Owner.X;
            // Direction is 1 or -1; one standing at the same x counts as 1.
            return other != character && (dx >= 0 ? 1 : -1) == direction && Math.Abs(dx) <= distance;
        });
}
