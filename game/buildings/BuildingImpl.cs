namespace Vostle;

/// <summary>What a standing building does by itself.</summary>
public abstract class BuildingImpl
{
    public virtual void Step(float dt) { }

    /// <summary>True when the game goes to the background, false when it comes back.</summary>
    public virtual void Pause(bool pause) { }
}
