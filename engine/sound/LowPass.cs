namespace Engine;

/// <summary>A two-pole low-pass that can be tuned while it sounds.</summary>
internal struct LowPass
{
    private float a1, a2, a3, first, second;

    /// <param name="resonance">0 is flat; more lifts the tones at the edge.</param>
    public void Tune(double hertz, int rate, double resonance = 0)
    {
        double g = Math.Tan(Math.PI * Math.Min(hertz, rate * 0.45) / rate);
        a1 = (float)(1 / (1 + g * (g + Math.Sqrt(2) / (1 + resonance))));
        a2 = (float)(g * a1);
        a3 = (float)(g * a2);
    }

    public float Next(float input)
    {
        float rest = input - second, middle = a1 * first + a2 * rest, low = second + a2 * first + a3 * rest;
        first = 2 * middle - first;
        second = 2 * low - second;
        return low;
    }
}
