/*
 * Measures a host frame with a chosen number of sprites, drawn or not. Setup places a main camera
 * and the sprites, each with a Drifter that gives it a new position every frame, so no frame can
 * profit from sprites that stand still.
 */
using BenchmarkDotNet.Attributes;
using Engine;
using Vostle;

namespace Bench;

/// <summary>Frames with many sprites that all move. 60 frames a second leave 16 ms for everything.</summary>
[Measured]
public class SpritesBench
{
    private Host host = null!;

    [Params(200, 2_000, 10_000)]
    public int Count { get; set; }

    [Params(false, true)]
    public bool IsDrawn { get; set; }

    [GlobalSetup]
    public void Setup()
    {
        host = Host.Headless(draw: IsDrawn);
        Templates.Place(new("camera") { new Camera { IsMain = true } });
        var kinds = CharacterDefStore.GetAll().Keys.Select(static kind => CharacterDataHelpers.GetSprite(kind, 0)).Where(static sprite => sprite != null).ToArray();
        for (int i = 0; i < Count; i++)
            Templates.Place(new("sprite") { new SpriteRenderer { Sprite = kinds[i % kinds.Length] }, new Drifter(i) }).Scale = new(2);
        host.Run(0.5f);
    }

    [GlobalCleanup] public void Close() => host.Dispose();

    [Benchmark] public void Frame() => host.Frame();

    /// <summary>Circles around a place of its own.</summary>
    private sealed class Drifter(int number) : Component, IFrame
    {
        /// <summary>
        /// Starting at its own number puts neighbours at different points of their circles.
        /// </summary>
        private float angle = number;

        public void Frame(float dt)
        {
            angle += dt;
            // A grid of 50 columns and 90 rows, 0.1 apart, with circles of radius 0.2. Number 57
            // has column 7 and row 1, so it circles around (-1.8, -4.4); from 4,500 on, places are
            // shared.
            Owner.Position = new(number % 50 * 0.1f - 2.5f + 0.2f * MathF.Cos(angle), number / 50 % 90 * 0.1f - 4.5f + 0.2f * MathF.Sin(angle));
        }
    }
}
