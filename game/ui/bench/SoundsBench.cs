/*
 * Makes a button for each effect and plays them through one source, with looping music on a second
 * source in another mixer group. The steps play a coin and wait for its end, then start the music,
 * muffle it and stop it.
 */
using Engine;

namespace Vostle;

/// <summary>Effects, and music that can be muffled as behind a dialog. Music plays once it has been made.</summary>
public sealed class SoundsBench : SceneTest
{
    private const float muffled = 350;

    public override void Open()
    {
        var page = BenchPage.Open();
        string[] names = ["gold_clip", "gem_clip", "level_up_clip", "damage_clip", "capture", "unlock", "click_sfx", "denied"];
        var effect = new AudioSource(Mixer.Main.Group(ChannelNames.sfx));
        for (int i = 0; i < names.Length; i++)
        {
            // Taken out of the array here, because a click comes after the loop, when i is already
            // past the end.
            string name = names[i];
            // Only the part before the first underscore is shown: "level_up_clip" gives "level",
            // "capture" stays whole.
            var button = Buttons.Door(name.Split('_')[0]);
            button.OnClick += () => Play(effect, name);
            page.Add(button.At(6 + i % 2 * 132, 100 + i / 2 * 30, 126, 24, name));
        }
        var music = new AudioSource(Mixer.Main.Group(ChannelNames.bgm)) { Loop = true };
        Step("coin", () => Play(effect, "gold_clip"));
        Check("it sounds", () => effect.IsPlaying);
        Until("it ends", () => !effect.IsPlaying, 3);
        Step("music", () => Play(music, "home"));
        // Each run changes over: above 350 it goes down to 350, otherwise back to open.
        Step("muffle", static () => Mixer.Main["frequency"] = Mixer.Main["frequency"] > muffled ? muffled : MixerGroup.Open);
        Step("silence", music.Stop);
    }

    private static void Play(AudioSource source, string name)
    {
        // The source holds one clip, so a new effect takes the place of the last.
        source.Clip = AudioClips.Get(name);
        source.Play();
    }
}
