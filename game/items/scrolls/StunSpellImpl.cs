/*
 * Puts a stun of fixed length on each enemy that SpellImpl finds ahead, without doing damage of
 * its own.
 */
namespace Vostle;

/// <summary>A scroll that stuns all enemies ahead.</summary>
public sealed class StunSpellImpl(float duration) : SpellImpl
{
    public readonly float duration = duration;

    /// <summary>
    /// Bosses get the full duration too, as only ShareOf makes a difference for them.
    /// </summary>
    protected override void Strike(WorldCharacter target) =>
        target.AddEffect(new StunEffect(duration, TraitID.NONE, Icon("stun_scroll_icon")), null);

    public override Dictionary<string, object> GetDescriptionParams() => new() { ["duration"] = ItemNumbers.Text(duration) };
}
