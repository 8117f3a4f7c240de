namespace Vostle;

/// <summary>A scroll that kills the nearest enemies at once, of equally near ones the strongest. Nobody is credited with their death.</summary>
public sealed class BanishSpellImpl(int num_to_banish) : InstantItemImpl
{
    /// <summary>How far the scroll reaches ahead of the party's leader, in local units.</summary>
    private const float reach = 2;

    public readonly int num_to_banish = num_to_banish;

    public override void Activate(Action<bool> on_complete)
    {
        var party = VostleUtil.GetPlayScene()?.GetPlayerParty();
        var banished = party == null || party.GetIsDead() || party.GetLeader() is not { } leader ? [] : FindTargets(leader, party.GetDirection());
        foreach (var target in banished) target.PrettyDie(null);
        on_complete(banished.Count > 0);
    }

    private List<WorldCharacter> FindTargets(WorldCharacter leader, int direction) =>
    [
        .. SpellImpl.Ahead(leader, direction, reach)
            .Where(target => !target.IsEnemyBoss() && target.IsAlive())
            .OrderBy(target => target.party?.GetCarIdx(0)?.Owner.X ?? float.PositiveInfinity)
            .ThenByDescending(target => target.instance.GetRV())
            .Take(num_to_banish),
    ];

    public override Dictionary<string, object> GetDescriptionParams() => new() { ["amount"] = num_to_banish.ToString() };
}
