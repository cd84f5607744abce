namespace CoreGame;

/// <summary>The places behind illustrated scenes: a view drawn for them, or the town's own, seen from near.
/// Behind faces it is out of focus.</summary>
internal static class Backdrops
{
    private const float Nearness = 1.7f, Softness = 4;
    private static readonly string[] drawnAtNight = ["old-hotel-fire", "old-hotel-landing", "villa-stairs"];

    /// <summary>The file of a frame's view and the light that it still needs. A view that was drawn for the hour needs none.</summary>
    public static (string File, Color Tint) ViewOf(ScenePicture frame)
    {
        var isNight = frame.Time is dayPart.night or dayPart.midnight;
        var hour = isNight ? "-night" : frame.Light == PictureLight.dusk ? "-dusk" : "";
        if (hour.Length > 0 && Assets.Exists(FileOf(frame.View + hour))) return (FileOf(frame.View + hour), Color.White);
        return (FileOf(frame.View), drawnAtNight.Contains(frame.View) ? Color.White : Color.Hex(frame.Time switch
        {
            _ when isNight => "#8F96D8",
            _ when frame.Light == PictureLight.dusk => "#FFD2BC",
            dayPart.morning => "#FFF6EA",
            dayPart.afternoon => "#FFEBD6",
            _ => "#FFFFFF",
        }));
    }

    private static string FileOf(string view) => $"art/views/{view}.svg";

    /// <summary>Empty for a place that cannot be shown.</summary>
    public static Picture Of(ScenePicture frame)
    {
        try
        {
            var file = SceneFile.Load(frame.Backdrop.ToString());
            file.Like = StoryLook.Of(file.Name) ?? file.Like;
            var look = file.Look();
            var scene = new Scene(look.Name);
            new SceneDresser(scene, look).Dress();
            scene.View.Scenery.Shine(DayLight.Of(look, frame.Time, isDim: frame.Light == PictureLight.night));
            // In rooms, the picture shows more of the wall than of the floor
            var middle = look.IsRoom ? new(look.Bounds.Center.X, look.Bounds.Top + 0.3f) : look.Start + new Vector2(0, 1.5f);
            (scene.Camera.Zoom, scene.Camera.Position) = (Nearness, middle with { X = middle.X + frame.Aside });
            // In a high window, the picture must not reach beyond the wall
            if (look.IsRoom) scene.Camera.Bounds = scene.View.Scenery.LitArea;
            scene.Camera.Jump();
            return Photograph.Take(scene, frame.Shot == PictureShot.wide ? 0 : Softness);
        }
        catch (Exception e) when (e is IOException or InvalidDataException)
        {
            Log.Warn($"There is no picture of {frame.Backdrop}: {e.Message}");
            return Picture.Record(App.Screen.Visible, static _ => { });
        }
    }
}
