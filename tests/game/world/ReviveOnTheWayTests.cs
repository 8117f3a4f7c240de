using Engine;
using Vostle;

namespace Tests;

public sealed class ReviveOnTheWayTests : JourneyStage
{
    /// <summary>The team leaves the map before or after the choice.</summary>
    [Theory]
    [InlineData(-0.2f)]
    [InlineData(0)]
    [InlineData(0.4f)]
    public void Whoever_is_revived_between_two_maps_arrives(float delay)
    {
        Travel(At(2));
        var fallen = Party.members[^1];
        fallen.TakeDamage(new(1e18f, DamageType.NONE, DamageElement.NONE) { is_unavoidable = true }, false, false, null);
        host.Run(1);
        Assert.Equal(0, fallen.instance.hp);
        if (delay >= 0)
        {
            PassTheEnd();
            host.Run(delay);
        }
        bool? is_used = null;
        new RevivePotionImpl().Activate(success => is_used = success);
        host.Run(0.3f);
        host.Tap(Objects.Find<Inventory>()!.grid.Shown[0]);
        host.Run(0.1f);
        Assert.Equal((true, true), (is_used, fallen.instance.hp > 0));
        if (delay < 0)
        {
            host.Run(-delay);
            PassTheEnd();
        }
        Assert.True(host.RunUntil(static () => Map.idx == At(3) && HasParty, 10));
        host.Run(0.5f);
        Assert.True(fallen.instance.hp > 0);
        Assert.Contains(Party.members, member => member.instance == fallen.instance);
    }
}
