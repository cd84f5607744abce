namespace CoreGame;

/// The places behind illustrated scenes: the town's own, seen from near and out of focus.
internal static class Backdrops
{
    private const float Nearness = 1.7f;

    /// Nothing for a place that cannot be shown.
    public static Picture? Of(sceneName place, dayPart part)
    {
        try
        {
            var look = SceneFile.Load(place.ToString()).Look();
            var scene = new Scene(look.Name);
            new SceneDresser(scene, look).Dress();
            scene.View.Scenery.Shine(DayLight.Of(look, part));
            // In rooms the wall is worth more than the floor
            (scene.Camera.Zoom, scene.Camera.Position) =
                (Nearness, look.IsRoom ? new(look.Bounds.Center.X, look.Bounds.Top + 0.3f) : look.Start + new Vector2(0, 1.5f));
            scene.Camera.Jump();
            return Photograph.Take(scene);
        }
        catch (Exception e) when (e is IOException or InvalidDataException)
        {
            Log.Warn($"There is no picture of {place}: {e.Message}");
            return null;
        }
    }
}
