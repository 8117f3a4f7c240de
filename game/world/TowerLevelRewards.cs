/*
 * Carries characters, gold and gems as plain data, empty at first.
 */
namespace Vostle;

public sealed class TowerLevelRewards
{
    public List<CharacterPersonality> characters = [];
    public long gold;
    public long gems;
}
