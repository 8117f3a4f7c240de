using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>One number above a fighter.</summary>
public sealed class DamageView : Component
{
    public Label text;
    /// <summary>Its first three children show the traits behind the hit.</summary>
    public SceneObject trait_icon_container;
    public float ttl;
    public float distance;
    public Action? on_complete;

    public void Init(DamageViewData data, float ttl, float distance, Action? on_complete) { }

    public void SpawnAbove(DamageViewData damage_data, SceneObject originator, Vector2 offset, float ttl, float distance, Action? on_complete) { }
}
