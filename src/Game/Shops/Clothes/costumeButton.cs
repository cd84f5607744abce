/*
 * Shows one costume and passes its library index to the given action when an owned one is clicked.
 * Ownership is fixed at construction, while the worn state is read from GameData in Update, so
 * choosing one button also releases the one chosen before.
 */
namespace CoreGame;

/// <summary>Clothes in the phone's wardrobe. Those that are worn wave; those that the player does not own are pale.</summary>
public sealed class costumeButton : CardButton
{
    public static readonly Vector2 Cell = new(236, 300);
    private readonly int costumeIndex;
    private readonly FigureView figure;

    public costumeButton(costumeBase clothes, Action<int> wear) : base(Cell)
    {
        (Name, costumeIndex) = (TextLibrary.showText(clothes.CostumeName), clothes.libraryIndex);
        // Read once: clothes gained while the page is open stay pale and locked until the button
        // is built again.
        var isOwned = GameData.OWNED_COSTUME[costumeIndex] >= 1;
        figure = Add(new FigureView(clothes.costumeIcon, 1) { Size = new(150, 190), Position = new(0, 36), Opacity = isOwned ? 1 : 0.4f });
        Add(new Label(Name, Style.Text.Centered with { Size = 28, SmallestSize = 22, LineHeight = 1.05f })
        {
            Size = new(Cell.X - 20, 72), Position = new(0, -102), Color = isOwned ? null : Style.Faint,
        });
        // Half the cell is (118, 150), so the lock sits at (84, 116).
        if (!isOwned) Add(new Image(Icons.Get("lock")) { Size = new(40), Position = Cell / 2 - new Vector2(34) });
        Clicked += () =>
        {
            soundLibrary.playSound(isOwned ? soundEnum.electronicClick : soundEnum.electronicClose);
            // A locked costume still answers with a sound, but nothing is worn.
            if (isOwned) wear(costumeIndex);
        };
    }

    protected override void Update()
    {
        Chosen = GameData.CURRENT_COSTUME == costumeIndex;
        figure.Pose = Chosen ? "wave" : "stand";
    }
}
