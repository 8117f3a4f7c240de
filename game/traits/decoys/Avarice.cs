using Engine;

namespace Vostle;

/// <summary>Every plain hit that it takes behind the leader heals its whole party.</summary>
public sealed class Avarice : Decoy
{
    protected override float GetChance() => GetHelper<AvariceHelper>().GetChance(instance);

    protected override void Answer(WorldCharacter owner, WorldParty party, WorldCharacter attacker)
    {
        using var all = Snapshot.Of(party.GetViewMembers());
        foreach (var member in all) owner.Heal(member, (long)(GetHelper<AvariceHelper>().GetHealAmount(instance) * member.GetMaxHP()), TraitID.AVARICE);
    }
}

public sealed class AvariceHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    /// <summary>The part of its health that each companion gets back.</summary>
    public float GetHealAmount(TraitInstance instance) => 0.2f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealAmount(instance)),
    };
}
