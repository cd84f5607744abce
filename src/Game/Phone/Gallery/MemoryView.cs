/*
 * Turns the frames of a memory into pages, with the picture on a stage and the speaker and text on
 * a paper below. The arrow buttons and the Left and Right keys both lead to Turn, which calls Show
 * with the new number. Show puts up the scene's own picture at once and, for a frame with an
 * online image, starts ShowPhoto, which replaces the picture later if that frame is still the
 * shown one.
 */
namespace CoreGame;

/// <summary>Shows a memory in the whole window. The player turns its pages, each with a picture and its first line of text.</summary>
public sealed class MemoryView : Window
{
    private readonly CGsceneDialogue[] frames;
    private readonly PictureStage stage;
    private readonly PanelFrame paper;
    private readonly Label speaker, line, arriving;
    private readonly PushButton previous, next;
    private readonly string title;
    private int shown;

    public MemoryView(Memory memory)
    {
        (Name, Size, Blocks, frames, title) = ("memory", App.Screen.Visible.Size * 2, true, memory.Frames, memory.Title);
        stage = Add(new PictureStage { Name = "picture" });
        arriving = Add(new Label("", Style.Name) { Size = new(900, 60), Position = new(0, 470) });
        paper = Add(new PanelFrame("", new(1820, 300)) { Position = new(0, -380) });
        speaker = paper.Add(new Label("", Style.Name with { Color = Style.Loss }) { Size = new(1460, 52), Position = new(0, 72) });
        line = paper.Add(new Label("", Style.Speech) { Size = new(1460, 164), Position = new(0, -40), AtTop = true });
        (previous, next) = (Arrow("previous picture", "back", -1), Arrow("next picture", "arrow", 1));
        // Whoever reads by keys goes on with Enter
        previous.FocusLast = true;
        paper.CloseButton.Visible = true;
        paper.CloseButton.OnClick(Close);
        Clicked += Close;
        Back += Close;
        // Show writes to the stage and the labels, so it can run only after they have been made.
        // It also needs a memory with at least one frame.
        Show(0);
        App.Tweens.Run(this, 0, 1, 0.25f, share => Opacity = share);
    }

    protected override bool Key(Key key)
    {
        if (key is not (Tirovan.Engine.Key.Left or Tirovan.Engine.Key.Right)) return base.Key(key);
        var arrow = key == Tirovan.Engine.Key.Left ? previous : next;
        // The focus moves to the arrow as well, so that the keyboard goes on from the button that
        // was just used.
        App.Scenes.Current!.Interface.FocusByKey(arrow);
        arrow.Press();
        return true;
    }

    /// <summary>
    /// The step also gives the side: -1 places the arrow at x = -816, and 1 at x = 816.
    /// </summary>
    private PushButton Arrow(string name, string icon, int by) => paper.Add(new PushButton("", () => Turn(by), ButtonKind.Other)
    {
        Name = name, Icon = Icons.Get(icon), Size = new(84, 120), Position = new(by * 816, 0),
    });

    private void Turn(int by)
    {
        soundLibrary.playSound(soundEnum.electronicClick);
        // The length is added because the remainder of a negative number is negative in C#. With 5
        // frames, a step back from 0 gives (0 - 1 + 5) % 5 = 4, and a step on from 4 gives 10 % 5
        // = 0.
        Show((shown + by + frames.Length) % frames.Length);
    }

    private void Show(int number)
    {
        var frame = frames[shown = number];
        stage.Show(CGSceneLibrary.GetPicture(frame.sceneImageRef)!);
        paper.Title = $"{title}  {number + 1}/{frames.Length}";
        speaker.Text = frame.OverrideName ? TextLibrary.showText(frame.NameByLanguage)
            : Speaker.Of(PictureCast.PlayedBy($"{frame.Character}"), "").Label;
        line.Text = TextDisplayHelper.replacePlaceholderText(CGScenePopup.TextOf(frame));
        // Clears what a download for the page before may have written. That download can no longer
        // do it, because its Tell is ignored once another frame is shown.
        arriving.Text = "";
        if (frame.useOnlineImage) Run(cancel => ShowPhoto(frame, cancel));
    }

    /// <summary>Loads the photo of a scene. Until it is there, or when it cannot be loaded, the scene's own picture stays.</summary>
    private async Task ShowPhoto(CGsceneDialogue frame, CancellationToken cancel)
    {
        var photo = await CGSceneLibrary.downloadImage(frame.onlineImageFileName, Tell);
        Tell("");
        if (photo != null && IsShown()) stage.Show(photo);

        void Tell(string text)
        {
            if (IsShown()) arriving.Text = text;
        }

        // Asked again at each use, because the player can turn the page or the work can be
        // cancelled while the download is awaited. A late photo must not cover the picture of
        // another page.
        bool IsShown() => !cancel.IsCancellationRequested && frames[shown] == frame;
    }

    private void Close()
    {
        soundLibrary.playSound(soundEnum.electronicClose);
        FadeAway();
    }
}
