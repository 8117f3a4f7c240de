using Engine;

namespace Vostle;

/// <summary>Explains one thing, once.</summary>
public abstract class Tutorial(string name)
{
    /// <summary>Its progress is saved under it.</summary>
    public readonly string name = name;
    public bool is_active;
    public bool is_finished;
    public Component coro_host;

    public void Start(Component coro_host)
    {
        this.coro_host = coro_host;
        coro_host.Run(Run());
    }

    public virtual bool CheckStartConditions() => false;

    public bool IsActive() => is_active;

    public bool IsFinished() => is_finished || VostleUtil.GetProfile().GetTutorialProgress(name) > 0;

    public IEnumerator<Wait> Run() { yield break; }

    protected abstract IEnumerator<Wait> DoRun();
}
