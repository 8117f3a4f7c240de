/*
 * Compares the kinds of monsters in a party with the player's formations, collects the effects of
 * those that match and adds to their mastery time. Step does this for the party in the scene and
 * must be called again and again; RunOfflineMastery does it once for a whole stretch of time and
 * for all parties, without touching the active effects. Both go through Learn, which finishes a
 * formation when its time is reached and then tells on_master_formation.
 */
using Engine;

namespace Vostle;

/// <summary>Masters the formations that the player's parties stand in, and keeps what the active ones do.</summary>
public sealed class FormationSystem(PlayScene play_scene)
{
    /// <summary>
    /// An effect id used by a definition needs an entry here, or GetEffect throws when that
    /// formation first becomes active.
    /// </summary>
    private static readonly IReadOnlyDictionary<FormationEffectID, Func<FormationInstance, FormationEffect>> effect_factory =
        new Dictionary<FormationEffectID, Func<FormationInstance, FormationEffect>>
        {
            [FormationEffectID.ATTACK] = static formation => new FormationAttackEffect(formation),
            [FormationEffectID.DEF] = static formation => new FormationDefenseEffect(formation),
            [FormationEffectID.CRIT_DMG] = static formation => new FormationCritDamageEffect(formation),
            [FormationEffectID.ATTACK_SPEED] = static formation => new FormationAttackSpeedEffect(formation),
        };

    /// <summary>
    /// Effects survive here between steps, so each is built only the first time its formation is
    /// active and keeps the multiplier from then.
    /// </summary>
    private readonly Dictionary<int, FormationEffect> effects_cache = [];
    /// <summary>
    /// Emptied and refilled by each Step. GetActiveEffects hands out this very dictionary, so its
    /// contents change under whoever holds it.
    /// </summary>
    private readonly Dictionary<int, FormationEffect> active_effects_cache = [];
    /// <summary>
    /// Working list shared by Step and RunOfflineMastery; each clears it before filling and sorts
    /// it before Test.
    /// </summary>
    private readonly List<long> kinds = [];

    public Action<FormationInstance>? on_master_formation;

    /// <summary>By the formation's id.</summary>
    public IReadOnlyDictionary<int, FormationEffect> GetActiveEffects() => active_effects_cache;

    /// <summary>Only a party that is away from home learns.</summary>
    public void Step(float dt)
    {
        var profile = VostleUtil.GetProfile();
        kinds.Clear();
        if (play_scene.GetPlayerParty() is { } party)
            foreach (var body in party.GetViewMembers()) kinds.Add(body.instance.def_id);
        kinds.Sort();
        // Without a current chunk the party doesn't count as away and learns nothing, though its
        // effects still apply.
        bool is_away = play_scene.world.GetCurrentChunk() is { } chunk && !chunk.idx.IsHome();

        active_effects_cache.Clear();
        using var formations = Snapshot.Of(profile.data.formations);
        foreach (var formation in formations)
        {
            if (!formation.Test(kinds)) continue;
            active_effects_cache[(int)formation.id] = GetEffect(formation);
            if (is_away && !formation.mastery_complete) Learn(formation, dt);
        }
        // Saves only on a new record: with a record of 2, two active formations return here and
        // three are saved. Learnt time alone causes no save at this point.
        if (profile.data.most_active_formations >= active_effects_cache.Count) return;
        profile.data.most_active_formations = active_effects_cache.Count;
        profile.SaveLocal();
    }

    /// <summary>Pays time away. A formation learns once, however many parties stand in it, and wherever they are.</summary>
    public void RunOfflineMastery(float dt)
    {
        var profile = VostleUtil.GetProfile();
        var advanced = new HashSet<long>();
        using var formations = Snapshot.Of(profile.data.formations);
        for (int i = 0; i < profile.GetNumParties(); i++)
        {
            kinds.Clear();
            // Ids for which the profile has no monster are left out.
            foreach (long id in profile.data.parties[i].members)
                if (profile.GetCharacterInstance(id) is { } member) kinds.Add(member.def_id);
            kinds.Sort();
            // Add stands last, so a formation is marked only once a party really matches it. If
            // two parties match the same one and dt is 600, it gains 600, not 1200.
            foreach (var formation in formations)
                if (!formation.mastery_complete && formation.Test(kinds) && advanced.Add(formation.id)) Learn(formation, dt);
        }
    }

    private void Learn(FormationInstance formation, float dt)
    {
        formation.mastery_accum += dt;
        // Callers must skip mastered formations, or each further call would finish and announce
        // them again.
        if (formation.mastery_accum < formation.GetDef().mastery_time_required) return;
        VostleUtil.GetProfile().FinishFormationMastery(formation.id);
        on_master_formation.Raise(formation);
    }

    private FormationEffect GetEffect(FormationInstance formation)
    {
        if (!effects_cache.TryGetValue((int)formation.id, out var effect))
            effects_cache[(int)formation.id] = effect = effect_factory[formation.GetDef().effect_id](formation);
        return effect;
    }
}
