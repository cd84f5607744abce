/*
 * Builds the stage behind the work popup and keeps it moving and lit. Created lays out the sky,
 * three rows of buildings, the worker, the floor boards and the tools of his job, and then sets
 * the first light. FixedStep passes the rows by at different speeds and looks at the clock now and
 * then. Furnish decides isIndoors: in a room the rows stand still, and a StillStage paints what
 * lies behind the worker. The popup only switches isWorking.
 */
using Mainmenu;

namespace CoreGame;

/// <summary>The stage on which the player works: his place with its tools, and behind it the town in the light of the hour. The town
/// passes by, unless he works in a room.</summary>
public sealed class jobSceneAnimator(jobBase job) : Component
{
    private const string Room = "public/work-room";
    private const int StepsBetweenLooks = 100;
    private const float Unit = 1 / Camera.UnitSize, Size = 1.75f;
    private static readonly Color lamplight = Color.Hex("#FFE9C8");
    /// <summary>
    /// The worker, the boards and the tools are all placed from this point, so they move together
    /// when it changes.
    /// </summary>
    private static readonly Vector2 stand = new(0, -4.35f);
    /// <summary>
    /// The sky takes the time in hours with fractions: 450 minutes are 7.5.
    /// </summary>
    private readonly Sky skyObject = new(static () => GameData.currentTime / 60d);
    private PassingScenery farBuildings = null!, backBuildings = null!, frontBuildings = null!;
    private PersonFigure worker = null!;
    private bool isIndoors;
    private int minuteCount;

    /// <summary>
    /// Starts as none, so that the first checkDayPart finds a difference and sets the light.
    /// </summary>
    public dayPart currentDayColor { get; private set; } = dayPart.none;

    /// <summary>Sets the pose of the worker: at work, or in a break.</summary>
    public bool isWorking
    {
        // The worker exists only after Created, so this must not be set earlier.
        set
        {
            worker.Pose = !value ? "" : IsOnTheRoad ? "motorcycle" : "work";
            worker.Facing = value && IsOnTheRoad ? Direction.right : Direction.front;
        }
    }

    private PassingScenery[] Rows => [farBuildings, backBuildings, frontBuildings];
    private bool IsOnTheRoad => job.jobName is jobType.OjekPangkalan or jobType.OjekOnline or jobType.Kurir;

    public override void Created()
    {
        var file = SceneFile.Load("jobScene").Look();
        var town = SceneFile.Load("mainMenu").Look();
        Scene.Camera.Bounds = file.Bounds;
        Entity.Add(new WholePicture(isRoom: false));
        Entity.Add(skyObject);
        farBuildings = sceneAnimator.Lay(Scene, town, "far", 300);
        backBuildings = sceneAnimator.Lay(Scene, town, "back", 200);
        frontBuildings = sceneAnimator.Lay(Scene, town, "front", 100);
        foreach (var row in Rows) row.HiddenBelow = stand.Y + boards.Bounds.Top / Painter.DrawingUnits;
        worker = Scene.Add("worker", stand).Add(new PersonFigure(LookOf(job)) { Scale = Size });
        Scene.Add("boards", stand).Add(new Sprite(boards) { Lift = -50 });
        // A group can name several jobs, parted by spaces, and whole names are compared. If more
        // than one group fits, the last one decides isIndoors.
        foreach (var (jobs, tools) in file.Groups)
            if (jobs.Split(' ').Contains(job.jobName.ToString())) Furnish(file, tools);
        // Comes after Furnish, because it collects the sprites that exist by now. They are sorted
        // from the deepest to the nearest, so that nearer ones are painted over those behind.
        // StillStage disables these parts and draws them itself.
        if (isIndoors)
            Scene.Add("still").Add(new StillStage(skyObject, [.. Rows,
                .. Scene.All<Sprite>().Where(piece => piece.Depth > worker.Depth).OrderByDescending(piece => piece.Depth)]));
        checkDayPart();
    }

    /// <summary>Puts the tools around the worker's feet, in the same scale as the worker.</summary>
    private void Furnish(SceneFile file, string[] tools)
    {
        // The first holds the pieces as the file places them, the second the same pieces enlarged
        // and moved to the worker.
        var (asWritten, pieces) = (new Dressing(), new Dressing());
        foreach (var line in SceneLine.All(tools)) new Layout(file).Put(line, asWritten);
        isIndoors = asWritten.Stills.Exists(static piece => piece.Name == Room);
        // Position and scale grow by the same factor, so the pieces keep their distances: one
        // written at x = 2 stands at 3.5, at 1.75 times its scale.
        foreach (var piece in asWritten.Stills)
            pieces.Stills.Add(new(stand + piece.Position * Size, piece.Picture)
            {
                Name = piece.Name, Scale = piece.Scale * Size, Mirrored = piece.Mirrored,
            });
        // Runs before the loop, which adds sprites for the stills that are in the list after this
        // call.
        MovingPart.Release(pieces, Scene.Add("tools"));
        foreach (var piece in pieces.Stills)
            Scene.Add(piece.Name, piece.Position).Add(new Sprite(piece.Picture) { Scale = piece.Scale, Mirrored = piece.Mirrored });
    }

    /// <summary>Moves the town past the player. What is near passes faster.</summary>
    public override void FixedStep()
    {
        // Counts steps, not minutes, so the light can follow the clock up to 100 steps late.
        if (++minuteCount >= StepsBetweenLooks)
        {
            minuteCount = 0;
            checkDayPart();
        }
        // Stands below the look at the clock, because the light changes in a room too.
        if (isIndoors) return;
        // The front row moves twice as fast as the middle one and five times as fast as the far
        // one.
        frontBuildings.Pass(3 * Unit);
        backBuildings.Pass(1.5f * Unit);
        farBuildings.Pass(0.6f * Unit);
    }

    private void checkDayPart()
    {
        // A time without a part of the day counts as midnight.
        var part = timeTool.DayPartAt(GameData.currentTime) ?? dayPart.midnight;
        // Without a change nothing is lit again, which also spares a StillStage from being
        // repainted.
        if (part == currentDayColor) return;
        currentDayColor = part;
        skyObject.Show(part);
        var light = sceneAnimator.LightOf(part);
        foreach (var row in Rows) row.Scenery.Shine(light);
        // The stage has lamps of its own
        Scene.View.Scenery.Shine(new(light.Sky.Mix(light.LampsOn ? lamplight : Color.White, 0.72f)));
    }

    /// <summary>
    /// The costume requirement serves as an index, so the order of the costume list must match the
    /// numbers of that enum.
    /// </summary>
    private static string LookOf(jobBase job) => CostumeLibrary.instance.ReferenceCostumeList[(int)job.costumeRequirement].costumeGraphic;

    // Painted a little beyond their box, since soft edges would make them slow to copy
    private static readonly Picture boards = Picture.Record(new(-1200, -100, 1200, 62), painter =>
    {
        painter.Fill(new(-1210, -110, 1210, 72), Palette.Get("wood2"));
        painter.Fill(new(-1210, 52, 1210, 72), Palette.Get("wood1"));
        // The end at 50 is drawn 7 percent towards the middle, so the line from -1170 ends near
        // -1088 and the lines lean more the further out they are.
        for (var x = -1170; x < 1200; x += 130) painter.Line(new(x * 0.93f, 50), new(x, -46), Palette.Get("wood3"), 4);
        painter.Fill(new(-1200, -100, 1200, -46), Palette.Get("wood3"));
        painter.Fill(new(-1200, -52, 1200, -46), Palette.Get("wood1"));
        painter.Dots(new(-1190, -68), new(1190, -68), Palette.Get("sun1"), 9, 26);
    });
}
