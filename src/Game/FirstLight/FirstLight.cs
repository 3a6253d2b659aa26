/*
 * Runs the start screen, a persisted panel that loads the camp scene and marches the squad out and
 * home by turns. Enter waits for the scene and records a Post for each soldier it finds; March
 * flips away and starts one Walk per post. These routines share marching, and the button stays
 * locked until the last Walk has counted it down to zero, so away keeps its value while anyone
 * walks. Tell redraws the button and texts from both fields and has to follow a change to either.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>The panel over the camp, until the lobby takes its place: sends the four soldiers up the lane and back.</summary>
public sealed class FirstLight : Component
{
    const float marchSpeed = 2.5f;                          // units a second, as the running legs suggest

    public Text title, note, order;
    public Button go;

    readonly List<Post> posts = [];
    bool away;
    int marching;

    /// <summary>Where a soldier stands at the camp, where he passes the car, and where he halts up the lane.</summary>
    readonly record struct Post(Node Soldier, Vector3 Place, Quaternion Turn, Vector3 Beside, Vector3 Ahead);

    /// <summary>The start of the game.</summary>
    public static void Begin() => Node.Clone(Resources.Template("XUIs/first_light")!, null).Persist();

    protected override void Start()
    {
        title.Content = XLanguage.ChangeText("前哨营地", "Outpost camp");
        go.Clicked += March;
        Tell();
        XMusic.Play(Resources.Clip("XSounds/bgm/main_bgm_0"), .6f, true);
        StartRoutine(Enter());
    }

    IEnumerator<Wait> Enter()
    {
        // The lookups below need the loaded scene's nodes. If one is missing, the routine ends and
        // no posts exist.
        yield return Wait.Until(Scenes.Load("new_xinchangjing"));
        var (camera, view, camp) = (Camera.Main, Node.FindActive("cameraBeginTrans"), Node.FindActive("waiting"));
        if (camera == null || view == null || camp == null) yield break;
        camera!.Node.Position = view!.Position;
        camera.Node.Rotation = view.Rotation;

        AddPost(camp!, "one", 9.2f, 57);
        AddPost(camp!, "two", 15.8f, 57);
        AddPost(camp!, "three", 9.8f, 60);
        AddPost(camp!, "four", 15.2f, 60);
    }

    void AddPost(Node camp, string name, float x, float z)
    {
        // Place and Turn are read before the soldier first walks, so they lead him home later. A
        // name not found is skipped.
        if (camp.Find(name) is { } soldier) posts.Add(new(soldier, soldier.Position, soldier.Rotation, new(x, 0, 47), new(x, 0, z)));
    }

    void March()
    {
        away = !away;
        // Set before the routines start, since each takes one off as it ends.
        marching = posts.Count;
        foreach (var post in posts) StartRoutine(Walk(post, away ? [post.Beside, post.Ahead] : [post.Beside, post.Place]));
        Tell();
    }

    IEnumerator<Wait> Walk(Post post, Vector3[] way)
    {
        var soldier = post.Soldier;
        var animator = soldier.GetBelow<Animator>();
        if (animator != null) animator.CrossFade("run");
        foreach (var point in way)
        {
            // Deriving the time from the distance keeps the pace even: from z 47 to 57 is 10
            // units, so 4 seconds, and from 47 to 60 it is 5.2.
            float seconds = Vector3.Distance(soldier.Position, point) / marchSpeed;
            if (Angles.Look(point - soldier.Position) is { } turn) Tween.Rotate(soldier, turn, .3f);
            Tween.Move(soldier, point, seconds).With(Ease.Linear);
            yield return Wait.Seconds(seconds);
        }
        if (animator != null) animator.CrossFade(away ? "idle" : animator.DefaultState);
        Tween.Rotate(soldier, away ? Quaternion.Identity : post.Turn, .4f);
        marching--;
        Tell();
    }

    void Tell()
    {
        go.Interactable = marching == 0;
        order.Content = away ? XLanguage.ChangeText("回营", "Back to camp") : XLanguage.ChangeText("出发", "March");
        note.Content = marching > 0 ? XLanguage.ChangeText("小队正在行军……", "The squad is on the march ...")
            : away ? XLanguage.ChangeText("小队守在前方，等你下令。", "The squad holds the lane ahead.")
            : XLanguage.ChangeText("四名士兵在篝火旁待命。", "Four soldiers wait by the fire.");
    }
}
