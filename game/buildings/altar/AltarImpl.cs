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

    /// <summary>Who could be given for a tribute, by the tribute's id.</summary>
    private readonly Dictionary<int, TributeOffer> offers = [];

    public readonly BuildingInstance instance;
    /// <summary>Raised when a tribute's waiting time has ended and it can be claimed.</summary>
    public Action<TributeDef>? on_complete_tribute;
    /// <summary>The bonuses of all claimed tributes, by the tribute's id.</summary>
    public readonly Dictionary<int, TributeEffect> effects_cache = [];

    public AltarImpl(BuildingInstance instance)
    {
        this.instance = instance;
        SyncEffects();
    }

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    private static VostleProfileData Data => Profile.data;

    public Dictionary<int, TributeEffect> GetActiveEffects() => effects_cache;

    /// <summary>Adds the bonuses of newly claimed tributes. Parties hold this same map, so they have them at once.</summary>
    public void SyncEffects()
    {
        for (int id = 0; id <= Data.last_tribute_claimed; id++)
            if (TributeDefStore.Get(id) is { } tribute && !effects_cache.ContainsKey(id)) effects_cache[id] = effect_factory[tribute.effect_id](tribute);
    }

    public bool IsPayingTribute() => Data.tribute_start_time > 0;

    public bool IsTributeReady() => Data.tribute_complete_time > 0;

    public int GetNumTributesUnlocked() => TributeRules.GetNumTributesUnlocked(instance.level);

    /// <summary>The tribute that is being paid or comes next; when all open ones are claimed, the last of them.</summary>
    public TributeDef GetCurrentTribute() => TributeDefStore.Get(Math.Min(Data.last_tribute_claimed + 1, GetNumTributesUnlocked() - 1))!;

    private TributeDef? GetNextTribute() =>
        Data.last_tribute_claimed + 1 < GetNumTributesUnlocked() ? TributeDefStore.Get(Data.last_tribute_claimed + 1) : null;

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

    /// <summary>The monsters given for the present tribute, in the order of its members. Not saved.</summary>
    public IReadOnlyList<CharacterInstance?> last_givers = [];

    /// <summary>Takes the monsters only if all of them are there, once each, and fulfil the next tribute.</summary>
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
