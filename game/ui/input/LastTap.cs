using Engine;

namespace Vostle;

/// <summary>Takes one tap of whoever was about to touch what has just gone by itself, so that it presses nothing below.</summary>
public sealed class LastTap : Component, IClick
{
    public void Click(in PointerEvent e) => Destroy(Owner);

    /// <summary>Where something still lies that is about to go.</summary>
    public static void Take(Rectangle leaving, SceneObject under, float seconds)
    {
        var place = Templates.Place(new("last_tap") { Rectangle.Middle(leaving.Width, leaving.Height), new Image { Color = Rgba.Clear, TakesTouches = true }, new LastTap() }, under);
        place.WorldPosition = EngineUtil.GetWorldCenter(leaving);
        Tweens.Later(seconds, () => Destroy(place)).Real().Bind(place);
    }
}
