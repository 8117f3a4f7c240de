using Engine;

namespace Vostle;

/// <summary>A scroll that strikes every enemy ahead of the party at once.</summary>
public abstract class SpellImpl : InstantItemImpl
{
    /// <summary>How far a scroll reaches ahead of the party, in local units.</summary>
    protected const float reach = 100;
    /// <summary>The part of a scroll's damage that a boss suffers.</summary>
    private const float boss_share = 0.25f;

    public override void Activate(Action<bool> on_complete)
    {
        var party = Party;
        if (party != null)
            foreach (var target in FindTargets(party)) Strike(target);
        on_complete(party != null);
    }

    public bool IsAnybodyInReach => Party is { } party && FindTargets(party).Count > 0;

    /// <summary>The player's party, or none when nobody of it stands.</summary>
    private static WorldParty? Party =>
        VostleUtil.GetPlayScene()?.GetPlayerParty() is { } party && !party.GetIsDead() && party.GetTail() != null ? party : null;

    protected virtual List<WorldCharacter> FindTargets(WorldParty party) => Ahead(party.GetTail()!, party.GetDirection(), reach);

    protected abstract void Strike(WorldCharacter target);

    internal static List<WorldCharacter> Ahead(WorldCharacter origin, int direction, float distance) =>
        origin.GetCharactersInDirection(direction, distance).FindAll(character => character.allegiance == CharacterAllegiance.MONSTER);

    /// <summary>The damage that takes the given share of the target's full health, or less of a boss's.</summary>
    protected static float ShareOf(WorldCharacter target, float damage_percent) =>
        damage_percent * (target.IsEnemyBoss() ? boss_share : 1) * target.GetMaxHP();

    protected static Sprite? Icon(string name) => AtlasProvider.Get("characters_atlas", name);
}
