using System.Numerics;

namespace Convoy.Desktop;

/// <summary>A place to look at a single model: grass, light, and a camera that shows all of it from its front.</summary>
static class ModelStage
{
    const float fieldOfView = 30, room = .9f;
    static readonly Vector3 viewedFrom = Vector3.Normalize(new(.75f, .6f, -1));

    public static void Build(Node model)
    {
        model.LocalEuler = new(0, 180, 0);                  // towards the camera, and into the sun
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var part in model.GetAllBelow<SolidModel>())
            foreach (var solid in part.Mesh?.Solids ?? [])
                for (int corner = 0; corner < 8; corner++)
                {
                    var share = new Vector3((corner & 1) - .5f, corner >> 1 & 1, (corner >> 2) - .5f);
                    var point = part.Node.PointToWorld(solid.At + Vector3.Transform(solid.Size * share, Angles.FromEuler(solid.Turn)));
                    (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
                }
        if (min.X > max.X) (min, max) = (new(-2, 0, -2), new(2, 4, 2));            // effects have no solids

        new Node("ground").Add<Ground>();
        var camera = new Node("camera").Add<Camera>();
        camera.FieldOfView = fieldOfView;
        float width = MathF.Tan(fieldOfView * MathF.PI / 360) * Screen.Width / Screen.Height;
        camera.Node.Position = (min + max) / 2 + viewedFrom * ((max - min).Length() / 2 / width * room);
        camera.Node.LookAt((min + max) / 2);
    }
}
