namespace Engine;

/// <summary>Alpha and touch for everything below it.</summary>
public sealed class Group : Component
{
    private int blocks;
    private bool interactable = true;

    public float Alpha { get; set; } = 1;

    /// <summary>Off: the controls below are disabled.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            if (Owner != null && Owner.IsMade) Control.RefreshBelow(Owner);
        }
    }

    /// <summary>Off: touches fall through everything below. Alpha 0 alone does not do that.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>Whether touches reach what is below it.</summary>
    public bool IsOpen => TakesTouches && blocks == 0;

    internal override void Attached() => Owner.Group = this;

    /// <summary>Several features may block one group at the same time: it opens when the last one has given its block back.</summary>
    public IDisposable BlockTouches()
    {
        blocks++;
        return new Block(this);
    }

    private sealed class Block(Group group) : IDisposable
    {
        private bool isOver;

        public void Dispose()
        {
            if (isOver) return;
            isOver = true;
            group.blocks--;
        }
    }
}
