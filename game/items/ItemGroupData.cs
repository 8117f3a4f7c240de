namespace Vostle;

/// <summary>A chapter of items in the player's guide.</summary>
public sealed record ItemGroupData(string name, string description, IReadOnlyList<ItemType> item_ids);
