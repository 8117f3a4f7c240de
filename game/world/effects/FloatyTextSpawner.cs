using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Makes the short notices that pop up on the play screen.</summary>
public sealed class FloatyTextSpawner : Component
{
    public Template text_fab;
    public Canvas canvas;

    /// <summary>Shows a notice at a place in the interface camera's world, but never beyond the screen's edge.</summary>
    public void Spawn(string str, Vector2 trigger_loc, Component? subject = null)
    {
        var text = Templates.Make<FloatyText>(text_fab, canvas.Owner);
        text.subject = subject;
        text.Init(str);
        text.Place(EngineUtil.WorldToCanvas(EngineUtil.GetGUICamera()!, canvas.Get<Rectangle>()!, trigger_loc));
    }

    /// <summary>Shows a notice beside something of the interface, whose later moves it doesn't follow.</summary>
    public SceneObject? SpawnUI(string str, Rectangle subject, Vector2 offset)
    {
        var text = Templates.Make<FloatyText>(text_fab, subject.Owner);
        var place = text.Get<Rectangle>()!;
        place.Anchored = offset;
        text.Owner.SetParent(canvas.Owner, keepWorld: true);
        text.subject = subject;
        text.Init(str);
        text.Place(place.Anchored);
        return text.Owner;
    }
}
