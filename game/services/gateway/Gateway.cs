using Engine;

namespace Vostle;

/// <summary>Where the game's own server is: inside the game, unless the environment names another.</summary>
public static class Gateway
{
    /// <summary>A name that no network knows.</summary>
    private const string Inside = "gateway.invalid";

    public static string ApiKey => Environment.GetEnvironmentVariable("VOSTLE_API_KEY") ?? "";

    /// <summary>The full address of one of its paths.</summary>
    public static string Endpoint(string path)
    {
        if (Environment.GetEnvironmentVariable("VOSTLE_GATEWAY") is { Length: > 0 } outside) return outside.TrimEnd('/') + path;
        Web.Serve(Inside, new LocalGateway(Storage.Files));
        return "https://" + Inside + path;
    }
}
