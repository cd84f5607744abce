/*
 * Gives notices their frame, an OK button and a darkened background. The manager first calls Open,
 * then processStoredData if there is data; the first Update runs Start and fades the notice in.
 */
namespace CoreGame;

/// <summary>A short message above everything else. The popup below stays open.</summary>
public abstract class noticeBase : Window
{
    private readonly QuestionFrame frame;
    private noticeManager _noticemanager = null!;
    /// <summary>
    /// Keeps Start and the fade to the first Update; until then the opacity of 0 set in the
    /// constructor hides the notice.
    /// </summary>
    private bool started;
    protected object? storedData;

    protected noticeBase()
    {
        (Size, Blocks, Opacity) = (App.Screen.Visible.Size * 2, true, 0);
        frame = Add(new QuestionFrame(""));
        frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), closeMenu).Name = "OK";
        Back += closeMenu;
        Confirmed += closeMenu;
    }

    protected string Text { get => frame.Text; set => frame.Text = value; }
    protected Picture? Picture { get => frame.Picture; set => frame.Picture = value; }

    /// <summary>
    /// Must run before anything can call closeMenu, which needs the manager.
    /// </summary>
    internal void Open(noticeManager manager)
    {
        _noticemanager = manager;
        TakeFocus();
    }

    public virtual void Start() { }
    public virtual void processStoredData(object storedData) => this.storedData = storedData;
    public virtual void closeMenu() => _noticemanager.closeCurrentNotice();

    protected override void Update()
    {
        if (started) return;
        started = true;
        Start();
        App.Tweens.Run(this, 0, 1, 0.14f, share => Opacity = share);
        frame.Rise();
    }

    protected override void Paint(Painter painter) => Shapes.Darken(painter);
}
