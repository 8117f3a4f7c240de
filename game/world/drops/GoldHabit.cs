namespace Vostle;

public enum WinSize { USUAL, BIG, HUGE }

/// <summary>The gold of the last drops. Whether the next one is a win depends on what the player is used to.</summary>
public sealed class GoldHabit
{
    private const float big = 3.5f, huge = 12;

    private readonly int[] last = new int[9], sorted = new int[9];
    private int count;

    /// <param name="usual">What somebody gets here of whom nothing is known yet.</param>
    public WinSize Judge(int gold, int usual)
    {
        if (count == 0) Array.Fill(last, usual);
        last.CopyTo(sorted, 0);
        Array.Sort(sorted);
        last[count++ % last.Length] = gold;
        float times = gold / (float)Math.Max(1, sorted[sorted.Length / 2]);
        return times >= huge ? WinSize.HUGE : times >= big ? WinSize.BIG : WinSize.USUAL;
    }
}
