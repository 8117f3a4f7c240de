using Engine;

namespace Tests;

public sealed class SceneTestTests
{
    private sealed class TornBench : SceneTest
    {
        public string culprit = "";

        public override void Open() => Check("all is whole", () => culprit);
    }

    [Fact]
    public void A_check_that_fails_names_the_culprit()
    {
        using var host = Host.Headless();
        new TornBench().Run(host);
        var failure = Assert.Throws<InvalidOperationException>(() => new TornBench { culprit = "the left sleeve" }.Run(host));
        Assert.Equal("Torn: \"all is whole\": the left sleeve", failure.Message);
    }
}
