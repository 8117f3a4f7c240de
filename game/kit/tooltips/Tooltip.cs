using System.Numerics;
using System.Text;
using Engine;

namespace Vostle;

/// <summary>The bubble of a tip, beside what it describes.</summary>
public sealed class Tooltip : Component
{
    private const float fade_time = 0.25f;
    /// <summary>The share of the screen's width that a line may fill, and the pixels that count for a letter.</summary>
    private const float share_of_screen = 0.25f, letter_width = 6;

    private SceneObject subject_go;
    private HorizontalAlignment h_align;
    private VerticalAlignment v_align;
    private Vector2 offset;
    private bool is_despawning;

    public Label text;

    public void Init(SceneObject subject, string message, HorizontalAlignment h_align, VerticalAlignment v_align, Vector2 offset)
    {
        (subject_go, this.h_align, this.v_align, this.offset) = (subject, h_align, v_align, offset);
        text.Text = WrapText(message);
        is_despawning = false;
        Run(PositionAndShow());
    }

    /// <summary>Breaks lines by their number of letters, spaces left out.</summary>
    public static string WrapText(string message) => string.Join('\n', message.Split('\n').Select(WrapLine));

    private static string WrapLine(string message)
    {
        float budget = Screen.Width * share_of_screen / letter_width;
        int count = 0;
        var wrapped = new StringBuilder();
        foreach (string word in message.Split(' '))
        {
            if (budget < word.Length + count)
            {
                wrapped.Append('\n');
                count = 0;
            }
            wrapped.Append(word).Append(' ');
            count += word.Length;
        }
        return wrapped.ToString();
    }

    public void PrettyDespawn()
    {
        if (is_despawning) return;
        is_despawning = true;
        var group = Get<Group>()!;
        Tweens.Kill(group, complete: true);
        group.Fade(0, fade_time).Real().OnComplete(() => Pool.Return(Owner));
    }

    private IEnumerator<Wait> PositionAndShow()
    {
        yield return Wait.Frame;
        // The pointer only passed by.
        if (is_despawning) yield break;
        if (!subject_go.Exists())
        {
            PrettyDespawn();
            yield break;
        }
        var place = Get<Rectangle>()!;
        Ui.LayoutNow(place);
        var free = Vector2.Max(Vector2.Zero, (Owner.Parent!.Get<Rectangle>()!.Size - place.Size) / 2);
        var away = Beside(place.Size, subject_go.Get<Rectangle>()!.Size);
        // Where the screen ends, the bubble changes to the other side of its subject.
        if (MathF.Abs(place.Anchored.Y + away.Y) > free.Y && MathF.Abs(place.Anchored.Y - away.Y) <= free.Y) away.Y = -away.Y;
        place.Anchored = Vector2.Clamp(place.Anchored + away, -free, free);
        Get<Group>()!.Fade(1, fade_time).Real();
    }

    /// <summary>The way from the subject's middle to the bubble's.</summary>
    private Vector2 Beside(Vector2 size, Vector2 subject_size)
    {
        var away = (size + subject_size) / 2;
        float x = h_align switch { HorizontalAlignment.RIGHT => away.X, HorizontalAlignment.LEFT => -away.X, _ => 0 };
        float y = v_align switch { VerticalAlignment.TOP => away.Y, VerticalAlignment.BOTTOM => -away.Y, _ => 0 };
        return new Vector2(x, y) + offset;
    }
}
