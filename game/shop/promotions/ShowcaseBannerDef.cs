using Engine;

namespace Vostle;

/// <summary>A picture on the shop's first page that leads to another one.</summary>
/// <param name="product_id">It shows only while this can be bought; empty for none.</param>
/// <param name="destination">"deals", "potions", "magic", "home", "characters" or "sets_and_singles".</param>
public sealed record ShowcaseBannerDef(string product_id, Sprite sprite, string destination);
