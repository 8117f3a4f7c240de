using Engine;

namespace Vostle;

/// <summary>Said in passing. It counts as heard.</summary>
public abstract class Remark(string name, string text, double seconds, DialogueExpression face = DialogueExpression.NORMAL) : Tutorial(name)
{
    protected virtual string Text => text;

    protected virtual void Speak() => Mention(Text, seconds, face: face);

    protected override IEnumerator<Wait> DoRun()
    {
        Speak();
        SaveProgress();
        is_finished = true;
        yield return Wait.Frame;
    }
}

/// <summary>Said where one is just busy. Whoever leaves in the middle has been told.</summary>
public abstract class Hint(string name, string text, double seconds) : Tutorial(name)
{
    protected override IEnumerator<Wait> DoRun()
    {
        SaveProgress();
        yield return Wait.For(Dialogue.Say(text, seconds));
        is_finished = true;
    }
}
