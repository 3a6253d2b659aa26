/*
 * Checks the camera's projection in two ways: there and back for a tilted camera, and against
 * values worked out by hand for one that looks straight along z. The first would miss an error
 * made alike in both directions, which the second catches.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class CameraTests
{
    [Fact]
    public void A_screen_point_and_its_ray_meet_the_same_place_in_the_world()
    {
        using var game = TestGame.Start();
        var node = new Node("camera") { Position = new Vector3(3, 9, -4), Euler = new Vector3(30, 20, 0) };
        var camera = node.Add<Camera>();
        Assert.True(Camera.Main == camera);

        foreach (var place in new Vector3[] { new(4, 0, 12), new(9, 2, 6), new(8, 5, 40) })
        {
            var point = camera.WorldToScreen(place);
            var ray = camera.ScreenRay(new Vector2(point.X, point.Y));
            // The point's distance along the ray, so that the next check measures only how far the
            // ray misses it.
            float along = Vector3.Dot(place - ray.Origin, ray.Direction);
            Assert.True(Vector3.Distance(ray.Origin + ray.Direction * along, place) < .01f, $"{place} is seen at {point}");
            // Z is the depth along the view direction, not the distance from the camera.
            Assert.Equal(Vector3.Dot(place - node.Position, node.Forward), point.Z, .001f);
        }

        node.Active = false;
        Assert.True(Camera.Main == null);
    }

    [Fact]
    public void Right_and_up_in_the_world_are_right_and_up_on_the_screen()
    {
        using var game = TestGame.Start();
        var camera = new Node("camera").Add<Camera>();
        camera.FieldOfView = 90;
        Assert.Equal(new Vector3(540, 960, 5), camera.WorldToScreen(new Vector3(0, 0, 5)));
        // The field of view is vertical: at 90 degrees and depth 8 the upper edge is at y = 8, and
        // the right edge at 8 * 1080 / 1920 = 4.5.
        Assert.Equal(new Vector3(1, 1, 8), camera.WorldToViewport(new Vector3(8 * 1080f / 1920, 8, 8)));
        Assert.True(camera.WorldToScreen(new Vector3(0, 0, -5)).Z < 0);
    }
}
