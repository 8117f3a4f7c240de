using Engine;

namespace Vostle;

/// <summary>What lies behind texts and icons. Each fills its rectangle.</summary>
public static class Skin
{
    /// <summary>A loose card on a panel. A rarity colours its upper edge.</summary>
    public static Image Card(CharacterRarity rarity = CharacterRarity.NONE) => Of(CardName(rarity));

    public static string CardName(CharacterRarity rarity) => rarity == CharacterRarity.NONE ? "card" : "card_" + NameOf(rarity);

    /// <summary>An entry of a list.</summary>
    public static Image Row() => Of("row");

    /// <summary>Looks sunk: empty places, notes, text fields.</summary>
    public static Image Hollow() => Of("hollow");

    public static Image Plaque() => Of("plaque");

    /// <summary>A plate for texts over the world, which shines through a little.</summary>
    public static Image WorldPlate() => Of("world_plate");

    public static Image Paper() => Of("bubble");

    public static Image Sticker() => Of("sticker");

    /// <summary>The ring around what is chosen.</summary>
    public static Image Ring() => Of("ring_cream");

    /// <summary>The ring around what is current.</summary>
    public static Image GoldRing() => Of("ring_gold");

    /// <summary>The wooden frame around everything. Its wood changes with the biome, like that of the next three.</summary>
    public static Image Panel() => new BiomeImage("panel") { TakesTouches = true };

    /// <summary>A sunk place with a rim, for one thing.</summary>
    public static Image Well() => new BiomeImage("well");

    public static Image Planks() => new BiomeImage("planks");

    public static Image Beam() => new BiomeImage("beam");

    /// <summary>The sky and hills behind a monster.</summary>
    public static Image Window() => new BiomeImage("window");

    public static Image Fill(Rgba color) => new() { Color = color };

    public static Image Of(string name) => new() { Sprite = Sprite(name) };

    public static Sprite Sprite(string name) => Sprites.Get("gui_atlas", name) ?? throw new KeyNotFoundException($"there is no picture \"{name}\"");

    /// <summary>The pictures that stand for any monster of a rarity, by the rarity's number.</summary>
    public static List<Sprite> RarityTabs() =>
        [.. Enum.GetValues<CharacterRarity>().Where(rarity => rarity >= 0).Select(rarity => Sprite("rarity_tab_" + NameOf(rarity)))];

    public static string NameOf(CharacterRarity rarity) => rarity.ToString().ToLowerInvariant();
}
