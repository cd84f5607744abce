namespace CoreGame;

/// A place to walk to.
public sealed class pathfinderButton : CardButton
{
    public pathfinderButton(Vector2 size, string locationName, Action go) : base(size)
    {
        Name = locationName;
        Add(new Label(TextDisplayHelper.DisplaySceneName(locationName), Style.Button) { Size = size - new Vector2(36, 12), Position = new(0, 3) });
        Clicked += () =>
        {
            soundLibrary.playSound(soundEnum.click01);
            go();
        };
    }
}
