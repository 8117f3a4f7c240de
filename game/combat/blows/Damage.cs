namespace Vostle;

/// <summary>One hit on its way from an attacker to a victim. Everything that shapes it changes it in place.</summary>
public sealed class Damage
{
    public float amount;
    public DamageType type;
    public DamageElement element;
    /// <summary>How much of the victim's blocking and resistance it ignores: 0 for nothing, 1 for all.</summary>
    public float anti_resistance;
    /// <summary>The second part of the hit, which traits add. It has a type of its own.</summary>
    public float secondary_amount;
    public DamageType secondary_type = DamageType.NONE;
    public DamageElement secondary_element = DamageElement.NONE;
    public float secondary_anti_resistance;
    public bool is_unavoidable;
    /// <summary>A trait has caught the first part: it deals nothing, where otherwise at least one point gets through.</summary>
    public bool is_cancelled;
    public List<TraitID> traits;

    public Damage(float amount, DamageType type, DamageElement element)
    {
        this.amount = amount;
        this.type = type;
        this.element = element;
        traits = [];
    }

    public Damage(Damage b)
    {
        amount = b.amount;
        type = b.type;
        element = b.element;
        anti_resistance = b.anti_resistance;
        secondary_amount = b.secondary_amount;
        secondary_type = b.secondary_type;
        secondary_element = b.secondary_element;
        secondary_anti_resistance = b.secondary_anti_resistance;
        is_unavoidable = b.is_unavoidable;
        is_cancelled = b.is_cancelled;
        traits = [.. b.traits];
    }

    /// <summary>What at least gets through of the first part, however well it is warded off.</summary>
    public float Least => is_cancelled ? 0 : 1;

    /// <summary>Makes it a hit that deals nothing.</summary>
    public void Cancel()
    {
        amount = secondary_amount = 0;
        is_cancelled = true;
    }

    public float GetTotal() => amount + secondary_amount;

    /// <summary>The number that floats above the victim.</summary>
    public override string ToString() => NumberAbbreviator.Suffix((long)GetTotal(), 3);
}
