/*
 * Renders the game's sounds to samples and measures their length, loudness, balance and ends, and
 * checks that recorded files are decoded to the right duration and level. Faults are gathered in a
 * list instead of asserted one by one, so a single run names the failing files with their
 * measurements.
 */
using Convoy.Desktop;

namespace Convoy.Tests;

/// <summary>Nobody hears the sounds in a test, so their samples are measured: all that lie under data/.</summary>
public sealed class SoundSamplesTests
{
    [Fact]
    public void Every_sound_is_audible_never_cut_off_and_ends_or_repeats_without_a_click()
    {
        using var game = TestGame.Start();
        var faults = new List<string>();
        foreach (string file in Resources.Source.List("").Where(file => Path.GetExtension(file) is ".sound" or ".music"))
        {
            var clip = Resources.Clip(Path.ChangeExtension(file, null))!;
            var samples = Synth.Render(clip);
            Assert.Equal(clip.Length, (float)samples.Count / Samples.Rate, 3);

            // The sample is widened to int first, because the absolute value of -32768 doesn't fit
            // into 16 bits.
            int loudest = samples.Data.Max(sample => Math.Abs((int)sample));
            double mean = samples.Data.Average(sample => (double)sample) / loudest;
            double power = Math.Sqrt(samples.Data.Average(sample => (double)sample * sample));
            // The channels alternate in the data, so the last sample belongs to the last channel,
            // and its counterpart in the first moment is at Channels - 1: index 1 in stereo.
            int last = samples.Data[^1], seam = Math.Abs(last - samples.Data[samples.Channels - 1]);
            if (loudest is < 3000 or > 32000) faults.Add($"{file}: loudest point {loudest}");
            if (power < 300) faults.Add($"{file}: hardly audible, {power:0}");
            if (Math.Abs(mean) > .01) faults.Add($"{file}: off the middle by {mean:0.000}");
            // A repeating clip may jump a tenth of its loudest point from its end to its
            // beginning; one that stops must be within a hundredth of silence. At a loudest point
            // of 20000 these are 2000 and 200.
            if (clip.Wraps ? seam > loudest * .1 : Math.Abs(last) > loudest * .01) faults.Add($"{file}: a click at the end");
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Sound_files_are_decoded_at_the_mixer_s_rate()
    {
        var wav = RecordingDecoder.Decode(new(SoundFiles.Wav(4000, 1000), ".wav"));
        Assert.Equal(.5f, (float)wav.Count / Samples.Rate, .01f);
        // The level must survive the change of rate: the middle sample stays within one percent of
        // the 1000 that went in.
        Assert.InRange(wav.Data[wav.Data.Length / 2], 990, 1010);
        Assert.Equal(1.2f, (float)RecordingDecoder.Decode(new(SoundFiles.Mpeg(50), ".mp3")).Count / Samples.Rate, .05f);
        Assert.Throws<InvalidDataException>(() => RecordingDecoder.Decode(new([1, 2, 3], ".mp3")));
    }
}
