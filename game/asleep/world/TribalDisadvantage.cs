namespace Vostle;

/// <summary>A map on which one tribe strikes half as hard.</summary>
public sealed class TribalDisadvantage(CharacterTribe tribe) : ChunkCondition
{
    public override Damage DamageFilter(Damage damage, CharacterInstance subject)
    {
        if (subject.def.tribe == tribe) damage.amount *= 0.5f;
        return damage;
    }
}
