using Convoy.Game;

// TODO: temporary. These are in the global namespace, so the real members take over as soon as they exist.
static class Pending
{
    public static void DoPveOver(this XGame4X x, string region, bool won) { }
    public static int GetRouGeLv(this XRouGeMgr m, int id, bool good) => 0;
    public static void AddRouGe(this XRouGeMgr m, int id, bool good) { }
    public static float GetRouGeValue(this XRouGeMgr m, int id, bool good, int i) => 0;
    public static bool GetRouGeProb100(this XRouGeMgr m, int id, bool good) => false;
    public static int GetRouGeAdd(this XRouGeMgr m, int value, int id, bool good) => value;
    public static int GetRouGeAddPer(this XRouGeMgr m, int value, int id, bool good) => value;
    extension(XCarObject car) { public string sid => ""; }
}

static class XSoundSLimit
{
    public static void Play(string path) { }
}

static class XTalentTool
{
    public static int GetTalentAdd(int value, string id, int index, bool good, int lv) => value;
    public static float GetTalentPer(string id, int index, bool good, int lv, int a, int b) => 0;
    public static bool GetTalentProb100(string id, int index, bool good, int lv) => false;
}
