using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Keeps a part of the interface over something in the world.</summary>
public sealed class UIWorldFollower : Component, IFrame
{
    public SceneObject? to_follow;
    public Vector2 offset;

    public void Frame(float dt)
    {
        if (!to_follow.Exists() || EngineUtil.GetMainCamera() is not { } camera) return;
        Get<Rectangle>()!.Anchored = EngineUtil.WorldToCanvas(camera, Owner.Parent!.Get<Rectangle>()!, to_follow.WorldPosition) + offset;
    }
}
