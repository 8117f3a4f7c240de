using Engine;

namespace Vostle;

/// <summary>The buttons for far journeys, as a player sees them who can use them all.</summary>
public sealed class TravelHomeBench : SceneTest
{
    public override void Open()
    {
        TravelBench.MakeVeteran();
        BenchPage.OpenGame();
        Until("the signs are there", static () => Objects.Find<FastTravelUI>() != null);
    }
}

/// <summary>The question after the last map of a dimension.</summary>
public sealed class AscentBench : SceneTest
{
    public override void Open()
    {
        TravelBench.MakeVeteran();
        BenchPage.OpenGame(static () => Objects.Find<WorkArea>()!.GoToAscentConsentScene());
        Until("it is asked", static () => Objects.Find<AscentConsentScene>() != null);
    }
}

internal static class TravelBench
{
    /// <summary>Far enough for the tower, with something in the purse.</summary>
    public static void MakeVeteran()
    {
        var profile = VostleUtil.GetProfile();
        ReadyPlayer.Make(profile);
        profile.NoteMapReached(new(0, 62, WorldID.REGULAR));
        profile.data.furthest_outpost_reached_idx = new(0, 59, WorldID.REGULAR);
        (profile.data.gold, profile.data.gems, profile.data.tickets) = (48_213_950, 1284, 37);
    }
}
