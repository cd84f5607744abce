/*
 * Fades a logo in and out, then loads the main menu. The whole sequence runs as one cancellable
 * task, while the nested window only draws the logo and notes a key or click. The task polls that
 * window's WasSkipped and at the end copies it to the static property of the same name, which
 * outlives the scene.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>The logo, for two and a half seconds. Any key or click goes on at once.</summary>
public sealed class intro : Component
{
    private const float Delay = 0.05f, Fade = 0.5f, Shown = 2;
    private readonly LogoObject logoObject = new() { Opacity = 0 };

    /// <summary>True when the player has skipped the logo. Then the loading screen does not wait either.</summary>
    public static bool WasSkipped { get; private set; }

    public override void Created() => Scene.View.Sky = Palette.Get("indigo4");

    public override void Start()
    {
        App.Quitting.Register(() => WasSkipped = false);
        Scene.Interface.Cover.Add(logoObject);
        MenuArt.Read();
        Run(async cancel =>
        {
            await Wait.Seconds(Delay, cancel);
            App.Tweens.Run(this, 0, 1, Fade, share => logoObject.Opacity = share);
            await Wait.Until(() => logoObject.WasSkipped, Shown, cancel);
            // After a skip within the first half second the fade-in still runs, and both tweens
            // would set the opacity. The fade-out starts from the value reached, so nothing
            // flashes.
            App.Tweens.Cancel(this);
            App.Tweens.Run(this, logoObject.Opacity, 0, Fade, share => logoObject.Opacity = share);
            await Wait.Seconds(Fade, cancel);
            // Read after the fade-out, so a key pressed during it counts too.
            WasSkipped = logoObject.WasSkipped;
            App.Scenes.Load("mainMenu");
        });
    }

    private sealed class LogoObject : Window
    {
        public LogoObject()
        {
            (Size, Blocks) = (App.Screen.Visible.Size * 2, true);
            var logo = Picture.Load("art/menu/title.svg");
            Add(new Image(logo) { Size = logo.Bounds.Size * 1.3f });
            OnClick(() => WasSkipped = true);
        }

        public bool WasSkipped { get; private set; }
        protected override bool TakesFocus => false;
        protected override bool Key(Key key) => WasSkipped = true;
    }
}
