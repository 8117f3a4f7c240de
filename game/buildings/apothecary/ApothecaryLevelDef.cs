namespace Vostle;

/// <summary>What the apothecary makes.</summary>
/// <param name="level">It holds from the building's level after this one.</param>
/// <param name="duration">Of a batch of potions, in seconds.</param>
/// <param name="size">0 small, 1 medium, 2 large.</param>
/// <param name="scroll_duration">-1 while no scrolls are made.</param>
/// <param name="scroll_size">0 lesser, 1 greater.</param>
public sealed record ApothecaryLevelDef(int level, double duration, int size, int quantity, double scroll_duration, int scroll_size, int scroll_quantity);
