/*
 * Splashes a party for double damage through Splasher, then stuns the victims of one class for two
 * seconds.
 */
namespace Vostle;

/// <summary>Shakes a whole party, and stuns either its mages or its warriors.</summary>
public sealed class Pound : Splasher
{
    /// <summary>
    /// One class serves more than one trait id: POUND stuns mages, any other id warriors.
    /// </summary>
    private CharacterClass AffectedClass => instance.trait_id == TraitID.POUND ? CharacterClass.MAGE : CharacterClass.WARRIOR;

    protected override void Trouble(WorldCharacter victim, WorldCharacter? dealer)
    {
        // Limits the stun alone; by now Splasher has dealt its damage to this victim, whatever its
        // class.
        if (victim.instance.def.@class == AffectedClass)
            victim.AddEffect(new StunEffect(GetHelper<PoundHelper>().GetStunDuration(instance), instance.trait_id), dealer);
    }
}

public sealed class PoundHelper : SplashHelper
{
    public override float GetDamageMulti(TraitInstance instance) => 2;

    public float GetStunDuration(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
        ["duration"] = GetStunDuration(instance).ToString(),
    };
}
