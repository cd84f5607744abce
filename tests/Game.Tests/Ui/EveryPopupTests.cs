using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

/// <summary>What holds for all popups, tried on each of the samples.</summary>
public sealed class EveryPopupTests : StoryStage
{
    /// <summary>Popups that have nothing to choose and close by themselves.</summary>
    private static readonly string[] passing = ["blackscreen", "black_sceneLoader", "daychange", "quickbelt"];

    /// <summary>Popups that show what other players have written, or that only developers see.</summary>
    private static readonly string[] inAnyLanguage = ["apartmentMessagePopup", "referralPopup", "portraits"];

    private static Engine.Interface All => App.Scenes.Current!.Interface;
    private static Window? Front => All.All.OfType<Window>().LastOrDefault(window => window.VisibleInTree);

    [Theory]
    [InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7)]
    public void Texts_are_translated_and_neither_cut_nor_covered(int language)
    {
        GameData.language = language;
        Faults.None(PopupSamples.Names.SelectMany(sample =>
        {
            var window = Open(sample);
            if (ShotFolder != null) Host.Shot(Path.Combine(ShotFolder, $"{(languageCode)language}", $"{sample}.png"));
            var literals = inAnyLanguage.Any(sample.StartsWith) ? [] : TextFits.Untranslated(window, "Mas");
            return TextFits.Faults(window).Concat(TextFits.Overlaps(window)).Concat(literals)
                .Select(fault => $"{sample}, {fault}").ToArray();
        }));
    }

    [Fact]
    public void The_arrows_lead_to_whatever_can_be_clicked() => Faults.None(PopupSamples.Names.Except(passing).SelectMany(sample =>
    {
        var window = Open(sample);
        var buttons = window.Tree().Where(widget => widget is not Window && widget is { CanClick: true, VisibleInTree: true }).ToArray();
        Press(Key.Down);
        // A long page without anything to choose uses up and down to scroll
        if (All.Focus == null) Press(Key.Right);
        List<Widget> reached = All.Focus is { } first ? [first] : [];
        for (var i = 0; i < reached.Count; i++)
            foreach (var arrow in (Key[])[Key.Up, Key.Down, Key.Left, Key.Right])
            {
                All.FocusByKey(reached[i]);
                App.Input.KeyDown(arrow);
                App.Input.KeyUp(arrow);
                if (All.Focus is { } next && !reached.Contains(next)) reached.Add(next);
            }
        // From the cross the next Enter would close the window
        return buttons.Where(widget => widget is not Button || reached.Contains(widget) == widget.IsPassedBy)
            .Select(widget => $"{sample}, {widget.GetType().Name} {widget.Name}").ToArray();
    }));

    /// <summary>Enter presses the only yellow button of a window, or at least sets the focus on it.
    /// In other windows it shows what there is to choose.</summary>
    [Fact]
    public void Enter_means_the_yellow_button() => Faults.None(PopupSamples.Names.Except(passing).Where(sample =>
    {
        var window = Open(sample);
        var yellow = window.Tree().OfType<PushButton>()
            .Where(button => button is { Kind: ButtonKind.Main, CanClick: true, IsOnScreen: true, FocusLast: false })
            .ToArray();
        if (All.Focus is TextField || window is DialogueSystem or fishingPopup) return false;
        var isPressed = !window.Tree().Any(widget => widget is Button { CanClick: true, IsOnScreen: true, FocusLast: false });
        foreach (var button in window.Tree().OfType<Button>().Where(button => button.CanClick)) button.Clicked += () => isPressed = true;
        All.Focus = null;
        Press(Key.Enter);
        return !isPressed && window.IsAlive && (yellow.Length == 1 ? All.Focus != yellow[0] : All.Focus == null);
    }));

    /// <summary>Escape where the player may leave; Enter where he has to read on or to answer.</summary>
    [Fact]
    public void Keys_lead_out() => Faults.None(PopupSamples.Names.Except(passing).Where(sample =>
    {
        var window = Open(sample);
        if (window is babyName) window.Tree().OfType<NameField>().Single().Text = "Ayu";
        var mayLeave = window.Tree().Any(widget => widget is { Name: "close", CanClick: true, VisibleInTree: true });
        for (var i = 0; i < 40 && window.IsAlive; i++)
        {
            Host.Run(0.3f);
            Press(mayLeave ? Key.Escape : i == 20 ? Key.Down : Key.Enter);
        }
        // What fades away is drawn without its popup
        Host.Draw();
        return window.IsAlive;
    }).ToArray());

    /// <summary>A player who clicks or presses Enter twice cannot have seen yet what the first press has brought up or uncovered.</summary>
    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_second_press_out_of_habit_changes_nothing(bool byKey)
    {
        var life = saveHelper.Kept.Select(value => value.ToText()).ToArray();
        Faults.None(PopupSamples.Names.Except(passing).SelectMany(sample =>
        {
            var faults = new List<string>();
            for (var place = 0; Buttons(OpenAnew(sample)).ElementAtOrDefault(place) is { } button; place++)
                if (Change(button, byKey) is { Length: > 0 } change) faults.Add($"{sample}, {button.Name}: {change}");
            return faults;
        }));

        Window OpenAnew(string sample)
        {
            foreach (var (value, text) in saveHelper.Kept.Zip(life)) value.FromText(text);
            return Open(sample);
        }
    }

    /// <summary>What the second press changes. It is empty where the player means the second press: on the same button, in a talk that he
    /// reads on, and on the next thing of a shelf.</summary>
    private string Change(Widget button, bool byKey)
    {
        var at = button.ToCanvas(Vector2.Zero);
        if (byKey) All.FocusByKey(button);
        PressAt(at);
        var next = byKey ? All.Focus ?? Front : All.At(at);
        if (next == button || next is DialogueSystem or ItemTile) return "";
        var before = Held();
        PressAt(at);
        return string.Join(", ", Held().Except(before));

        void PressAt(Vector2 place)
        {
            if (byKey) Press(Key.Enter);
            else
            {
                App.Input.PointerPress(place);
                App.Input.PointerRelease(place);
            }
            Host.Run(0.12f);
        }
    }

    /// <summary>The buttons of a window. The first row of a list stands for all its rows.</summary>
    private static Widget[] Buttons(Window window) =>
        [.. window.Tree().Where(widget => widget is Button { CanClick: true, IsOnScreen: true })
            .DistinctBy(button => (button.GetType(), button.Parent, button is PushButton ? button.Name : ""))];

    /// <summary>The state before and after a press:
    /// what a saved game would hold, where the player is, and which windows are open.</summary>
    private static string[] Held() =>
    [
        .. saveHelper.Kept.Select(value => $"{value.Key} {value.ToText()}"), App.Scenes.Current!.Name,
        string.Join(" over ", All.All.OfType<Window>().Select(window => window.Name)),
    ];

    private Window Open(string sample)
    {
        (GameData.popupQueue, GameData.passedData, GameData.adBreak) = ([], null, null);
        if (App.Scenes.Current!.Name != "area01" || gameBase.instance is not { gameIsReady: true, cgsceneIsRunning: false }) GoTo("area01");
        Stage._noticeManager.closeCurrentNotice();
        Stage._popupmanager.CloseCurrentPopup(false);
        All.Focus = null;
        PopupSamples.Open(sample);
        Host.Run(sample == "blackscreen" ? 0.7f : 0.4f);
        if (Stage.PopUpObject is DialogueSystem) Host.Run(4);
        return Front ?? throw new InvalidOperationException($"{sample} shows nothing");
    }
}
