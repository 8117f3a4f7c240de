/*
 * Holds the tickets one map pays; AetherRewards builds one per floor and hands out fresh copies.
 */
namespace Vostle;

public sealed class AetherLevelRewards
{
    public long tickets;
}
