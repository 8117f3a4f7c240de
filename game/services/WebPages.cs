namespace Vostle;

/// <summary>What the game opens in the browser.</summary>
public static class WebPages
{
    private const string site = "https://vostle.example";

    public const string store = site + "/get";
    public const string terms = site + "/eula";
    public const string privacy = site + "/privacy-policy";
    public const string support = site + "/support.html";
}
