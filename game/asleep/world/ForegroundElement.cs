/*
 * Sets the sprite's opacity from the leader's horizontal distance, and looks for the play scene
 * again whenever it has none.
 */
using Engine;

namespace Vostle;

/// <summary>Scenery in front of everything fades while the leader walks behind it.</summary>
public sealed class ForegroundElement : Component, IFrame
{
    private const float least_alpha = 0.0625f, widths = 3;

    public PlayScene? play_scene;

    public void Init() => play_scene = VostleUtil.GetPlayScene();

    public void Frame(float dt)
    {
        if (!play_scene.Exists()) Init();
        else if (play_scene.GetPlayerParty()?.GetLeader() is { } leader)
        {
            // Measured in the element's own scale. A way of 1.5 gives 0.0625 + 0.9375 * 0.5 = 0.53
            // alpha; from 3 on it is opaque.
            float way = MathF.Abs(leader.Owner.WorldPosition.X - Owner.WorldPosition.X) / Owner.WorldScale.X;
            Get<SpriteRenderer>()!.Color = Rgba.White with { A = least_alpha + (1 - least_alpha) * MathF.Min(1, way / widths) };
        }
    }
}
