/*
 * Turns the safe area from pixels into anchors, as shares of the screen: an edge at 120 of 2400
 * becomes 0.05. Work is done only when the area has changed.
 */
using Engine;

namespace Vostle;

/// <summary>Spans what no notch and no rounded corner hides.</summary>
public sealed class SafeAreaEnforcer : Component, IFrame
{
    private (int X, int Y, int Width, int Height) last_safe_area;

    /// <summary>
    /// Sets the anchors at creation, without waiting for a frame.
    /// </summary>
    protected override void Created() => Frame(0);

    public void Frame(float dt)
    {
        var area = App.SafeArea;
        if (area == last_safe_area) return;
        last_safe_area = area;
        float w = Screen.Width, h = Screen.Height;
        Get<Rectangle>()!.SetAnchors(new(area.X / w, area.Y / h), new((area.X + area.Width) / w, (area.Y + area.Height) / h));
    }
}
