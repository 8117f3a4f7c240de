using Engine;

namespace Vostle;

/// <summary>A strong party claims the first outpost and goes on to where the monsters are rarer.</summary>
public sealed class JourneyBench : SceneTest
{
    private const int first_outpost = 5;

    private static WorldChunkIndex Place => VostleUtil.GetWorld()!.GetCurrentChunk()!.idx;

    public override void Open()
    {
        BenchPage.OpenGame(static () =>
        {
            foreach (var one in VostleUtil.GetProfile().data.character_inventory) one.SetLevel(500);
        });
        Until("the party is there", static () => VostleUtil.GetPlayScene() is { IsPartyFree: true } scene && scene.GetPlayerParty()?.GetLeader() != null);
        Step("to the outpost", static () => Travel(first_outpost));
        Until("its flag is raised", static () => VostleUtil.GetProfile().data.furthest_outpost_reached_idx.distance_idx == first_outpost, 200);
        Until("the next map is entered", static () => Place.distance_idx == first_outpost + 1, 30);
        Until("the player is told", static () => Objects.Find<SystemMessages>()!.Owner.Children.Count == 1, 2);
        Until("two maps further", static () => Place.distance_idx == first_outpost + 3, 400);
    }

    private static void Travel(int distance) =>
        VostleUtil.GetPlayScene()!.world_generator.TransitionToChunkIdx(new(0, distance, WorldID.REGULAR), 1, null, null, null);
}
