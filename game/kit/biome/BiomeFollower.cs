using Engine;

namespace Vostle;

/// <summary>Shows something else in each family of biomes.</summary>
public abstract class BiomeFollower : Component, IFrame
{
    private int shown_family = -1;

    /// <summary>The family of the map on which the party is. The world sets it.</summary>
    public static int CurrentFamily { get; set; }

    protected override void TurnedOn() => Sync();

    public void Frame(float dt) => Sync();

    private void Sync()
    {
        if (CurrentFamily != shown_family && Apply(CurrentFamily)) shown_family = CurrentFamily;
    }

    /// <summary>Takes the look of a family of biomes. False when there is none: the old look stays, and the next frame tries again.</summary>
    protected abstract bool Apply(int family);
}
