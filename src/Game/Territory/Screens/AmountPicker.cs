namespace Convoy.Game;

/// <summary>Chooses a number of troops with a slider and two buttons, which turn grey at the ends of the range.</summary>
public sealed class AmountPicker
{
    readonly Slider slider;
    readonly Button more, fewer;
    readonly int min;
    readonly Action<int> show;

    public int Amount { get; private set; }
    public int Max { get; }

    /// <param name="show">Displays the amount: at once, and after every change.</param>
    public AmountPicker(Slider slider, Button more, Button fewer, int min, int max, int amount, Action<int> show)
    {
        (this.slider, this.more, this.fewer, this.min, Max, this.show) = (slider, more, fewer, min, Math.Max(min, max), show);
        XTouch.OnClick(more, () => Pick(Amount + 1));
        XTouch.OnClick(fewer, () => Pick(Amount - 1));
        slider.Changed += share => Pick((int)MathF.Ceiling(Max * share));
        Pick(amount);
    }

    void Pick(int amount)
    {
        Amount = Math.Clamp(amount, min, Max);
        // Without the event: rounding the fraction up again would turn 7 of 13 into 8.
        slider.SetQuietly(Max == min ? 1 : (Amount - min) / (float)(Max - min));
        UIGray.Set(more.Node, Amount >= Max);
        UIGray.Set(fewer.Node, Amount <= min);
        show(Amount);
    }
}
