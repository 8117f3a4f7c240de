using Engine;

namespace Vostle;

/// <summary>Saved: one owned formation.</summary>
public sealed partial class FormationInstance
{
    private static readonly List<long> party_kinds = [];

    public long id;
    public long formation_def_id;
    /// <summary>The seconds that count for its mastery so far.</summary>
    public double mastery_accum;
    public bool mastery_complete;
    public double discovery_time;

    public FormationInstance() { }

    public FormationInstance(long formation_def_id)
    {
        var profile = VostleUtil.GetProfile();
        id = profile.data.last_researched_formation_idx++;
        this.formation_def_id = formation_def_id;
        discovery_time = profile.GetWarpedTime();
    }

    /// <summary>
    /// Whether monsters of these kinds, in ascending order, stand in this formation; a kind listed twice is needed twice.
    /// What is mastered needs nobody any more.
    /// </summary>
    public bool Test(List<long> def_ids)
    {
        if (mastery_complete) return true;
        int start = 0;
        foreach (var member in GetDef().characters)
        {
            int found = def_ids.IndexOf((long)member.personality, start);
            if (found < 0) return false;
            start = found + 1;
        }
        return true;
    }

    /// <summary>Whether the player's party stands in this formation. Fallen members count, too.</summary>
    public bool IsActive()
    {
        party_kinds.Clear();
        if (VostleUtil.GetPlayScene()?.GetPlayerParty() is { } party)
            foreach (var member in party.GetInstanceMembers()) party_kinds.Add(member.def_id);
        party_kinds.Sort();
        return Test(party_kinds);
    }

    /// <summary>The share of the mastery that is reached, from 0 to 1. A formation that needs no time is mastered at the first step away from home.</summary>
    public double GetMasteryProgress() =>
        mastery_complete ? 1 : GetDef().mastery_time_required > 0 ? mastery_accum / GetDef().mastery_time_required : 0;

    public string GetLocalizedDescription()
    {
        string term = $"FORMATION_{GetDef().effect_id}_DESCRIPTION";
        var parms = FormationEffectHelpers.helpers[GetDef().effect_id].GetDescriptionParams(this);
        return Texts.Get(term) is { Length: > 0 } text ? Texts.Fill(text, parms) : term;
    }

    internal FormationDef GetDef() => FormationDefStore.Get(formation_def_id)!;
}
