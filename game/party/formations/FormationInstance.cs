namespace Vostle;

/// <summary>Saved: one owned formation.</summary>
public sealed partial class FormationInstance
{
    public long id;
    public long formation_def_id;
    public double mastery_accum;
    public bool mastery_complete;
    public double discovery_time;
}
