/*
 * Turns the command line into one Options object that the rest of the program only reads. Read
 * goes through the words from left to right, sets the plain switches itself and hands each option
 * with a value to Take. The first word that can't be used ends the reading, and the caller gets
 * null and a message instead of half-filled options. Options that weren't given stay null or
 * false, which leaves the defaults to the code that uses them.
 */
using System.Globalization;

namespace Desktop;

/// <summary>What the command line asks for.</summary>
internal sealed record Options
{
    public const string Help = """
        vostle [options]
          --headless            no window, no sound device
          --seconds N           ends after N seconds of game time; exit code 1 if an error was logged
          --fast                as fast as the machine can, in steps of 1/30 s, without a window; saves when it ends
          --shots DIR           a picture of the screen every 5 seconds of game time and at the end
          --data DIR            another data folder
          --seed N              repeatable random numbers
          --date DATE           starts on another date, such as 2026-01-10T12:00:00Z
          --restless            presses everything at random without a window and says what goes wrong; keeps nothing without --data
          --bot N               plays by itself without a window, three sessions of N seconds a day, and notes in ai_*.csv what each has brought
          --scene NAME          opens one screen or fight of the bench; --list names them
          --help                this list
        """;

    public bool Headless { get; private set; }
    public bool Fast { get; private set; }
    public bool Restless { get; private set; }
    public bool IsHelp { get; private set; }
    public bool List { get; private set; }
    public float? Seconds { get; private set; }
    public string? Shots { get; private set; }
    public string? Data { get; private set; }
    public string? Scene { get; private set; }
    public int? Seed { get; private set; }
    /// <summary>Seconds that each session of the bot lasts.</summary>
    public float? Bot { get; private set; }
    public DateTime? Date { get; private set; }

    /// <summary>Whether the game runs without a window. Nobody could follow a fast game, and neither the bot nor the restless player has eyes.</summary>
    public bool IsUnseen => Headless || Fast || Restless || Bot != null;

    /// <summary>Reads the command line. None when a word is unknown or its value can't be read; then <paramref name="problem"/> says which.</summary>
    public static Options? Read(string[] words, out string problem)
    {
        // A repeated option keeps its last value. An early --help doesn't end the reading, so a
        // wrong word after it is still an error.
        var options = new Options();
        problem = "";
        for (int i = 0; i < words.Length; i++)
        {
            string word = words[i];
            // An assignment has the value true here, so each arm sets its switch and reports
            // success at once. Any other word takes the next one as its value, and ++i skips that
            // one in the loop; as the last word it fails without a look at Take.
            bool isKnown = word switch
            {
                "--headless" => options.Headless = true,
                "--fast" => options.Fast = true,
                "--restless" => options.Restless = true,
                "--help" or "-h" => options.IsHelp = true,
                "--list" => options.List = true,
                _ => i + 1 < words.Length && options.Take(word, words[++i]),
            };
            if (isKnown) continue;
            problem = $"There is no option \"{word}\", or its value is missing or wrong.";
            return null;
        }
        return options;
    }

    /// <summary>
    /// Returns false for an unknown option as well as for an unreadable value, and changes nothing
    /// then.
    /// </summary>
    private bool Take(string word, string value)
    {
        if (value == "") return false;
        // Numbers and dates are read the same way on every machine, with a point as the decimal
        // sign.
        var culture = CultureInfo.InvariantCulture;
        // A date without a zone counts as UTC and one with a zone is converted: 12:00+02:00
        // becomes 10:00 UTC.
        const DateTimeStyles utc = DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal;
        switch (word)
        {
            // When a condition fails, the switch goes on to the default, so "--seconds abc" is
            // refused like an unknown option.
            case "--seconds" when float.TryParse(value, culture, out float seconds): Seconds = seconds; return true;
            case "--bot" when float.TryParse(value, culture, out float length) && length > 0: Bot = length; return true;
            case "--seed" when int.TryParse(value, culture, out int seed): Seed = seed; return true;
            case "--date" when DateTime.TryParse(value, culture, utc, out var date): Date = date; return true;
            case "--shots": Shots = value; return true;
            case "--data": Data = value; return true;
            case "--scene": Scene = value; return true;
            default: return false;
        }
    }
}
