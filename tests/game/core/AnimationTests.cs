/*
 * Checks the timing of sprite animations, frame by frame for a loop with a delay and by its end
 * state for one that plays once.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class AnimationTests : HostFixture
{
    private readonly Sprite[] frames;

    public AnimationTests() => frames = Sprites.Frames("world", "aura_rare")[..4];

    [Fact]
    public void A_loop_with_a_rest_stays_on_its_first_frame()
    {
        var image = new AnimatedImage { frames = frames, fps = 4, loop_delay = 1 };
        Templates.Place(new SceneObject("image") { new Image(), image });
        var seen = new List<Sprite?>();
        for (int i = 0; i < 60 * 5; i++)
        {
            host.Frame();
            seen.Add(image.Get<Image>()!.Sprite);
        }
        // Four frames at 4 fps fill the first 60 ticks. Searching backwards from 65 finds the last
        // tick of the first loop, and the one after it begins the second.
        int second_loop = seen.LastIndexOf(frames[3], 65) + 1, first_move = seen.IndexOf(frames[1], second_loop);
        // The first frame stays for its own quarter second plus the delay of 1, so 1.25 seconds.
        Assert.InRange((first_move - second_loop) / 60f, 1.2f, 1.3f);
    }

    [Fact]
    public void A_sprite_that_plays_once_ends_on_its_last_frame_and_says_so_once()
    {
        int ends = 0;
        var sprite = new AnimatedSprite { frames = frames, fps = 10, is_looping = false };
        Templates.Place(new SceneObject("sprite") { new SpriteRenderer(), sprite });
        sprite.Play(() => ends++);
        host.Run(2);
        // Four frames take 0.4 seconds, so the run of 2 would reveal a second call of the
        // callback.
        Assert.Equal((1, 3, false), (ends, sprite.cur_frame_idx, sprite.IsPlaying()));
        sprite.Stop();
        Assert.Same(frames[0], sprite.Get<SpriteRenderer>()!.Sprite);
    }
}
