/*
 * Renders the pieces and the effects, saves each as a WAV file, draws them on one sheet and prints
 * their measurements. Pieces come first, then the effects with their takes, and the sheet is saved
 * last, when everything is drawn. A failed measure doesn't stop the run; it only turns the exit
 * code from 0 to 1.
 */
using Engine;

namespace Assets;

/// <summary>Everything there is to hear, as files to listen to, as one picture, and measured.</summary>
public static class SoundBench
{
    private const int Width = 1210, Row = 134, Small = 130, Columns = 8;

    public static int Run(string folder)
    {
        Directory.CreateDirectory(folder);
        var scores = SoundFiles.ScoreNames().Select(SoundFiles.Score).ToList();
        var effects = SoundEffect.All();
        var shared = Measure.SharedKey(scores);
        // The effect rows are rounded up: 9 effects in 8 columns give (9 + 7) / 8 = 2 rows.
        var sheet = new SoundSheet(Width, scores.Count * Row + 10 + (effects.Count + Columns - 1) / Columns * Small);
        bool passes = true;

        void Report(string name, IEnumerable<Measure> measures)
        {
            Console.WriteLine($"{name}: {string.Join(", ", measures)}");
            passes &= measures.All(measure => measure.Passes);
        }

        // Only the rendering runs in parallel. The loop body takes the results one at a time in
        // score order, so the sheet, the console and the flag need no lock.
        foreach (var (score, mix) in scores.AsParallel().AsOrdered().Select(score => (score, Performance.Render(score))))
        {
            WavFile.Save(Path.Combine(folder, score.Name + ".wav"), mix.Left, mix.Right);
            float[] middle = [.. mix.Left.Zip(mix.Right, (a, b) => (a + b) / 2)];
            sheet.Draw(score.Name, middle, (double)middle.Length / Synthesiser.Rate, 5, 5 + scores.IndexOf(score) * Row, Width - 10, 86);
            var teacher = new Teacher(score);
            Report(score.Name, [.. Measure.Of(score, mix.Left, mix.Right), .. teacher.Measures()]);
            foreach (string remark in teacher.Remarks) Console.WriteLine("  " + remark);
        }
        for (int i = 0; i < effects.Count; i++)
            for (int take = 0; take < effects[i].TakeCount; take++)
            {
                var sound = effects[i].Render(take);
                // The first take keeps the bare name, the second ends in ".2".
                string name = effects[i].Name + (take == 0 ? "" : $".{take + 1}");
                WavFile.Save(Path.Combine(folder, name + ".wav"), sound);
                if (take == 0) sheet.Draw(name, sound, 0.8, 5 + i % Columns * 151, 10 + scores.Count * Row + i / Columns * Small, 143, 86);
                Report(name, Measure.Of(effects[i], sound, shared));
            }
        sheet.Picture.Save(Path.Combine(folder, "sound.png"));
        return passes ? 0 : 1;
    }
}
