using System.Numerics;
using Engine;

namespace Vostle;

public sealed class FloatyTextSpawner : Component
{
    public Template text_fab;
    public Canvas canvas;

    /// <summary>At a place in the interface camera's world.</summary>
    public void Spawn(string str, Vector2 trigger_loc) { }

    public SceneObject? SpawnUI(string str, Rectangle subject, Vector2 offset) => null;
}
