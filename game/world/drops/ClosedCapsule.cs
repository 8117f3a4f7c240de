using Engine;

namespace Vostle;

/// <summary>The capsule on the card of a rare monster. It trembles, climbs through the colours up to its own, and opens. A touch opens it at once.</summary>
public sealed class ClosedCapsule : Component, IFrame
{
    /// <summary>In seconds.</summary>
    private const float climb_time = 0.26f, last_time = 0.45f, longer_if_rarer = 0.08f, tremble_time = 0.05f, leap_time = 0.1f;
    /// <summary>In canvas units: where it stands, and how high it leaps at each new colour.</summary>
    private const int ground = 9, leap = 3;

    /// <summary>The sound of each colour, by rarity.</summary>
    private static readonly (string clip, float volume)[] climbs =
        [("boop_clip", 0.3f), ("beep_clip", 0.3f), ("toggle_sfx", 0.8f), ("unlock", 0.8f), ("unlock", 1)];

    private CharacterRarity lowest, rarity, seeming;
    private float time;
    private Action<CharacterRarity> on_climb;
    private Action on_open;

    public Image foot;
    public SceneObject lid;
    /// <summary>Shines between foot and lid.</summary>
    public SceneObject light;

    private float ClimbsFor => (rarity - lowest) * climb_time;

    private float LastsFor => last_time + (int)rarity * longer_if_rarer;

    /// <param name="lowest">The rarity with which the climb begins.</param>
    public void Shut(CharacterRarity lowest, CharacterRarity rarity, Action<CharacterRarity> on_climb, Action on_open)
    {
        (this.lowest, this.rarity, this.on_climb, this.on_open) = (lowest, rarity, on_climb, on_open);
        Owner.Active = true;
        Climb(lowest);
    }

    public void Frame(float dt)
    {
        time += Clock.RealDt;
        if (Input.TimeSinceTouch < time || time > ClimbsFor + LastsFor)
        {
            Owner.Active = false;
            on_open();
            return;
        }
        var reached = (CharacterRarity)Math.Min((int)rarity, (int)lowest + (int)(time / climb_time));
        if (reached != seeming) Climb(reached);
        Tremble(time - (seeming - lowest) * climb_time);
    }

    private void Climb(CharacterRarity to)
    {
        seeming = to;
        foot.Sprite = Skin.Sprite("capsule_foot_" + Skin.NameOf(to));
        var (clip, volume) = climbs[(int)to];
        EngineUtil.GetAudioPlayer()?.Play(AudioClips.Get(clip), volume, ignore_pause: true);
        on_climb(to);
    }

    /// <summary>The capsule leaps at each new colour. In its last one the lid rises.</summary>
    private void Tremble(float since)
    {
        bool leaps = since < leap_time;
        float way = seeming == rarity ? since / LastsFor : 0;
        int side = ((int)(time / tremble_time) % 2 * 2 - 1) * (way > 0.5f ? 2 : 1), gap = leaps ? 2 + (int)seeming : 1 + (int)(way * way * 12);
        Get<Rectangle>()!.Anchored = new(leaps ? 0 : side, ground + (leaps ? leap : 0));
        lid.Get<Rectangle>()!.Anchored = new(0, gap);
        light.Active = gap > 1;
    }
}
