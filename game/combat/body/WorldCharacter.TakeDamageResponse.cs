namespace Vostle;

public partial class WorldCharacter
{
    /// <summary>What the victim tells its attacker: the hit as it was applied.</summary>
    public sealed class TakeDamageResponse
    {
        public Damage damage;
        public bool did_avoid;
    }
}
