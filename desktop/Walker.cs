using Engine;
using Vostle;

namespace Desktop;

/// <summary>Plays while nobody watches: sends a party that rests at home out again.</summary>
internal sealed class Walker
{
    /// <summary>Seconds that the party rests before it is sent out.</summary>
    private const double Rest = 2;

    private double restsSince = double.NaN;

    public void Step()
    {
        var scene = VostleUtil.GetPlayScene();
        bool isResting = scene is { IsPartyFree: true } && scene.GetPlayerParty() is { party_is_moving: false } party && party.GetLeader() != null
            && scene.world.GetCurrentChunk()?.idx.IsHome() == true;
        if (!isResting) restsSince = double.NaN;
        else if (double.IsNaN(restsSince)) restsSince = Clock.Now;
        else if (Clock.Now - restsSince >= Rest) scene!.GetPlayerParty()!.Move(1);
    }
}
