namespace Engine;

/// <summary>One of several texts. A click opens their list, which lies over everything else until one is chosen or it is tapped away.</summary>
public class DropDown : Control, IClick, ISubmit
{
    private readonly List<string> options = [];
    private int value;
    private SceneObject? cover;

    public Action<int>? OnChange { get; set; }

    /// <summary>Shows the chosen text.</summary>
    public Label? Caption { get; set; }

    /// <summary>A layout group that takes the rows; inactive while it is closed.</summary>
    public SceneObject? List { get; set; }

    /// <summary>Makes a row: an object with a button whose first label takes the text.</summary>
    public Func<SceneObject>? Row { get; set; }

    public IReadOnlyList<string> Options => options;

    public bool IsOpen => cover.Exists();

    public int Value
    {
        get => value;
        set
        {
            if (this.value == value) return;
            SetQuietly(value);
            OnChange?.Invoke(this.value);
        }
    }

    public void SetOptions(IEnumerable<string> texts)
    {
        Close();
        options.Clear();
        options.AddRange(texts);
        SetQuietly(value);
    }

    /// <summary>Without its event.</summary>
    public void SetQuietly(int value)
    {
        this.value = Math.Clamp(value, 0, Math.Max(0, options.Count - 1));
        if (Caption.Exists()) Caption.Text = options.Count > 0 ? options[this.value] : "";
    }

    public virtual void Click(in PointerEvent e) => Submit();

    public virtual void Submit()
    {
        if (!IsLive || !IsInteractable) return;
        if (IsOpen) Close();
        else Open();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Close();
    }

    private void Open()
    {
        if (List == null || Row == null || Canvas.Above(Owner) is not { } canvas) return;
        cover = Templates.Place(new SceneObject("drop_down_cover")
        {
            Rectangle.Fill(), new Image { Color = Rgba.Clear }, new Button { OnClick = Close },
        }, canvas.Owner);
        for (int i = 0; i < options.Count; i++)
        {
            int choice = i;
            var row = Templates.Place(Row(), List);
            row.GetInAll<Label>()!.Text = options[i];
            row.GetInAll<Button>()!.OnClick = () => Choose(choice);
        }
        List.SetParent(cover, keepWorld: true);
        List.Active = true;
    }

    private void Choose(int choice)
    {
        Close();
        Value = choice;
    }

    private void Close()
    {
        if (!cover.Exists()) return;
        if (List.Exists())
        {
            List.Active = false;
            foreach (var row in List.Children.ToArray()) Destroy(row);
            if (Owner.Exists()) List.SetParent(Owner, keepWorld: true);
        }
        Destroy(cover);
        cover = null;
    }
}
