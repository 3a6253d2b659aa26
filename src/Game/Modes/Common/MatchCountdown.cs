using System.Globalization;

namespace Convoy.Game;

/// <summary>The time that the player has to set his line-up before a match. Its template is XUIs/modes/countdown.</summary>
public sealed class MatchCountdown : Component
{
    public Slider timeSlider;
    public Text timeText;

    Action? onEnd;
    float targetTime;
    LastShown<int> tenths;

    /// <summary>Seconds left.</summary>
    public float time { get; private set; }

    /// <summary>False before <see cref="Begin"/> and after the end.</summary>
    public bool IsRunning => onEnd is not null;

    /// <param name="onEnd">Runs once: when the time is up, or at <see cref="Finish"/>.</param>
    public void Begin(float seconds, Action onEnd)
    {
        time = targetTime = seconds;
        this.onEnd = onEnd;
        Show();
    }

    /// <summary>Ends the wait now. Only the first call counts, so the ready button and the clock cannot both start the match.</summary>
    public void Finish()
    {
        var callback = onEnd;
        onEnd = null;
        callback?.Invoke();
    }

    protected override void Update()
    {
        if (!IsRunning || XTurnOn.instance.IsOn(XGameConsts.k_turn_on_ban_daojishi)) return;
        if (time <= 0)
        {
            Finish();
            return;
        }
        time = MathF.Max(0, time - Time.Delta);
        Show();
    }

    void Show()
    {
        timeSlider.Value = time / targetTime;
        int rounded = (int)MathF.Round(time * 10);
        if (tenths.Changed(rounded))
            timeText.Content = (rounded / 10f).ToString("0.0", CultureInfo.InvariantCulture) + XLanguage.GetText(XGameTexts.k_time_s);
    }
}
