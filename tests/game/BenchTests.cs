using Engine;
using Vostle;

namespace Tests;

/// <summary>Everything that can be opened on the bench works without anybody looking.</summary>
public sealed class BenchTests
{
    public static TheoryData<string> Names => [.. SceneTest.AllIn(typeof(Game).Assembly).Select(static scene => scene.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Runs(string name)
    {
        using var host = Host.Headless(date: GameFixture.quiet_day);
        Game.Prepare();
        var scene = SceneTest.AllIn(typeof(Game).Assembly).Single(scene => scene.Name == name);
        scene.Run(host);
        string wrong = ScreenTexts.FindWrong(scene);
        Assert.True(wrong == "", wrong);
        // Bare worlds do without most of it.
        if (VostleUtil.GetPlayScene() != null) Assert.Empty(OpenFields.Find());
        if (scene is ScreenBench) Assert.Empty(UnseenButtons.Find(host));
    }
}
