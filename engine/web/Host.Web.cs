namespace Engine;

public sealed partial class Host
{
    /// <summary>Answers web requests in a test.</summary>
    public TestWeb Web { get; } = new();

    /// <summary>A test's own disk and network.</summary>
    private void Isolate()
    {
        Storage.Files = new MemoryFiles();
        Engine.Web.Outside = Web;
    }
}
