/*
 * Runs three bench scenes to their end on a headless host; Single fails unless exactly one scene
 * has the name.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class FightBenchTests
{
    [Theory]
    [InlineData("Fight")]
    [InlineData("Boss")]
    [InlineData("Attack")]
    public void A_bench_fight_runs_to_its_end(string name)
    {
        using var host = Host.Headless();
        SceneTest.AllIn(typeof(Game).Assembly).Single(scene => scene.Name == name).Run(host);
    }
}
