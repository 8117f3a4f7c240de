/*
 * Shows an outpost's flag lowered or waving, and claims the outpost when a player's monster
 * touches it. Started reads the state from the profile and passes it through Init to Sync; Entered
 * later plays the raising once, which leads into the waving, and saves the progress. Both lists of
 * pictures have to be filled before Started.
 */
using Engine;

namespace Vostle;

/// <summary>The flag of an outpost. The first monster of the player that reaches it claims the outpost.</summary>
public sealed class OutpostFlag : Component, ITrigger
{
    /// <summary>The flag going up; the first picture shows it lowered.</summary>
    public IReadOnlyList<Sprite> raise_frames = [];
    public IReadOnlyList<Sprite> wave_frames = [];
    public WorldChunkIndex? outpost_idx;
    public bool is_reached;
    public AudioClip? raise_sfx;

    private AnimatedSprite Frames => Get<AnimatedSprite>()!;

    protected override void Started()
    {
        var idx = Get<WorldChunkReference>()!.chunk.idx;
        Init(idx, VostleUtil.GetProfile().data.furthest_outpost_reached_idx >= idx);
    }

    public void Init(WorldChunkIndex outpost_idx, bool is_reached)
    {
        this.outpost_idx = outpost_idx;
        this.is_reached = is_reached;
        Sync();
    }

    public void Sync()
    {
        // A flag claimed earlier waves at once, without the fanfare or the raising.
        if (is_reached)
        {
            StartWaving();
            return;
        }
        Frames.Stop();
        Get<SpriteRenderer>()!.Sprite = raise_frames[0];
    }

    public void Activate()
    {
        EngineUtil.GetAudioPlayer()?.PlayFanfare(raise_sfx, 1);
        Frames.frames = raise_frames;
        // The waving is handed over as the step that follows the raising, since it swaps the
        // pictures and turns on looping.
        Frames.Play(StartWaving);
    }

    public void StartWaving()
    {
        Frames.frames = wave_frames;
        Frames.is_looping = true;
        Frames.Stop();
        Frames.Play();
    }

    public void Entered(Box other)
    {
        if (outpost_idx == null || is_reached || other.Get<WorldCharacter>() is not { allegiance: CharacterAllegiance.PLAYER } first) return;
        // Set before anything else, so that the next monster to enter is turned away by the check
        // above.
        is_reached = true;
        Activate();
        Moments.Show("Outpost claimed!", Tone.Bright, "outpost_clip");
        first.party?.Cheer();
        var profile = VostleUtil.GetProfile();
        profile.data.furthest_outpost_reached_idx = outpost_idx.Value;
        profile.SaveLocal();
    }

    public void Stays(Box other) { }
}
