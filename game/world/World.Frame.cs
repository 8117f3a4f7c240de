using Engine;

namespace Vostle;

public partial class World
{
    // Kept from frame to frame: a steady fight allocates nothing.
    private readonly List<WorldCharacter> train = [], by_speed = [];

    /// <summary>
    /// The leader moves; the player's monsters step, the fastest attacker first; the followers move; then each enemy steps and moves,
    /// the front ones first. Whoever dies meanwhile stays in the list that is being walked.
    /// </summary>
    public void Frame(float dt)
    {
        Line(CharacterAllegiance.PLAYER);
        if (train.Count > 0)
        {
            train[^1].locomotion?.Step(dt);
            by_speed.Clear();
            by_speed.AddRange(train);
            by_speed.StableSort(static character => character.GetAttackSpeed());
            for (int i = by_speed.Count - 1; i >= 0; i--) by_speed[i].Step(dt);
            for (int i = train.Count - 2; i >= 0; i--)
                if (!train[i].has_died) train[i].locomotion?.Step(dt);
        }

        Line(CharacterAllegiance.MONSTER);
        for (int i = train.Count - 1; i >= 0; i--)
        {
            train[i].Step(dt);
            if (!train[i].has_died) train[i].locomotion?.Step(dt);
        }
    }

    /// <summary>The bodies of one side, the hindmost first.</summary>
    private void Line(CharacterAllegiance allegiance)
    {
        train.Clear();
        foreach (var character in characters)
            if (character.allegiance == allegiance) train.Add(character);
        train.StableSort(static character => -(float)(character.party?.GetIndex(character) ?? int.MaxValue));
    }
}
