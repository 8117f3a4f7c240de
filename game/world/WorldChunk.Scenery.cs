/*
 * Keeps a map's list of resident_views; GenerateScenery adds nothing to it.
 */
using Engine;

namespace Vostle;

public partial class WorldChunk
{
    public readonly List<SceneObject> resident_views = [];

    public void GenerateScenery() { }
}
