/*
 * Joins an experiment's name to a group for ABRunner, which searches by the name.
 */
namespace Vostle;

/// <summary>Saved: the player's group in one experiment.</summary>
public sealed class ABPair
{
    public ABGroup group;
    public string experiment_name = "";

    /// <summary>
    /// Must be written out, because the constructor below removes the implicit one.
    /// </summary>
    public ABPair() { }

    public ABPair(string experiment_name, ABGroup group)
    {
        this.experiment_name = experiment_name;
        this.group = group;
    }
}

public enum ABGroup
{
    NONE = -1,
    A    = 0,
    B    = 1,
    C    = 2,
}
