using Engine;

namespace Vostle;

/// <summary>Weighted options, adjustable while their total stays the same.</summary>
public sealed class ProbabilityMassFunction
{
    public OrderedDictionary<int, float> options;
    public readonly OrderedDictionary<int, float> og_options;
    public RandomSource random = new SeededRandom();

    public ProbabilityMassFunction(IEnumerable<KeyValuePair<int, float>> options) =>
        (this.options, og_options) = (new(options), new(options));

    public float GetProbability(int option_id) => options.GetValueOrDefault(option_id);

    /// <summary>Draws an option, walking them from the likeliest; when they add up to less than the draw, the least likely one has it.</summary>
    public int Roll()
    {
        var ordered = options.OrderByDescending(option => option.Value).ToList();
        double u = random.NextDouble();
        float sum = 0;
        foreach (var (id, probability) in ordered)
            if (u < (sum += probability)) return id;
        return ordered[^1].Key;
    }

    /// <summary>Makes an option likelier. The others give it what they lose in proportion to what they have.</summary>
    public void ProportionalAdjust(int option_id, float adjust_delta)
    {
        float others = 0;
        foreach (var (id, p) in options)
            if (id != option_id) others += p;
        Adjust(option_id, adjust_delta, p => p / others * adjust_delta);
    }

    /// <summary>Makes an option likelier. The others give it equal parts.</summary>
    public void EvenAdjust(int option_id, float adjust_delta)
    {
        int others = options.Count - 1;
        Adjust(option_id, adjust_delta, _ => adjust_delta / others);
    }

    /// <summary>Changes nothing: there is no rule yet by which the others would give.</summary>
    public void WeightedAdjust(int option_id, float adjust_delta, IReadOnlyDictionary<int, float> weights) { }

    public void Reset() => options = new(og_options);

    private void Adjust(int option_id, float adjust_delta, Func<float, float> share_of)
    {
        if (!options.ContainsKey(option_id)) return;
        foreach (var (id, p) in options.ToArray())
            options[id] = id == option_id ? p + adjust_delta : p - share_of(p);
    }
}

public sealed record ProbabilityOption(float probability, bool is_locked);
