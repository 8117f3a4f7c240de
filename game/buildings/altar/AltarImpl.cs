namespace Vostle;

/// <summary>Takes tributes, and gives the party a lasting bonus for each.</summary>
public sealed class AltarImpl(BuildingInstance instance) : BuildingImpl
{
    public readonly BuildingInstance instance = instance;
    public Action<TributeDef>? on_complete_tribute;
    /// <summary>By tribute.</summary>
    public readonly Dictionary<int, TributeEffect> effects_cache = [];

    public Dictionary<int, TributeEffect> GetActiveEffects() => effects_cache;

    public void SyncEffects() { }

    public bool IsOnline() => false;
    public bool IsPayingTribute() => false;
    public bool IsTributeReady() => false;
    public bool CanAfford() => false;

    public int GetNumTributesUnlocked() => TributeRules.GetNumTributesUnlocked(instance.level);
    public TributeDef? GetCurrentTribute() => null;

    public double GetDuration() => 0;
    public double GetTimeElapsed() => 0;
    public double GetTimeRemaining() => 0;
    public float GetRelativeTimeRemaining() => 0;

    /// <summary>The members that the candidates leave unmet.</summary>
    public List<TributeDefMember> ApplySelected(TributeDef def, IEnumerable<CharacterInstance> candidates) =>
        TributeRules.ApplySelected(VostleUtil.GetProfile(), def, candidates);

    public void BeginTribute(List<CharacterInstance> monsters) { }

    public void ClaimTribute() { }

    public override bool IsReady() => IsTributeReady() || CanAfford();

    public override void Announce(NotificationsView notifications) =>
        on_complete_tribute += tribute => notifications.Queue(new("TRIBUTE PAID", tribute.GetLocalizedDescription(), notifications.achievement_icon));
}
