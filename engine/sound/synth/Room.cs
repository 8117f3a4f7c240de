/*
 * Turns one sample sent to the echo and one sent to the room into a stereo pair. Next must be
 * called once per sample and in order, since delays, filters and places carry over between calls.
 * The echo's output also feeds the room.
 */
namespace Engine;

/// <summary>An echo that swings from side to side and grows duller, and a room of four crossed delays.</summary>
internal sealed class Room(double echoTime, double size)
{
    private static readonly int[] walls = [751, 967, 1103, 1361];
    private static readonly float echoDulling = Share(2500), wallDulling = Share(3000), rumble = Share(210);

    /// <summary>
    /// At least one sample, so an echo time of 0 still has a place to read; equal lengths let both
    /// share echoPlace.
    /// </summary>
    private readonly float[] first = new float[Math.Max(1, (int)(echoTime * Synthesiser.Rate))], second = new float[Math.Max(1, (int)(echoTime * Synthesiser.Rate))];
    private readonly float[][] delays = [.. walls.Select(wall => new float[(int)(wall * (0.6 + 0.4 * size))])];
    private readonly int[] places = new int[4];
    private readonly float[] dulled = new float[4];
    /// <summary>
    /// A fall of 60 dB spread over rounds of 0.033 s: size 0.5 takes 0.65 s and keeps 0.70 a round.
    /// </summary>
    private readonly float keep = (float)Math.Pow(10, -3 * 0.033 / (0.35 + 0.6 * size));
    private float firstDulled, secondDulled, low;
    private int echoPlace;

    /// <summary>What a simple low-pass at this frequency takes over of each new sample.</summary>
    private static float Share(double hertz) => (float)(1 - Math.Exp(-Math.Tau * hertz / Synthesiser.Rate));

    public (float Left, float Right) Next(float echo, float room)
    {
        float left = first[echoPlace], right = second[echoPlace];
        firstDulled += echoDulling * (left - firstDulled);
        secondDulled += echoDulling * (right - secondDulled);
        // New sound enters only this delay and each feeds the other, so repeats change sides.
        first[echoPlace] = echo + 0.38f * secondDulled;
        second[echoPlace] = 0.75f * firstDulled;
        if (++echoPlace == first.Length) echoPlace = 0;

        low += rumble * (room - low);                                         // the lowest notes stay out of the room
        float input = 0.5f * (room - low + 0.3f * (left + right)), sum = 0;
        Span<float> heard = stackalloc float[4];
        for (int k = 0; k < 4; k++)
        {
            heard[k] = delays[k][places[k]];
            dulled[k] += wallDulling * (heard[k] - dulled[k]);
            sum += dulled[k];
        }
        for (int k = 0; k < 4; k++)
        {
            // Taking off half the sum mixes the four but keeps their energy: 1, 0, 0, 0 becomes
            // 0.5, -0.5, -0.5, -0.5. The room dies away only through `keep` and the dulling, so
            // `keep` must stay below 1.
            delays[k][places[k]] = input + keep * (dulled[k] - 0.5f * sum);
            if (++places[k] == delays[k].Length) places[k] = 0;
        }
        return (0.7f * left + heard[0] - heard[2], 0.7f * right + heard[1] - heard[3]);
    }
}
