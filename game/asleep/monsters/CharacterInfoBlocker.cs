using Engine;

namespace Vostle;

/// <summary>Covers parts of a monster's page, so that nothing below can be touched.</summary>
public sealed class CharacterInfoBlocker : Component
{
    public SceneObject left;
    public SceneObject middle;
    public SceneObject top;

    public void SetBlocking(bool val) => left.Active = middle.Active = top.Active = val;

    public void BlockLeft(bool val) => left.Active = val;

    public void BlockMiddle(bool val) => middle.Active = val;

    public void BlockTop(bool val) => top.Active = val;
}
