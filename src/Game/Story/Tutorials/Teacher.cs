namespace CoreGame;

/// What every kind of lesson can show and say in the open scene. Hints last until the next step.
public abstract class Teacher
{
    /// The name by which it was started.
    public tutorialEnum Name { get; internal set; }

    protected static gameBase Stage => gameBase.instance!;
    protected static tutorialManager Manager => tutorialManager.instance!;

    protected static string Text(string key, string first = "", string second = "") => TextLibrary.showText(key, first, second);

    /// A hand that taps on something in the world or in the interface.
    protected static void PointAt(Spot spot) => Manager.Hints.AddForStep(new tapIndicator(spot));

    /// A hand that carries an item from one spot to another, again and again.
    protected static void ShowDrag(Spot from, Spot to) => Manager.Hints.AddForStep(new dragIndicator(from, to));

    /// An instruction for this step alone. Popups hide it.
    protected static void SpawnInstruction(string text, bool top = false) =>
        Manager.Hints.AddForStep(new tutorialInstruction(top)).changeText(text);

    /// A box that types its text, in front of the open popup.
    protected static void SpawnConversationBox(string text) => Manager.Hints.AddForStep(new ConversationBox()).SetText(text);

    /// The player has done what was asked.
    protected static void Praise(bool isLast)
    {
        Manager.Hints.Burst();
        soundLibrary.playSound(isLast ? soundEnum.success : soundEnum.bubblePops);
    }

    /// Sets marks in `GameData.TUTORIAL_COMPLETED`, whose places are not always those of the lessons' names.
    protected static void Complete(params ReadOnlySpan<int> places)
    {
        foreach (var place in places) GameData.TUTORIAL_COMPLETED[place] = 1;
    }
}
