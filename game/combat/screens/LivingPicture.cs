/*
 * Derives breathing, glances and the course of a move from one clock of real seconds that Frame
 * advances, while Down merely picks the move and notes its start. Sprites are swapped on the
 * picture itself, but offsets and mirroring go to the stand around it, so they don't collide with
 * tweens on the picture's own object. When other code gives the picture a new sprite, Frame
 * notices that it is neither plain nor breath and has Meet prepare it.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Moves a monster's picture by whole pixels: it breathes and glances back now and then. Touched, it hops; touched again, it strikes.</summary>
public sealed class LivingPicture : Component, IFrame, IDown
{
    private const float breath_time = 0.55f, glance_time = 0.7f, glance_every = 6, step_time = 0.045f;

    private static readonly Vector2[] hop = [new(0, 2), new(0, 4), new(0, 5), new(0, 5), new(0, 4), new(0, 2), new(0, 0), new(0, 1)];
    private static readonly Vector2[] strike = [new(-1, 0), new(-2, 0), new(-2, 0), new(4, 1), new(8, 0), new(8, 0), new(5, 0), new(3, 0), new(1, 0)];

    private readonly AudioClip hop_clip = AudioClips.Get("boop_clip"), strike_clip = AudioClips.Get("miss_clip");
    private Sprite? plain, breath;
    private int size = 1;
    private float time, moving_time;
    private Vector2[]? move;

    public Image picture;
    /// <summary>The object around the picture. Nothing else moves it.</summary>
    public SceneObject stand;

    /// <summary>Makes the object around a picture.</summary>
    public static SceneObject Stand(params ReadOnlySpan<SceneObject> inside) =>
        new SceneObject("stand") { new Rectangle { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, SizeOffset = Vector2.Zero } }.With(inside);

    public void Down(in PointerEvent e)
    {
        // A touch during a move is ignored. A hop lasts 8 x 0.045 = 0.36 seconds, so a touch
        // between then and 1 second after its start strikes. A moving_time of 0 means there was no
        // touch yet, which keeps an early first one from striking.
        if (!picture.IsLive || move != null) return;
        bool is_provoked = moving_time > 0 && time - moving_time < 1;
        (move, moving_time) = (is_provoked ? strike : hop, time);
        EngineUtil.GetAudioPlayer()?.Play(is_provoked ? strike_clip : hop_clip, is_provoked ? 0.6f : 0.15f, ignore_pause: true);
    }

    public void Frame(float dt)
    {
        time += Clock.RealDt;
        if (picture.Sprite != plain && picture.Sprite != breath) Meet(picture.Sprite);
        Move();
        bool is_still = move == null && !Tweens.IsAnimating(picture.Owner);
        // The breath shows in the odd spans, from 0.55 to 1.1 seconds, from 1.65 to 2.2 and so on;
        // without a breath sprite the plain one stays.
        picture.Sprite = is_still && (int)(time / breath_time) % 2 == 1 ? breath ?? plain : plain;
        stand.ScaleX = is_still && time % glance_every is > glance_every / 2 and < glance_every / 2 + glance_time ? -1 : 1;
    }

    /// <summary>Prepares the movements of another monster.</summary>
    private void Meet(Sprite? sprite)
    {
        (plain, breath, size) = (sprite, sprite == null ? null : Sprites.Get("characters_atlas", sprite.Name + "_breath"), 1);
        // If the widths differ, the breath is enlarged and offsets are doubled, so the top of a
        // hop rises from 5 to 10.
        if (breath == null || breath.Width == sprite!.Width) return;
        (breath, size) = (Enlarged.Of(breath), 2);
    }

    private void Move()
    {
        if (move == null) return;
        int step = (int)((time - moving_time) / step_time);
        if (step >= move.Length) move = null;
        stand.Get<Rectangle>()!.Anchored = move == null ? Vector2.Zero : move[step] * size;
    }
}
