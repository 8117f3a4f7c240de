using Engine;
using Vostle;

namespace Tests;

public sealed class Scratch2Tests
{
    [Fact]
    public void Faults()
    {
        string log = "";
        foreach (string name in new[] { "GuideBasics", "GuideMonsters", "GuideCoreTraits", "GuideTraits", "GuideItems", "GuideScrolls", "Starter", "Consent", "ConsentOptOut" })
        {
            using var host = Host.Headless();
            Game.Prepare();
            SceneTest.AllIn(typeof(Game).Assembly).Single(scene => scene.Name == name).Open();
            host.Run(3);
            log += $"{name}: {CrookedPixels.Find()}\n   {string.Join("\n   ", Legibility.Find(Objects.FindName("root_canvas")).Concat(Legibility.Find(Objects.FindName("lower"))))}\n";
        }
        File.WriteAllText("/tmp/first/faults.txt", log);
    }
}
