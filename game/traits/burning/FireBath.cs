using Engine;

namespace Vostle;

/// <summary>Sets the whole enemy party on fire, and its own party warms itself by it.</summary>
public sealed class FireBath : Arsonist
{
    /// <summary>One stab more than other fires.</summary>
    protected override int GetNumStabs() => base.GetNumStabs() + 1;

    protected override Action<Damage>? MakeOnStab()
    {
        if (Body?.party is not { } friends) return null;
        float share = GetHelper<FireBathHelper>().GetHealPercent(instance);
        return stab =>
        {
            using var all = Snapshot.Of(friends.GetViewMembers());
            foreach (var friend in all) friend.TakeHeal((long)(stab.GetTotal() * share), TraitID.FIRE_BATH, null);
        };
    }
}

public sealed class FireBathHelper : FireHelper
{
    public override float GetDamagePercent(TraitInstance instance) => 0.4f;

    /// <summary>The part of each stab's damage that heals each companion.</summary>
    public float GetHealPercent(TraitInstance instance) => 0.1f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamagePercent(instance)),
        ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealPercent(instance)),
        ["additional_damage_percent"] = TraitDescriptionFormat.Percent(GetDamagePercent(instance) * GetNumStabs(instance)),
        ["transmission_chance"] = TraitDescriptionFormat.Percent(GetTransmissionChance(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
