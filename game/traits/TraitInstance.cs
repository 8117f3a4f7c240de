namespace Vostle;

/// <summary>A trait as a monster holds it. Lists, behaviours and screens share the object, so all see a new level.</summary>
public sealed partial class TraitInstance
{
    public TraitID trait_id;
    /// <summary>1 to 20, or -1 for the ability of a kind.</summary>
    public int level;

    public TraitInstance() { }

    public TraitInstance(TraitInstance b)
    {
        trait_id = b.trait_id;
        level = b.level;
    }

    public void Debase() => level = 1;
}
