/*
 * Holds the play scene given to Init and reports a maximum bonus of 4; taps, levels and steps
 * change nothing here.
 */
using Engine;

namespace Vostle;

/// <summary>Taps make the party faster for a while.</summary>
public sealed class TapBattery : Component, IPhysics
{
    public Label speed_text;
    public ProgressBar progress_bar;
    public PlayScene play_scene;

    public void Init(PlayScene play_scene) => this.play_scene = play_scene;

    public void AddTap() { }

    public void SetLevel(int level) { }

    public int GetMaxBonus() => 4;

    public void Step() { }
}
