/*
 * Builds the phone's first page from the table of apps and keeps each button in a dictionary under
 * its enum value. The constructor makes the whole page; Start then runs the base's start, restores
 * the focus, applies the lesson rules and may offer the daily reward. Update refreshes the marks
 * for messages and birthdays. The community panel, the lesson text and the reward button share one
 * strip below the apps, so whatever fills it hides the panel first.
 */
namespace CoreGame;

/// <summary>The phone's first page: the hour, the day and the apps. Marks tell where something new waits.</summary>
[Popup(popupName.hapeMain)]
public sealed partial class cellphoneMenu : hapeMenuBase
{
    /// <summary>
    /// The order here does not set the order on the page, which comes from the table of apps. Each
    /// value needs a row there, because Button looks it up without a check.
    /// </summary>
    public enum IconButtonEnum
    {
        CallNPC, Calendar, Gallery, SMS, Gojek, Map, Tirovaners, PlayerStatus, Costumes, WifeAndChild, CupboardInstant, Option, Hint,
        GiftCode, Referal,
    }

    private const int Rows = 3, UsualColumns = 5;
    /// <summary>
    /// The distance between the middles of neighbouring apps. A button is 226 by 184, so at full
    /// scale gaps of 6 and 20 remain.
    /// </summary>
    private static readonly Vector2 pitch = new(232, 204);
    /// <summary>The apps in their order on the page. More than fifteen are drawn smaller. Apps that lessons hide are last, so that they
    /// leave no gap.</summary>
    private static readonly (IconButtonEnum App, string Icon, string Family, popupName Popup, string Text)[] apps =
    [
        (IconButtonEnum.CallNPC, "app-calls", "leaf", popupName.hapeCall, "tX_app_calls"),
        (IconButtonEnum.Calendar, "app-calendar", "indigo", popupName.hapeCalendar, "tX_calendarTitle"),
        (IconButtonEnum.Gallery, "app-gallery", "pink", popupName.hapeGallery, "tX_Gallery"),
        (IconButtonEnum.SMS, "app-messages", "teal", popupName.smsQuest, "tX_app_messages"),
        (IconButtonEnum.Gojek, "app-ride", "sun", popupName.hapeGojek, "tX_app_ride"),
        (IconButtonEnum.Map, "map", "water", popupName.hapeMap, "tX_app_map"),
        (IconButtonEnum.Tirovaners, "app-people", "indigo", popupName.hapeTirovaners, "tX_app_people"),
        (IconButtonEnum.PlayerStatus, "player-id", "teal", popupName.hapePlayerStatus, "UIX_STATUS"),
        (IconButtonEnum.Costumes, "app-clothes", "rose", popupName.hapeCostume, "tX_app_clothes"),
        (IconButtonEnum.WifeAndChild, "app-family", "leaf", popupName.hapePregnancy, "tX_istriAnak"),
        (IconButtonEnum.Option, "app-options", "stone", popupName.hapeOptions, "tX_app_options"),
        (IconButtonEnum.CupboardInstant, "app-cupboard", "sun", popupName.CupboardInstant, "UIX_STORAGE"),
        (IconButtonEnum.Hint, "app-hints", "water", popupName.hapeHint, "tX_HintMenuTitle"),
        (IconButtonEnum.GiftCode, "gift", "teal", popupName.claimToken, "tX_app_giftCode"),
        (IconButtonEnum.Referal, "app-invite", "pink", popupName.referralPopup, "tX_app_invite"),
    ];

    /// <summary>
    /// Filled by AddApp in the constructor. The lesson code also goes through it to enable, hide or
    /// point at single apps.
    /// </summary>
    private readonly Dictionary<IconButtonEnum, AppButton> hapeButtons = [];
    private readonly Label tutorialText;
    private readonly CommunityPanel mediaSosialPanel;

    public cellphoneMenu() : base(new PhoneFrame("", new Wallpaper()))
    {
        frame.BackButton.Visible = false;
        backButton = null;
        var page = frame.Page;
        frame.Add(new Label(timeTool.showClock(), new(92, FontWeight.ExtraBold, Style.White, TextAlign.Center) { LineHeight = 1 })
        {
            Position = new(0, 398),
        });
        frame.Add(new Label(Written.Heading($"{timeTool.showDay()}, {timeTool.showWeek()}"), Style.Text.Centered with { Color = Style.White })
        {
            Position = new(0, 332),
        });
        // The buttons must exist before the next statement, which fetches the calendar's button to
        // put the day on it.
        for (var place = 0; place < apps.Length; place++) AddApp(place);
        // The number is one more than the stored day, so a DAY of 0 is shown as 1.
        Button(IconButtonEnum.Calendar)
            .Add(new Label($"{GameData.DAY + 1}", Style.Name.Centered with { Size = 40 }) { Position = new(0, 13) });
        mediaSosialPanel = page.Add(new CommunityPanel { Position = new(0, -330) });
        // It lies on the same spot as the community panel and stays empty until a lesson calls
        // Say, which also hides the panel.
        tutorialText = page.Add(new Label("", Style.Text.Centered with { Color = Palette.Get("sun1") })
        {
            Size = new(1100, 90), Position = new(0, -330),
        });
    }

    /// <summary>The colours of an app's tile; null for a picture that is no app's.</summary>
    public static string? FamilyOf(string icon) => Array.Find(apps, app => app.Icon == icon).Family;

    protected override bool IsPhoneApp => false;
    protected override float Side => -1;

    public override void Start()
    {
        base.Start();
        // Put the focus on the app from which the player comes back
        if (Interface.ShowsFocus && hapeButtons.Values.FirstOrDefault(app => app.Name == storedData as string) is { } last) TakeFocus(last);
        // Lessons come before the offer below, which is skipped while a tutorial runs, so the
        // reward button does not cover a lesson's text.
        StartLessons();
        if (GameData.TUTORIAL_DAILY_REWARD && !TutorialManagerGlobal.isRunning && !_gamebase.tutorialIsRunning) OfferPresent();
    }

    private void AddApp(int place)
    {
        var (app, icon, family, popup, text) = apps[place];
        // The division rounds up. 15 apps give 17 / 3 = 5 columns, and 16 give 18 / 3 = 6, with a
        // scale of 5/6 so that the rows keep about the same width. Fewer than 15 still use five
        // columns.
        var columns = Math.Max((apps.Length + Rows - 1) / Rows, UsualColumns);
        var scale = (float)UsualColumns / columns;
        // Rows fill from the left and are centred on x = 0. With five columns, place 7 is column 2
        // of row 1, which gives x = 0 and y = 230 - 204 = 26.
        hapeButtons[app] = frame.Page.Add(new AppButton(icon, family, popup, TextLibrary.showText(text))
        {
            Position = new((place % columns - (columns - 1) / 2f) * pitch.X * scale, 230 - place / columns * pitch.Y), Scale = scale,
        });
    }

    /// <summary>Shows a button for the daily reward below the apps, if the player has just been reminded of it.</summary>
    private void OfferPresent()
    {
        // The reward button takes the place of the panel.
        mediaSosialPanel.Visible = false;
        frame.Page.Add(new PushButton(TextLibrary.showText("tX_dailyClaimTitleText"),
            () => _popupmanager.InstantiatePopup(popupName.dailyRewards), ButtonKind.Other)
        {
            Name = "present", Icon = Icons.Get("gift"), Size = new(520, 92), Position = new(0, -330),
        });
    }

    /// <summary>
    /// Throws when the app has no row in the table of apps.
    /// </summary>
    private AppButton Button(IconButtonEnum app) => hapeButtons[app];

    protected override void Update()
    {
        base.Update();
        // Set anew on each update, so the mark goes away once the last unread message is read.
        Mark(IconButtonEnum.SMS, UnreadQuests.Count > 0, UnreadQuests.Count);
        Mark(IconButtonEnum.Tirovaners, NPCDataLibrary.checkAnyBirthDayNPC());
    }

    /// <summary>
    /// The number stays 0 for news that has no count, such as a birthday.
    /// </summary>
    private void Mark(IconButtonEnum app, bool hasNews, int number = 0)
    {
        if (hasNews) Button(app).enableNoticeSign(number);
        else Button(app).disableNoticeSign();
    }
}
