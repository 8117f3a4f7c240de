using Engine;

namespace Vostle;

/// <summary>What a new level looks like: its monster jumps in a flash of gold, here and on the map.</summary>
public sealed class LevelFeast : Component, IFrame
{
    private const float flash_time = 0.35f, jump = 9, jump_time = 0.3f;
    private const int num_sparks = 9;

    /// <summary>A level that is paid with monsters is gained on another screen, and celebrated on the way back.</summary>
    private static CharacterInstance? due;

    static LevelFeast() => Host.OnReset(static () => due = null);

    public CharacterInstance? character;
    public Image picture;
    public Label level_text;
    public Image flash;
    public SparkBurst burst;

    /// <summary>Lies over the window in which the monster stands.</summary>
    public static LevelFeast Make(Image picture, Label level_text)
    {
        var (flash, burst) = (Skin.Fill(Rgba.Clear), new SparkBurst { reach = 40, flight = 0.5f });
        var feast = new LevelFeast { picture = picture, level_text = level_text, flash = flash, burst = burst };
        _ = new SceneObject("feast") { feast, flash.Fill(1, 1, 1, 1), new SceneObject("burst") { Rectangle.Middle(0, 0), burst } };
        return feast;
    }

    public static void Announce(CharacterInstance character)
    {
        due = character;
        VostleUtil.GetWorld()?.GetWorldCharacter(character.id)?.Cheer();
    }

    public void Frame(float dt)
    {
        if (due == null || due != character) return;
        due = null;
        Tweens.Kill(level_text.Owner, complete: true);
        level_text.Owner.PunchScale(new(0.3f, 0.3f), 0.2f, 10, 0).Real();
        // A held button buys many levels a second; one flash over the other would hide the monster.
        if (Tweens.IsAnimating(flash)) return;
        picture.Owner.PunchPosition(new(0, jump), jump_time, 0, 0).Real();
        flash.Color = Tone.Bright;
        flash.Fade(0, flash_time).Real();
        burst.Fire(Tone.Bright, num_sparks);
    }
}
