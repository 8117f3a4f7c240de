using Engine;
using Vostle;

namespace Tests;

/// <summary>Every page fits the smallest screen, where one unit of the shop is two pixels.</summary>
public sealed class SmallShopTests
{
    private static readonly string? folder = Environment.GetEnvironmentVariable("VOSTLE_PICTURES");

    public static TheoryData<string> Pages => [.. SceneTest.AllIn(typeof(Game).Assembly).OfType<ShopBench>().Select(static page => page.Name)];

    [Theory]
    [MemberData(nameof(Pages))]
    public void Everything_can_be_read_on_a_small_screen(string name)
    {
        using var host = Host.Headless(size: (360, 640));
        Game.Prepare();
        SceneTest.AllIn(typeof(Game).Assembly).Single(page => page.Name == name).Run(host);
        host.Run(2);
        if (folder != null) host.Shot().Save(Path.Combine(folder, name + ".png"));
        Assert.Null(CrookedPixels.Find());
    }
}
