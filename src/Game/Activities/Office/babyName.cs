namespace CoreGame;

/// <summary>A boy or a girl is born and gets a name. The village office uses the same form to change it.</summary>
[Popup(popupName.babyName)]
public sealed class babyName : NameEntryPopup
{
    private static bool IsBorn =>
        GameData.MARRIED >= 1 && GameData.WIFE_ID >= 0 && GameData.WIFE_PREGNANTLEVEL >= GameData.wifeMaxPregnantLevel;

    private static bool IsNameless => IsBorn && !GameData.WIFE_HASBABY && string.IsNullOrEmpty(GameData.BABY_NAME);

    public static bool CanRename => App.Scenes.Current?.Name == nameof(sceneName.inside_kantorLurah)
        && IsBorn && GameData.WIFE_HASBABY && !string.IsNullOrEmpty(GameData.BABY_NAME);

    public override void Start()
    {
        if (IsNameless)
        {
            determineGender();
            infoText.Text = TextLibrary.showText(GameData.BABY_GENDER == (int)genderEnum.female ? "tX_gotBabyGirl" : "tX_gotBabyBoy");
            bearer.Add(new Sparkles());
        }
        else if (CanRename) (infoText.Text, nameField.Hint) = (TextLibrary.showText("tX_changeChildName"), GameData.BABY_NAME);
        else
        {
            Log.Warn("THIS IS NOT THE CORRECT TIME TO NAME A BABY");
            _popupmanager.CloseCurrentPopup(true);
            return;
        }
        base.Start();
        var face = PortraitArt.Icon(NPCPortraitLibrary.LookOf(nameof(portraitOption.PlayerChild)));
        bearer.Add(new Image(face) { Size = new(270) });
    }

    /// <summary>Keeps the name. With a child the story counts as finished, although the game goes on.</summary>
    protected override void Keep(string name)
    {
        (GameData.BABY_NAME, GameData.WIFE_HASBABY, GameData.GAME_END) = (name, true, true);
        GameData.Seen(cutsceneTitleEnum.baby) = 1;
        soundLibrary.playSound(soundEnum.success);
    }

    private static void determineGender() => GameData.BABY_GENDER = App.Random.Next(2);
}
