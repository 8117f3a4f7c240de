namespace Vostle;

/// <summary>Saved: the step reached in one tutorial.</summary>
public sealed class TutorialProgressPair
{
    public string Key = "";
    public int Value;

    public TutorialProgressPair() { }

    public TutorialProgressPair(string key, int value)
    {
        Key = key;
        Value = value;
    }
}
