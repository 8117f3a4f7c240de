namespace Vostle;

/// <summary>Saved: the player's group in one experiment.</summary>
public sealed class ABPair
{
    public ABGroup group;
    public string experiment_name = "";
}
