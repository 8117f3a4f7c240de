using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A short text that rises from something in the world.</summary>
public sealed class DamageTextCharacter : Component
{
    public float ttl;
    public float distance;
    public Action? on_complete;

    public void SpawnAbove(SceneObject originator, Vector2 offset, float ttl, float distance, Action? on_complete) { }
}
