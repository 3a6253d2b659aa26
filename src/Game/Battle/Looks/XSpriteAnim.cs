/*
 * Update adds up frame time and, after more than 1 / FPS seconds, steps mCurFrame in the current
 * direction and shows it through SetSprite. The public controls change the flags and frame that it
 * reads. Play keeps the current frame, so replaying a finished forward run takes Rewind.
 */
namespace Convoy.Game;

/// <summary>Plays a list of sprites as a flipbook animation in its object's image.</summary>
public sealed class XSpriteAnim : Component
{
    public float FPS = 5;
    public List<Sprite> SpriteFrames = [];
    public bool IsPlaying, Foward = true, AutoPlay, Loop;

    Image? ImageSource;
    int mCurFrame;

    /// <summary>Seconds since the picture last changed.</summary>
    float mDelta;

    public int FrameCount => SpriteFrames.Count;

    protected override void Awake() => ImageSource = Node.Get<Image>();

    protected override void Start()
    {
        if (AutoPlay) Play();
    }

    protected override void Update()
    {
        if (!IsPlaying || FrameCount == 0) return;
        mDelta += Time.Delta;
        if (mDelta <= 1 / FPS) return;
        // Excess time is dropped, so a long update still advances one frame at most.
        mDelta = 0;
        int next = mCurFrame + (Foward ? 1 : -1);
        // Without Loop the last picture stays. With it, adding FrameCount avoids a negative
        // remainder: backwards from frame 0 of 4, -1 becomes 3.
        if (!Loop && (next < 0 || next >= FrameCount)) IsPlaying = false;
        else SetSprite(mCurFrame = (next + FrameCount) % FrameCount);
    }

    public void Play() => (IsPlaying, Foward) = (true, true);
    public void PlayReverse() => (IsPlaying, Foward) = (true, false);
    public void Pause() => IsPlaying = false;
    public void Resume() => IsPlaying = true;

    public void Stop()
    {
        SetSprite(mCurFrame = 0);
        IsPlaying = false;
    }

    public void Rewind()
    {
        SetSprite(mCurFrame = 0);
        Play();
    }

    /// <summary>An index outside the list shows the nearest frame.</summary>
    public void SetSprite(int index)
    {
        if (FrameCount == 0 || ImageSource == null) return;
        ImageSource.Sprite = SpriteFrames[Math.Clamp(index, 0, FrameCount - 1)];
        ImageSource.UseNativeSize();
    }
}
