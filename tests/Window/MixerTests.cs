/*
 * Feeds sine tones to the mixer and judges the mixed buffer by its numbers, without a sound
 * device. A click or a seam shows as a jump between neighbouring samples that is larger than the
 * tone itself can make.
 */
using Convoy.Desktop;

namespace Convoy.Tests;

public sealed class MixerTests
{
    /// <summary>Whole swings, so that it repeats evenly.</summary>
    static Samples Tone(int swings, int count, float level) =>
        new([.. Enumerable.Range(0, count).Select(i => (short)(MathF.Sin(i * MathF.Tau * swings / count) * level * short.MaxValue))], 1);

    static MixerVoice Start(Mixer mixer, Samples samples, bool loops, float speed = 1)
    {
        var voice = mixer.Claim(1)!;
        voice.Start(samples, 0);
        (voice.Loops, voice.Speed, voice.Left, voice.Right) = (loops, speed, 1, 1);
        return voice;
    }

    static float LargestStep(float[] sound)
    {
        // Left and right samples alternate in the buffer, so each one is compared with the one two
        // places before, which belongs to the same channel.
        float largest = 0;
        for (int i = 2; i < sound.Length; i++) largest = Math.Max(largest, Math.Abs(sound[i] - sound[i - 2]));
        return largest;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(.9f)]
    [InlineData(2)]
    public void A_loop_has_no_seam_and_ends_without_a_click(float speed)
    {
        var mixer = new Mixer();
        var voice = Start(mixer, Tone(swings: 10, count: 1000, level: .5f), loops: true, speed);
        var sound = new float[44100];
        mixer.Mix(sound);
        // The steepest step of a sine is its level times the angle per sample: .5 × τ × 10 / 1000,
        // about .031 at speed 1, with 5% to spare.
        float smooth = .5f * MathF.Tau * .01f * speed * 1.05f;
        Assert.InRange(LargestStep(sound), smooth / 2, smooth);

        // The voice must fade out within the next buffer, since stopping at once would make a step
        // above the limit.
        voice.Cut();
        mixer.Mix(sound);
        Assert.InRange(LargestStep(sound), 0, smooth);
        Assert.True(voice.Free);
    }

    [Fact]
    public void Many_loud_sounds_turn_each_other_down_and_a_louder_one_replaces_the_quietest()
    {
        var mixer = new Mixer();
        var tone = Tone(swings: 100, count: 20000, level: .9f);
        // The left volumes rise from 1, so voice 0 is the quietest and the one to be replaced.
        for (int i = 0; i < mixer.Voices.Length; i++) Start(mixer, tone, loops: false).Left = 1 + i;
        var sound = new float[8000];
        mixer.Mix(sound);
        Assert.InRange(sound.Max(Math.Abs), .9f, .99f);
        Assert.Null(mixer.Claim(1.5f));
        Assert.Same(mixer.Voices[0], mixer.Claim(5));
    }
}
