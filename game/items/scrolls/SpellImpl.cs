using Engine;

namespace Vostle;

/// <summary>Strikes every enemy ahead of the party at once.</summary>
public abstract class SpellImpl : InstantItemImpl
{
    protected const float reach = 100;
    private const float boss_share = 0.25f;

    public override void Activate(Action<bool> on_complete)
    {
        bool can_seek = VostleUtil.GetPlayScene()?.GetPlayerParty() is { } party && !party.GetIsDead() && VostleUtil.GetWorld() != null && party.GetTail() != null;
        if (can_seek)
            foreach (var target in FindTargets(VostleUtil.GetPlayScene()!.GetPlayerParty()!)) Strike(target);
        on_complete(can_seek);
    }

    public bool IsAnybodyInReach => VostleUtil.GetPlayScene()?.GetPlayerParty() is { } party && party.GetTail() != null && FindTargets(party).Count > 0;

    protected virtual List<WorldCharacter> FindTargets(WorldParty party) => Ahead(party.GetTail()!, party.GetDirection(), reach);

    protected abstract void Strike(WorldCharacter target);

    internal static List<WorldCharacter> Ahead(WorldCharacter origin, int direction, float distance) =>
        origin.GetCharactersInDirection(direction, distance).FindAll(character => character.allegiance == CharacterAllegiance.MONSTER);

    /// <summary>So much of its full health; a boss suffers a quarter.</summary>
    protected static float ShareOf(WorldCharacter target, float damage_percent) =>
        damage_percent * (target.IsEnemyBoss() ? boss_share : 1) * target.GetMaxHP();

    protected static Sprite? Icon(string name) => AtlasProvider.Get("characters_atlas", name);
}
