namespace Vostle;

/// <summary>Saved: a trait that spares a monster from the auto-scrapper.</summary>
public sealed class AutoSellPref
{
    public TraitID trait_id;
    public AutoSellType type;

    public AutoSellPref() { }

    public AutoSellPref(TraitID trait_id, AutoSellType type)
    {
        this.trait_id = trait_id;
        this.type = type;
    }
}

public enum AutoSellType
{
    NONE      = -1,
    LEARNABLE = 0,
    ANY       = 1,
}
