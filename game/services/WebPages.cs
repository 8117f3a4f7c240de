using Engine;

namespace Vostle;

/// <summary>What the game opens in the browser.</summary>
public static class WebPages
{
    private const string site = "https://vostle.example", note = "address";
    private const float reading_time = 8, above = 30;

    public const string store = site + "/get";
    public const string terms = site + "/eula";
    public const string privacy = site + "/privacy-policy";
    public const string support = site + "/support.html";

    /// <summary>Where no browser opens, the player can take the address elsewhere.</summary>
    public static void Open(string address, QVButton button)
    {
        if (App.OpenAddress(address)) return;
        App.Clipboard = address;
        var screen = button.Owner.GetInParents<Canvas>()!.Owner;
        if (screen.Child(note) is { } earlier) Objects.Destroy(earlier);
        var text = Templates.Make<FloatyText>(Templates.Get("floaty_text"), button.Owner);
        text.Owner.Name = note;
        text.subject = button;
        text.ttl = reading_time;
        text.Get<Group>()!.TakesTouches = false;
        text.Init($"{address}\nCopied, for your browser");

        var place = text.Get<Rectangle>()!;
        place.Anchored = new(0, above);
        text.Owner.SetParent(screen, keepWorld: true);
        text.Place(place.Anchored);
    }
}
