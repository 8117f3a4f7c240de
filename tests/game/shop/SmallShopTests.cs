using Engine;
using Vostle;

namespace Tests;

/// <summary>Every page fits the smallest screen, too. With a folder in VOSTLE_PICTURES, each leaves its picture there.</summary>
public sealed class SmallShopTests
{
    private static readonly string? folder = Environment.GetEnvironmentVariable("VOSTLE_PICTURES");

    private static IEnumerable<ShopBench> All => SceneTest.AllIn(typeof(Game).Assembly).OfType<ShopBench>();

    public static TheoryData<string> Names => [.. All.Select(static page => page.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Everything_can_be_read_on_a_small_screen(string name)
    {
        using var host = Host.Headless(size: (360, 640));
        Game.Prepare();
        try { All.Single(page => page.Name == name).Run(host); }
        finally
        {
            if (folder != null) host.Shot().Save(Path.Combine(folder, name + ".png"));
        }
    }
}
