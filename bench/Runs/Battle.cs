using System.Numerics;

namespace Convoy.Bench;

/// <summary>
/// The largest battle there is, without a window: 60 soldiers of about ten animated parts who march, look out for each
/// other and shoot, 60 bullets in the air, scenery, and a HUD of about 150 objects with a health bar over each head.
/// </summary>
public sealed class Battle : IMeasuredRun
{
    const int soldiers = 60, bullets = 60;

    static readonly string[] times = [.. Enumerable.Range(0, 180).Select(second => $"{second / 60}:{second % 60:00}")];

    readonly Random random = new(1);
    Text? clock;
    double drawn;

    /// <summary>Both sides have met and gone on to the other end by then.</summary>
    public int WarmUp => 4000;

    public void Prepare()
    {
        new Node("camera") { LocalPosition = new Vector3(12.5f, 30, 20), LocalEuler = new Vector3(40, 0, 0) }.Add<Camera>();
        new Node("lane") { LocalPosition = new Vector3(12.5f, 0, 60) }.Add<WalkArea>();
        for (int i = 0; i < 100; i++) AddScenery(i);

        var canvas = new Node("hud");
        canvas.Add<Canvas>();
        Node.Clone(Resources.Template("XUIs/kit/showcase")!, canvas);
        var timer = new Node("timer", canvas);
        timer.Add<UiRect>();
        clock = timer.Add<Text>();
        for (int i = 0; i < 10; i++) AddMotion(i);
        var all = new List<Fighter>();
        for (int i = 0; i < soldiers; i++) all.Add(AddSoldier(i, canvas));
        foreach (var soldier in all) soldier.Foe = all[(all.IndexOf(soldier) + soldiers / 2) % soldiers].Node;
        for (int i = 0; i < bullets; i++) AddBullet(all[i % soldiers]);
    }

    /// <summary>A frame, and the questions that a window asks to draw it.</summary>
    public void Step()
    {
        clock!.Content = times[(int)Time.Now % times.Length];
        Pointer.FeedMove(new Vector2(540 + 500 * MathF.Sin((float)Time.Now), 900));
        World.Step(1f / Time.TargetFrameRate);
        foreach (var item in UiOrder.Items)
            if (item.Graphic is Text text) drawn += text.Glyphs.Length;
        for (int i = 0; i < SolidModel.Shown.Length; i++) drawn += SolidModel.Shown[i].Node.ToWorld.M41;
    }

    /// <summary>Fires, and things that move by themselves or wait.</summary>
    static void AddMotion(int number)
    {
        var fire = Node.Clone(Resources.Template("prefabs/soldierpath/building_huodui01_fire")!, null);
        fire.Position = new Vector3(number * 3, 0, 50);
        Tween.MoveLocal(new Node("flag"), Vector3.One, 1).Forever(backAndForth: true);
        fire.Add<Waiter>();
    }

    void AddScenery(int number)
    {
        bool onLane = number < 12;
        var rock = new Node("rock")
        {
            LocalPosition = new Vector3(onLane ? random.Next(3, 22) : random.Next(2) * 40 - 8, 0, onLane ? 15 + number * 8 : random.Next(0, 120)),
        };
        rock.Add<BoxCollider>().Size = new Vector3(3, 2, 1.5f);
        if (onLane) rock.Add<WalkCut>().Size = new Vector2(3, 1.5f);
    }

    static Fighter AddSoldier(int number, Node canvas)
    {
        bool ours = number < soldiers / 2;
        var node = Node.Clone(Resources.Template("prefabs/Soldiers/bu_blue")!, null);
        node.LocalPosition = new Vector3(3 + number % 10 * 2, 0, (ours ? 5 : 100) + number / 10 * 2);
        var range = new Node("range", node).Add<SphereCollider>();
        (range.Radius, range.IsTrigger) = (6, true);
        node.Add<PathAgent>().MaxSpeed = 2.5f;
        node.GetBelow<Animator>()!.Play("run", number * .07f % 1);

        var bar = new Node("bar", canvas);
        bar.Add<UiRect>().SetSize(new Vector2(80, 10));
        bar.Add<Image>();
        var fill = new Node("fill", bar);
        fill.Add<UiRect>().SetSize(new Vector2(76, 6));
        var fighter = node.Add<Fighter>();
        (fighter.Bar, fighter.Health) = (bar.Get<UiRect>(), fill.Add<Image>());
        return fighter;
    }

    static void AddBullet(Fighter owner)
    {
        var bullet = new Node("bullet");
        var box = bullet.Add<BoxCollider>();
        (box.Size, box.IsTrigger) = (new Vector3(.1f, .1f, .6f), true);
        bullet.Add<Bullet>();
        owner.Magazine.Add(bullet);
    }

    sealed class Fighter : Component
    {
        static readonly List<CastHit> hits = [];

        public readonly List<Node> Magazine = [];
        public Node? Foe;
        public UiRect? Bar;
        public Image? Health;

        PathAgent agent = null!;
        float health = 1;
        bool up;

        protected override void Start()
        {
            agent = Node.Get<PathAgent>()!;
            up = Node.Position.Z < 60;
        }

        protected override void Update()
        {
            if (!agent.CanMove || agent.Reached)
            {
                agent.Destination = new Vector3(Node.Position.X, 0, up ? 112 : 5);
                agent.CanMove = true;
                up = !up;
            }
            Vector3 eye = Node.Position + new Vector3(0, .6f, 0), way = Foe!.Position + new Vector3(0, .6f, 0) - eye;
            Casts.Ball(new Ray(eye, way), .1f, MathF.Min(way.Length(), 15), hits);
            for (int i = 0; i < Magazine.Count; i++)
                if (!Magazine[i].Active) Fire(Magazine[i], eye, way);

            var head = Camera.Main!.WorldToScreen(Node.Position + new Vector3(0, 2, 0));
            Bar!.Node.Position = new Vector3(head.X, head.Y, 0);
            Health!.Fill = health;
        }

        protected override void OnTriggerEnter(Collider other) => health = health < .1f ? 1 : health - .01f;

        void Fire(Node bullet, Vector3 from, Vector3 way)
        {
            bullet.Position = from;
            bullet.LookAlong(way);
            bullet.Active = true;
        }
    }

    sealed class Waiter : Component
    {
        protected override void Start() => StartRoutine(Rounds());

        static IEnumerator<Wait> Rounds()
        {
            while (true) yield return Wait.Seconds(.1f);
        }
    }

    sealed class Bullet : Component
    {
        float flown;

        protected override void OnEnable() => flown = 0;

        protected override void Update()
        {
            Node.Position += Node.Forward * (30 * Time.Delta);
            flown += Time.Delta;
            if (flown > 1) Node.Active = false;
        }

        protected override void OnTriggerEnter(Collider other)
        {
            if (flown > .05f) Node.Active = false;
        }
    }
}
