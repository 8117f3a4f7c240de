using Engine;

namespace Vostle;

/// <summary>Where the game's own server is: inside the game, unless the environment names another.</summary>
public static class Gateway
{
    /// <summary>A name that no network knows.</summary>
    private const string Inside = "gateway.invalid";

    public static string ApiKey => Environment.GetEnvironmentVariable("VOSTLE_API_KEY") ?? "";

    /// <summary>What is sent to it leaves this computer.</summary>
    public static bool IsOutside => Environment.GetEnvironmentVariable("VOSTLE_GATEWAY") is { Length: > 0 } place && !Path.IsPathFullyQualified(place);

    /// <summary>Other computers may reach it, too.</summary>
    public static bool IsShared => Environment.GetEnvironmentVariable("VOSTLE_GATEWAY") is { Length: > 0 };

    /// <summary>The full address of one of its paths. In place of an address, the environment may name a folder that several games share.</summary>
    public static string Endpoint(string path)
    {
        string outside = Environment.GetEnvironmentVariable("VOSTLE_GATEWAY") ?? "";
        if (IsOutside) return outside.TrimEnd('/') + path;
        Web.Serve(Inside, new LocalGateway(outside != "" ? new DiskFiles(outside) : Storage.Files));
        return "https://" + Inside + path;
    }
}
