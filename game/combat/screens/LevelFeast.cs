using Engine;

namespace Vostle;

/// <summary>What a new level looks like: its monster jumps in a flash of gold, here and on the map. One that has cost monsters is a greater feast.</summary>
public sealed class LevelFeast : Component, IFrame
{
    private const float flash_time = 0.35f, jump = 9, jump_time = 0.3f;
    private const int num_sparks = 9, num_great_sparks = 19;
    private const float great_time = 0.8f, great_punch = 0.8f;
    /// <summary>How far the rays of a greater feast fly, in units: three rings, one behind the other.</summary>
    private static readonly float[] great_reaches = [45, 80, 115];

    /// <summary>A level that is paid with monsters is gained on another screen, and celebrated on the way back.</summary>
    private static CharacterInstance? due;
    /// <summary>The monster's numbers before such a level.</summary>
    private static long[]? due_from;

    static LevelFeast() => Host.OnReset(static () => (due, due_from) = (null, null));

    public CharacterInstance? character;
    public Image picture;
    public Label level_text;
    public Image flash;
    public SparkBurst burst;
    /// <summary>The labels that count up, in the order of <see cref="GetNumbers"/>.</summary>
    public RollingNumber[] numbers = [];

    public static long[] GetNumbers(CharacterInstance character) => [character.max_hp, character.str, character.@int];

    /// <summary>Makes the feast, which lies over the window in which the monster stands.</summary>
    public static LevelFeast Make(Image picture, Label level_text)
    {
        var (flash, burst) = (Skin.Fill(Rgba.Clear), new SparkBurst { reach = 40, flight = 0.5f });
        var feast = new LevelFeast { picture = picture, level_text = level_text, flash = flash, burst = burst };
        _ = new SceneObject("feast") { feast, flash.Fill(1, 1, 1, 1), new SceneObject("burst") { Rectangle.Middle(0, 0), burst } };
        return feast;
    }

    /// <param name="great_from">The monster's numbers before, when the level has cost monsters.</param>
    public static void Announce(CharacterInstance character, long[]? great_from)
    {
        (due, due_from) = (character, great_from);
        VostleUtil.GetWorld()?.GetWorldCharacter(character.id)?.Cheer();
    }

    public void Frame(float dt)
    {
        if (due == null || due != character) return;
        due = null;
        Tweens.Kill(level_text.Owner, complete: true);
        if (due_from != null)
        {
            CelebrateGreatly(due_from);
            return;
        }
        level_text.Owner.PunchScale(new(0.3f, 0.3f), 0.2f, 10, 0).Real();
        // A held button buys many levels a second; one flash over the other would hide the monster.
        if (Tweens.IsAnimating(flash)) return;
        Shine(flash_time);
        burst.Fire(Tone.Bright, num_sparks);
    }

    private void CelebrateGreatly(long[] from)
    {
        Tweens.Kill(flash);
        level_text.Owner.PunchScale(new(great_punch, great_punch), great_time / 2, 0, 0).Real();
        for (int i = 0; i < numbers.Length; i++) numbers[i].CountFrom(from[i], great_time);
        Shine(great_time);
        // The rays lie over the whole screen: the neighbours would hide what flies from here.
        var screen = Owner.GetInParents<FabScene>()!.Owner;
        Ui.LayoutNow(screen.Get<Rectangle>()!);
        foreach (float reach in great_reaches)
        {
            var rays = new SparkBurst { reach = reach, flight = great_time };
            Templates.Place(new("rays") { Rectangle.Middle(0, 0), rays }, screen).WorldPosition = burst.Owner.WorldPosition;
            rays.Fire(Tone.Bright, num_great_sparks);
            Tweens.Later(great_time, () => Destroy(rays.Owner)).Real().Bind(rays.Owner);
        }
    }

    private void Shine(float time)
    {
        picture.Owner.PunchPosition(new(0, jump), jump_time, 0, 0).Real();
        flash.Color = Tone.Bright;
        flash.Fade(0, time).Real();
    }
}
