using Engine;

namespace Vostle;

/// <summary>Asks for a line of text where the game has no text field of its own. A page answers by the name of this object; elsewhere nobody does.</summary>
public class JSPromptHost : Component
{
    private Action<bool, string>? on_complete;

    public virtual void JSPrompt(string question, string default_answer) { }
    public virtual void JSPromptInit(string host_object_name) { }

    protected override void Started() => JSPromptInit(Owner.Name);

    public void Prompt(string question, string default_answer, Action<bool, string>? on_complete)
    {
        this.on_complete = on_complete;
        JSPrompt(question, default_answer);
    }

    public void OnPromptAnswer(string answer) => on_complete?.Invoke(true, answer);

    public void OnPromptCancel() => on_complete?.Invoke(false, "");
}

/// <summary>What only a web page can do.</summary>
public static class JSUtil
{
    public static void JSOpenWindow(string url) { }
    public static void JSAlert(string str) { }
}

/// <summary>Whether a browser keeps saves. Where there is no browser, nothing speaks against it.</summary>
public sealed class IndexedDBTester : Component
{
    private const int works = 1;

    public void RunTest(Action<int> on_result) => on_result(works);
}
