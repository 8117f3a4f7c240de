namespace Engine;

/// <summary>A place that mixed sound is sent to.</summary>
public interface ISpeaker
{
    /// <summary>How many more frames it takes now, so as not to run dry before the next picture.</summary>
    int Wanted { get; }

    /// <summary>Takes frames, left and right in turn. False: it is gone and won't come back.</summary>
    bool Take(ReadOnlySpan<float> stereo);
}
