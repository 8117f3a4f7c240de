/*
 * Keeps what a progress bar is set up with: its fill, its range, an optional label and the way it
 * runs.
 */
using Engine;

namespace Vostle;

public sealed class ProgressBar : Component
{
    public Rectangle fill;
    public Label? label;
    public float max_value;
    public float min_value;
    public LabelType label_type = LabelType.FRACTION;
    public string label_format = "{0}";
    public Direction direction = Direction.LEFT;

    /// <summary>From 0 to 1.</summary>
    public void SetProgress(float val) { }
}
