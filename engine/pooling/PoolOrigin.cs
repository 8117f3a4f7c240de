using System.Numerics;

namespace Engine;

/// <summary>What the pool has made an object of, and how it stood under its parent when it was new.</summary>
internal sealed class PoolOrigin(Template template, SceneObject x)
{
    private readonly (Vector2 Place, Vector2 Scale, float Rotation, float Z) stand = (x.Rect?.Anchored ?? x.Position, x.Scale, x.Rotation, x.Z);
    private readonly (float Alpha, bool TakesTouches, bool Interactable)? group = x.Group is { } g ? (g.Alpha, g.TakesTouches, g.Interactable) : null;

    public Template Template => template;

    public void Renew(SceneObject x)
    {
        if (x.Rect is { } rect) rect.Anchored = stand.Place;
        else x.Position = stand.Place;
        (_, x.Scale, x.Rotation, x.Z) = stand;
        if (group is { } first && x.Group is { } now) (now.Alpha, now.TakesTouches, now.Interactable) = first;
    }
}
