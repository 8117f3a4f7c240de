using Engine;

namespace Vostle;

/// <summary>Short lines in the sky about where the party is.</summary>
public sealed class SystemMessages : Component
{
    /// <summary>Seconds.</summary>
    private const float fade_time = 0.25f, slide_time = 0.5f;
    /// <summary>How far from its place a line begins to slide in, in interface units.</summary>
    private const float slide_way = 200;
    /// <summary>Seconds until a line fades, and how many more for each one that is there already.</summary>
    private const float show_time = 4, more_for_each = 0.5f;

    /// <summary>How high the newest line is, how high older ones are, and how far apart they stand, in interface units.</summary>
    internal const int height = 50, low_height = 13, gap = 1;

    /// <summary>The template of a line. Its first child slides in; the line itself keeps its place in the column.</summary>
    public Template system_message_line_fab;
    public Direction spawn_side = Direction.LEFT;

    public void AddMessage(string message)
    {
        for (int i = 0; i < Owner.Children.Count; i++) MakeRoom(Owner.Children[i], Owner.Children.Count - 1 - i);
        var line = Templates.Make(system_message_line_fab, Owner);
        // One answer a line.
        line.GetInAll<Label>()!.Text = message.Replace(", ", ",\n");
        var (group, plate) = (line.Get<Group>()!, line.Children[0]);
        group.Fade(1, fade_time).From(0);
        plate.SlideX(0, slide_time).From(spawn_side == Direction.LEFT ? -slide_way : slide_way).Ease(EaseKind.OutBack);
        group.Fade(0, fade_time).Delay(show_time + more_for_each * (Owner.Children.Count - 1)).OnComplete(() => Destroy(line));
    }

    /// <summary>Of an older line only the beginning stays, below the newer ones: all that is further down belongs to the fight.</summary>
    private static void MakeRoom(SceneObject older, int place)
    {
        var label = older.GetInAll<Label>()!;
        label.Text = label.Text.Split('\n')[0];
        older.Get<Rectangle>()!.Height = low_height;
        older.SlideY(-height - gap - place * (low_height + gap), fade_time);
    }

    public void Clear() => EngineUtil.DestroyAllChildren(Owner);
}
