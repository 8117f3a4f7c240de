namespace Vostle;

/// <summary>Takes tributes, one after the other, and gives the party a lasting bonus for each.</summary>
public sealed partial class AltarImpl : BuildingImpl
{
    private static readonly Dictionary<TributeEffectID, Func<TributeDef, TributeEffect>> effect_factory = new()
    {
        [TributeEffectID.ATTACK]       = static tribute => new TributeAttackEffect(tribute),
        [TributeEffectID.DEF]          = static tribute => new TributeDefenseEffect(tribute),
        [TributeEffectID.CRIT_DMG]     = static tribute => new TributeCritDamageEffect(tribute),
        [TributeEffectID.ATTACK_SPEED] = static tribute => new TributeAttackSpeedEffect(tribute),
    };

    /// <summary>By tribute.</summary>
    private readonly Dictionary<int, TributeOffer> offers = [];

    public readonly BuildingInstance instance;
    /// <summary>Its waiting time has ended; it can be claimed.</summary>
    public Action<TributeDef>? on_complete_tribute;
    /// <summary>By tribute.</summary>
    public readonly Dictionary<int, TributeEffect> effects_cache = [];

    public AltarImpl(BuildingInstance instance)
    {
        this.instance = instance;
        SyncEffects();
    }

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    private static VostleProfileData Data => Profile.data;

    public Dictionary<int, TributeEffect> GetActiveEffects() => effects_cache;

    /// <summary>Whoever holds them has the new ones at once.</summary>
    public void SyncEffects()
    {
        for (int id = 0; id <= Data.last_tribute_claimed; id++)
            if (TributeDefStore.Get(id) is { } tribute && !effects_cache.ContainsKey(id)) effects_cache[id] = effect_factory[tribute.effect_id](tribute);
    }

    public bool IsPayingTribute() => Data.tribute_start_time > 0;

    public bool IsTributeReady() => Data.tribute_complete_time > 0;

    public int GetNumTributesUnlocked() => TributeRules.GetNumTributesUnlocked(instance.level);

    /// <summary>The one that is paid or comes next; at the end of the open ones, the last of them.</summary>
    public TributeDef GetCurrentTribute() => TributeDefStore.Get(Math.Min(Data.last_tribute_claimed + 1, GetNumTributesUnlocked() - 1))!;

    private TributeDef? GetNextTribute() => Data.last_tribute_claimed + 1 < GetNumTributesUnlocked() ? TributeDefStore.Get(Data.last_tribute_claimed + 1) : null;

    /// <summary>The next tribute can be paid with monsters that nobody needs.</summary>
    public bool CanAfford() => !IsPayingTribute() && GetNextTribute() != null && GetMissing().Count == 0;

    /// <summary>The members of the next tribute for whom nobody in the bag can be spared.</summary>
    public IReadOnlyList<TributeDefMember> GetMissing() => GetNextTribute() is { } tribute ? GetOffer(tribute).missing : [];

    public TributeOffer GetOffer(TributeDef tribute)
    {
        if (!offers.TryGetValue(tribute.id, out var offer)) offers[tribute.id] = offer = new(tribute);
        offer.Sync(Profile);
        return offer;
    }

    /// <summary>The members that the candidates leave unmet.</summary>
    public List<TributeDefMember> ApplySelected(TributeDef def, IEnumerable<CharacterInstance> candidates) =>
        TributeRules.ApplySelected(Profile, def, candidates);

    /// <summary>Who leaves for the present tribute, by its members. Forgotten when the game ends.</summary>
    public IReadOnlyList<CharacterInstance?> last_givers = [];

    /// <summary>Nobody is given away for nothing: all of them must be there, once each, and fulfil the next tribute.</summary>
    public void BeginTribute(List<CharacterInstance> monsters)
    {
        if (!IsOnline() || IsPayingTribute() || GetNextTribute() is not { } tribute) return;
        bool are_there = monsters.Distinct().Count() == tribute.characters.Count && monsters.TrueForAll(Data.character_inventory.Contains);
        if (!are_there || monsters.Count != tribute.characters.Count || ApplySelected(tribute, monsters).Count > 0) return;
        last_givers = TributeRules.FindGivers(Profile, tribute, monsters);
        foreach (var monster in monsters.ToArray())
        {
            Profile.RemoveCharacterInstance(monster.id);
            VostleAnalytics.ConsumeCharacter(monster, CharacterSourcesAndSinks.TRIBUTE);
        }
        (Data.tribute_start_time, Data.tribute_complete_time) = (Profile.GetWarpedNetworkTime(), -1);
        Profile.SaveLocal();
    }

    public void ClaimTribute()
    {
        if (!IsTributeReady()) return;
        Data.last_tribute_claimed++;
        (Data.tribute_start_time, Data.tribute_complete_time) = (-1, -1);
        SyncEffects();
        VostleAnalytics.ClaimTribute(Data.last_tribute_claimed, QVTime.instance.NowSecs - Data.join_date);
        Profile.SaveLocal();
    }

    public override bool IsReady() => IsTributeReady() || CanAfford();

    public override void Announce(NotificationsView notifications) =>
        on_complete_tribute += tribute => notifications.Queue(new("TRIBUTE PAID", tribute.GetLocalizedDescription(), notifications.achievement_icon));
}
