using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Where numbers and texts float that belong to something in the world.</summary>
public static class FloatingTexts
{
    /// <summary>Canvas units from the top of the screen down to the end of the buttons. Numbers and bars stay below.</summary>
    public const float buttons_end = 53;

    private static SceneObject? container;

    static FloatingTexts() => Host.OnReset(static () => container = null);

    public static SceneObject Container => container.OrNone() ?? (container = Objects.FindName("floating_text_container"))!;

    /// <summary>Takes away all that speaks of a map which the party has left.</summary>
    public static void Clear()
    {
        if (!container.Exists()) return;
        using var texts = Snapshot.Of(container.Children);
        foreach (var text in texts) Pool.Return(text);
    }

    /// <summary>The place of something in the world, seen from the container's middle.</summary>
    public static Vector2 PlaceOf(SceneObject x) =>
        EngineUtil.WorldToCanvas(EngineUtil.GetMainCamera()!, Container.Get<Rectangle>()!, x.WorldPosition);
}
