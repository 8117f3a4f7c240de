namespace Vostle;

/// <summary>A trait as a monster holds it. Lists, behaviours and screens share the object, so all see a new level.</summary>
public sealed partial class TraitInstance
{
    public TraitID trait_id;
    /// <summary>1 to 20, or -1 for what is innate to a kind.</summary>
    public int level;

    public TraitInstance() { }

    public TraitInstance(TraitDef trait_def, int level)
    {
        trait_id = trait_def.trait_id;
        this.level = level;
    }

    public TraitInstance(TraitInstance b)
    {
        trait_id = b.trait_id;
        level = b.level;
    }
}
