using Engine;

namespace Vostle;

/// <summary>A lesson of one bubble, said in passing. The lesson is over as soon as the bubble is shown.</summary>
public abstract class Remark(string name, string text, double seconds, DialogueExpression face = DialogueExpression.NORMAL) : Tutorial(name)
{
    protected virtual string Text => text;

    protected override IEnumerator<Wait> DoRun()
    {
        Mention(Text, seconds, face: face);
        SaveProgress();
        is_finished = true;
        yield return Wait.Frame;
    }

    /// <summary>A remark shuts nothing and points at nothing. The hand that is there belongs to a reminder, and stays.</summary>
    protected override void LetGo() { }
}

/// <summary>A lesson of one bubble that lasts as long as the bubble. Whoever leaves the game meanwhile isn't told again.</summary>
public abstract class Hint(string name, string text, double seconds) : Tutorial(name)
{
    protected override IEnumerator<Wait> DoRun()
    {
        SaveProgress();
        yield return Wait.For(Dialogue.Say(text, seconds));
        is_finished = true;
    }
}
