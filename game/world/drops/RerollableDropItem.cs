using Engine;

namespace Vostle;

/// <summary>The card of a new monster: keep it, or roll again for a rarer one.</summary>
public sealed class RerollableDropItem : Component, IFrame
{
    public QVButton keep_button;
    public QVButton reroll_button;
    public DropMessages drop_messages;
    public CharacterInstance synced_character;
    public RerollStatus synced_status = RerollStatus.NONE;
    public float time_scale = 1;
    public bool is_paused;

    public void Init(CharacterInstance character, DropMessages drop_messages, CharacterSourcesAndSinks og_source) => this.drop_messages = drop_messages;

    public void Frame(float dt) { }

    public void Sync(CharacterInstance character, RerollStatus status) { }

    public void Resync() => Sync(synced_character, synced_status);

    public void Payout() { }

    public void Pause(bool val) => is_paused = val;

    /// <summary>Of the countdown; 0 stops it.</summary>
    public void SetTimeScale(float time_scale) => this.time_scale = time_scale;
}
