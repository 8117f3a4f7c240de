using Engine;
using Vostle;

namespace Tests;

/// <summary>A duel in which the player has items.</summary>
public abstract class ItemStage : DuelStage
{
    /// <summary>Two on each side, the player's healthy.</summary>
    protected void MeetWithItems(long hp = 1000, CharacterPersonality foes = kind)
    {
        Meet(2, 2, hp, foes);
        Templates.Place(new("play") { new PlayScene { Enabled = false, player_party = ours, world = World } });
    }

    /// <summary>Whether it took effect; none when it never said so.</summary>
    protected static (IItemImpl Effect, bool? Success) Use(ItemType type)
    {
        bool? success = null;
        var impl = ItemImplFactory.Get(type);
        impl.Activate(result => success = result);
        return (impl, success);
    }

    protected static void Pass(float seconds, params IItemImpl[] effects)
    {
        for (int i = 0; i < (int)MathF.Round(seconds * 4); i++)
            foreach (var effect in effects) effect.Step(0.25f);
    }
}
