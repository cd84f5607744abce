namespace CoreGame;

/// <summary>A sign in a corner of the workplace. It cannot be clicked, because the player does not leave his work for it.</summary>
public sealed class WorkBanner : BannerPlace
{
    protected override bool HasRoom => !IsLesson;
    protected override bool LeadsOn => false;

    protected override void Update()
    {
        // The scene takes its own banner down when the work begins
        if (HasRoom && !adTool.BannerIsShow) adTool.showBanner(false);
        base.Update();
    }

    protected override void Removed() => adTool.disableBanner();
}
