/*
 * Keeps the balances of gold, gems and tickets. Each public method first tries the private Add,
 * and only when that accepts the amount does NoteChange queue a save, tell the listeners and
 * report to analytics. A refused payment returns nothing to the caller, so whoever spends must
 * check the balance beforehand.
 */
using Engine;

namespace Vostle;

public sealed partial class VostleProfileModel
{
    /// <summary>A negative amount spends. What the player can't pay changes nothing.</summary>
    public void AddGold(long amount, SourcesAndSinks source)
    {
        if (!Add(ref data.gold, amount)) return;
        // Only gains count, so spending never lowers this total; IsLater relies on that when it
        // compares two saves.
        if (amount > 0) Add(ref data.total_gold_acquired, amount);
        data.most_gold_held = Math.Max(data.most_gold_held, data.gold);
        NoteChange(on_change_gold, CurrencyID.GOLD, amount, data.gold, source);
    }

    public void AddGems(long amount, SourcesAndSinks source)
    {
        if (Add(ref data.gems, amount)) NoteChange(on_change_gems, CurrencyID.GEMS, amount, data.gems, source);
    }

    public void AddTickets(long amount, SourcesAndSinks source)
    {
        if (Add(ref data.tickets, amount)) NoteChange(on_change_tickets, CurrencyID.RED_TICKETS, amount, data.tickets, source);
    }

    private void NoteChange(Action<long, long, SourcesAndSinks>? on_change, CurrencyID currency, long amount, long balance, SourcesAndSinks source)
    {
        SaveLocal();
        on_change.Raise(amount, balance, source);
        VostleAnalytics.CurrencyEvent(source, currency, unchecked((int)amount), amount > 0);
    }

    /// <summary>False, and nothing changed, below 0. Above the largest number it stays there: wrapping would refuse a gain.</summary>
    private static bool Add(ref long balance, long amount)
    {
        long sum = Util.AddSaturated(amount, balance);
        // With a balance of 100, -100 leaves 0 and is accepted, while -150 gives -50 and leaves
        // the 100 untouched.
        if (sum < 0) return false;
        balance = sum;
        return true;
    }
}
