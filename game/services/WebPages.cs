using Engine;

namespace Vostle;

/// <summary>What the makers have to say. Where they have a web site, the browser opens it; else the game shows its own pages.</summary>
public static class WebPages
{
    private static string Site => Environment.GetEnvironmentVariable("VOSTLE_SITE") ?? "";

    public static void OpenStore() => App.OpenAddress(Site + "/get");

    public static void OpenTerms() => Open("/eula", 0);

    public static void OpenPrivacy() => Open("/privacy-policy", 1);

    public static void OpenSupport() => Open("/support.html", 2);

    private static void Open(string address, int page)
    {
        if (App.OpenAddress(Site + address)) return;
        var papers = Templates.Make<PlayersGuideOverlay>(Templates.Get("papers"), EngineUtil.GetRootCanvas()!.Owner);
        papers.Init(null);
        papers.tabbed_interface.Init(page);
    }
}
