/*
 * Drives the phone's home page with taps, pulls and keys, then checks which popup stands on the
 * stage. Every test enters through Open, which waits for the popup to settle. Apps and Icon read
 * the popup tree anew on each use, so they need a popup on the stage and always describe the one
 * open now.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Phone;

public sealed class PhoneHomeTests : PhoneTest
{
    private static IEnumerable<AppButton> Apps => Stage.PopUpObject!.Tree().OfType<AppButton>().Where(app => app.Visible);
    private static AppButton Icon(popupName app) => Apps.Single(button => button.PopupToInstantiate == app);

    [Fact]
    public void A_pull_and_the_arrow_lead_back_and_a_tap_beside_the_phone_puts_it_away()
    {
        Open<cellphoneMenu>(popupName.hapeMain);
        Tap("Settings");
        // A drag of 400 units to the right at one height leads from the settings back to the home
        // page.
        Pull(new(-300, -380), new(100, -380));
        Assert.IsType<cellphoneMenu>(Stage.PopUpObject);

        Tap("Settings");
        Assert.IsType<optionMenu>(Stage.PopUpObject);
        Tap("back");
        Assert.IsType<cellphoneMenu>(Stage.PopUpObject);

        // Press and release at one point make this a tap, not a drag.
        Pull(BesideThePhone, BesideThePhone);
        Assert.Null(Stage.PopUpObject);
    }

    [Theory]
    [InlineData(popupName.hapeCalendar), InlineData(popupName.CupboardInstant)]
    public void Escape_leads_back_to_the_app_on_the_first_page(popupName app)
    {
        Open<cellphoneMenu>(popupName.hapeMain);
        // Enter acts on whatever has the focus, so the icon must get it first.
        App.Scenes.Current!.Interface.FocusByKey(Icon(app));
        Press(Key.Enter);
        Assert.Equal(app.ToString(), Stage.PopUpObject!.Name);
        Press(Key.Escape);
        Assert.True(Icon(app).IsFocused);
    }

    [Fact]
    public void Nobody_calls_a_ride_outside_the_town()
    {
        Open<cellphoneMenu>(popupName.hapeMain);
        Assert.True(Icon(popupName.hapeGojek).Enabled);
        GoTo("bojongLima_outdoorKiri");
        // The phone is opened again because the first icon was checked before the player moved.
        Open<cellphoneMenu>(popupName.hapeMain);
        Assert.False(Icon(popupName.hapeGojek).Enabled);
    }

    [Fact]
    public void The_lesson_about_letters_leaves_only_the_messages()
    {
        (TutorialManagerGlobal.isRunning, TutorialManagerGlobal.tutorialName, TutorialManagerGlobal.currentStep) =
            (true, tutorialEnum.CitizensLetter, 0);
        try
        {
            Open<cellphoneMenu>(popupName.hapeMain);
            // Tries three ways out in turn: a tap beside the phone, Escape and the close button.
            // None may remove the home page.
            Pull(BesideThePhone, BesideThePhone);
            App.Input.KeyDown(Key.Escape);
            Tap("close");

            Assert.IsType<cellphoneMenu>(Stage.PopUpObject);
            // Apps holds visible icons only, so the others may still be shown as long as they are
            // disabled, while the cupboard must not be shown at all.
            Assert.Equal([popupName.smsQuest], Apps.Where(app => app.Enabled).Select(app => app.PopupToInstantiate));
            Assert.DoesNotContain(popupName.CupboardInstant, Apps.Select(app => app.PopupToInstantiate));
        }
        finally
        {
            // The flag is static, so it is cleared even when an assertion fails, or the lesson
            // would still be running for later tests.
            TutorialManagerGlobal.isRunning = false;
        }
    }

    [Fact]
    public void Marks_tell_of_new_messages_and_birthdays()
    {
        QuestManager.addQuestToNewNotice(new Quest());
        QuestManager.addQuestToNewNotice(new GuidanceQuest());
        GameData.listBirthDayNPCStatus[(int)NPCAlias.Isma] = true;
        Open<cellphoneMenu>(popupName.hapeMain);
        // The plain quest and the guidance quest add up to 2 on one badge, while a birthday shows
        // a badge with number 0.
        Assert.Equal([(popupName.smsQuest, 2), (popupName.hapeTirovaners, 0)],
            Apps.SelectMany(app => app.Tree().OfType<Badge>(), (app, badge) => (app, badge)).Where(pair => pair.badge.Visible)
                .Select(pair => (pair.app.PopupToInstantiate, pair.badge.Number)));
    }
}
