/*
 * Builds one story card for a resident's page: a row of hearts at the top, the story's text below
 * it and the resident's face at the left. The constructor does the whole layout, and HeartOf picks
 * the colour of each heart. A finished story gets an opaque face with a tick on it.
 */
namespace CoreGame;

/// <summary>A story on a resident's page, with the hearts that it takes.</summary>
public sealed class tirovanersStatus : Sheet
{
    private const float Mark = 92, HeartSize = 26;

    public tirovanersStatus(NPCData owner, ResidentStory story, float width)
    {
        var text = Add(new Label(story.Text, Style.Note with { Color = story.IsDone ? Style.Ink : Style.Soft })
        {
            Size = new(width - Mark - 20, 0),
        });
        // Text and hearts must both be measured before the card's height is set. Text 40 high and
        // hearts 26 high give 40 + 26 + 32 = 98, while a sum below 88 is raised to 88.
        var hearts = Add(new Hearts(Enumerable.Range(0, story.Scene.heartRequirement).Select(place => HeartOf(owner, place)), HeartSize));
        (Name, Size) = (story.Scene.name, new(width, Math.Max(88, MathF.Ceiling(text.Layout.Size.Y + hearts.Size.Y) + 32)));
        text.Position = new(Mark / 2 - 10, -hearts.Size.Y / 2);
        hearts.Position = new(Mark + (hearts.Size.X - width) / 2, (Size.Y - HeartSize) / 2 - 12);
        var photo = Add(new ResidentFace(owner, 60) { Position = new((Mark - width) / 2 - 2, 4), Opacity = story.IsDone ? 1 : 0.45f });
        if (story.IsDone) photo.Add(new Image(Icons.Get("tick")) { Name = "done", Size = new(36), Position = new(22, -20) });
    }

    /// <summary>The card does nothing, but it takes the focus so that the arrow keys can scroll to it.</summary>
    protected override bool TakesFocus => true;

    protected override void PaintFocus(Painter painter) => PaintFocus(painter, Box.Grow(-5), 14);

    /// <summary>
    /// Grey turns red for the wife, and for a candidate while the player is unmarried; other
    /// colours besides red end up blue.
    /// </summary>
    private static heartColor HeartOf(NPCData owner, int place) => NPCDataLibrary.setNPCHeartVisibilityAndColor(owner, place).color switch
    {
        heartColor.red => heartColor.red,
        heartColor.grey when (GameData.MARRIED < 1 && owner.isWifeCandidate) || StoryFacts.IsWife(owner.alias) => heartColor.red,
        _ => heartColor.blue,
    };
}
