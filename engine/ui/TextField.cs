/*
 * Keeps a line of text and a caret index in step with a label, a hint and a caret mark. Keys come
 * in through Insert and Press and go on to Change, which stores text and caret together, redraws
 * and then raises the event. The static focused is shared by all fields, so only one is typed into
 * at a time. Show derives what is visible from text, caret and focus, so new code that changes
 * these has to call it.
 */
namespace Engine;

/// <summary>One line of text to type into. While it is focused, it keeps all keys to itself.</summary>
public class TextField : Control, IClick
{
    private static TextField? focused;
    private string text = "";
    private int caret;
    private Label? label;

    static TextField() => Host.OnReset(() => focused = null);

    /// <summary>The one that is typed into.</summary>
    public static TextField? Focused => focused is { IsLive: true } ? focused : null;

    public Action<string>? OnChange { get; set; }

    /// <summary>Enter was pressed, or something else touched.</summary>
    public Action<string>? OnEnd { get; set; }

    public int MaxLength { get; set; } = int.MaxValue;

    /// <summary>Shows the text, from its rectangle's left edge.</summary>
    public Label? Label
    {
        get => label;
        set
        {
            label = value;
            // Typed angle brackets have to appear as letters, not be read as a tag.
            if (label != null) label.ReadsTags = false;
            Show();
        }
    }

    /// <summary>Shown while there is no text.</summary>
    public SceneObject? Hint { get; set; }

    /// <summary>Stands beside the label, with the same left edge, while it is typed into.</summary>
    public SceneObject? Caret { get; set; }

    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            SetQuietly(value);
            OnChange?.Invoke(text);
        }
    }

    /// <summary>Without its event.</summary>
    public void SetQuietly(string value)
    {
        text = value.Length > MaxLength ? value[..MaxLength] : value;
        caret = text.Length;
        Show();
    }

    public void Focus()
    {
        if (focused == this || !IsLive || !IsInteractable) return;
        // The old field leaves first, so its OnEnd runs before this one takes the focus.
        focused?.Leave();
        (focused, caret) = (this, text.Length);
        Show();
    }

    public void Leave()
    {
        if (focused != this) return;
        // Cleared before OnEnd, so a handler finds no focused field and may focus another.
        focused = null;
        Show();
        OnEnd?.Invoke(text);
    }

    public virtual void Click(in PointerEvent e) => Focus();

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Show();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        // Drops the focus without OnEnd, unlike Leave.
        if (focused == this) focused = null;
    }

    /// <summary>
    /// Climbs from the touched object through its parents, so a touch on a child of the focused
    /// field keeps the focus, while one on nothing ends it.
    /// </summary>
    internal static void LeaveUnless(SceneObject? hit)
    {
        while (hit != null && hit != focused?.Owner) hit = hit.Parent;
        if (hit == null) Focused?.Leave();
    }

    internal void Insert(string typed)
    {
        typed = string.Concat(typed.Where(letter => !char.IsControl(letter)));
        // With MaxLength 10 and 8 letters present, typing abc adds only ab; with no room left
        // nothing changes.
        int room = Math.Min(typed.Length, MaxLength - text.Length);
        if (room > 0) Change(text.Insert(caret, typed[..room]), caret + room);
    }

    internal void Press(Key key)
    {
        switch (key)
        {
            case Key.Enter or Key.Escape: Leave(); break;
            case Key.Backspace when caret > 0: Change(text.Remove(caret - 1, 1), caret - 1); break;
            case Key.Delete when caret < text.Length: Change(text.Remove(caret, 1), caret); break;
            case Key.Left: Change(text, Math.Max(0, caret - 1)); break;
            case Key.Right: Change(text, Math.Min(text.Length, caret + 1)); break;
            case Key.Home: Change(text, 0); break;
            case Key.End: Change(text, text.Length); break;
        }
    }

    private void Change(string value, int newCaret)
    {
        // Compared before the text is replaced: a caret move passes the same text and raises no
        // event.
        bool isNew = value != text;
        (text, caret) = (value, newCaret);
        Show();
        if (isNew) OnChange?.Invoke(text);
    }

    private void Show()
    {
        if (Hint.Exists()) Hint.Active = text.Length == 0 && focused != this;
        if (Caret.Exists()) Caret.Active = focused == this;
        if (!label.Exists()) return;
        // A text too long for the field shows the part around the caret.
        float room = label.Owner?.Rect is { Width: > 0 } rect ? rect.Width : float.PositiveInfinity;
        // Letters are dropped from the left until the part up to the caret fits, then from the
        // right, but not past the caret. If three letters fit, six letters with the caret at 5
        // show as 2 up to 5.
        int first = 0, end = text.Length;
        while (first < caret && Length(first, caret) > room) first++;
        while (end > caret && Length(first, end) > room) end--;
        label.Text = text[first..end];
        if (Caret?.Rect is { } mark) mark.X = Length(first, caret);
    }

    private float Length(int from, int to) => label!.PenAfter(text.AsSpan(from, to - from));
}
