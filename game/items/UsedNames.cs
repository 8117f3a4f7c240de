using Engine;

namespace Vostle;

/// <summary>What was just used: whoever tries something wants to know what it was. It stands in the sky, above the team's heads, and gives way to large words.</summary>
public sealed class UsedNames : Component, IFrame
{
    private readonly SceneObject?[] lines = new SceneObject?[UsedNamesTemplate.lines];
    private int next;

    public Template name_fab;
    public Moments? moments;

    public bool IsShown => Owner.Children.Count > 0;

    public void Frame(float dt) => Get<Group>()!.Alpha = moments?.IsOverUsedNames == true ? 0 : 1;

    /// <summary>Each keeps its line when an earlier one goes.</summary>
    public void Tell(string name)
    {
        if (!IsShown) next = 0;
        Destroy(lines[next]);
        var text = Templates.Make<FloatyText>(name_fab, Owner);
        text.Get<Rectangle>()!.Y = -next * UsedNamesTemplate.line_height;
        text.Init(name);
        lines[next] = text.Owner;
        next = (next + 1) % lines.Length;
    }
}
