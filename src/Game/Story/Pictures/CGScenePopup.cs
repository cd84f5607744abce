/*
 * Plays a scene's lines over pictures that change with them. processStoredData finds the scene for
 * the packet; Start ends at once without one, asks the player when photos are out of reach, or
 * loads. Begin fetches online photos before it hands the lines to StartConversation. From then on
 * FillCharacterAndExpressionScript uses currIndexCutsceneDialogue to find the picture for the
 * line. Downloaded photos sit in a dictionary shared through AssetHelper, so a later scene can use
 * them again.
 */
namespace CoreGame;

/// <summary>A moment of the story, told in pictures with lines below them.</summary>
[Popup(popupName.CGscene)]
public sealed partial class CGScenePopup : DialogueSystem
{
    private const float LongestDownload = 40;
    private readonly PictureStage CGPanel;
    private CGScenePacket? loadIndicator;
    private CGScene? _cgscene;
    /// <summary>
    /// Index of the next line to be shown. It goes up with each call of
    /// FillCharacterAndExpressionScript and nothing sets it back, so one call too many would shift
    /// the pictures against the text.
    /// </summary>
    private int currIndexCutsceneDialogue;

    public CGScenePopup()
    {
        CGPanel = Add(new PictureStage { Name = "picture" });
        panel.BringToFront();
    }

    /// <summary>The picture covers the world, which need not be drawn then.</summary>
    protected override float Darkness => 0.26f;
    private static Dictionary<string, Picture?> Online => AssetHelper.onlineCGImageSpriteDict;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        _gamebase.cgsceneIsRunning = true;
        loadIndicator = storedData as CGScenePacket;
        // A packet with a CGname is looked up by it; one without, for a first date with Citra,
        // becomes "FirstDate_Citra".
        _cgscene = loadIndicator == null ? null : CGSceneLibrary.GetCGScenebyFileName(FileName(loadIndicator));
        if (_cgscene == null)
            Log.Warn($"There is no illustrated scene \"{(loadIndicator == null ? storedData : FileName(loadIndicator))}\"");
    }

    public override void Start()
    {
        base.Start();
        if (_cgscene == null)
        {
            // The story goes on without the picture
            EndDialogue();
            return;
        }
        panel.Visible = false;
        // The question comes only when both hold: no connection, and a scene with online images.
        // Agreeing starts the scene with the game's own pictures for photos that cannot be
        // fetched; declining leads to NoConfirm.
        if (adTool.CheckForInternetConnection() || !CGSceneLibrary.checkAnyOnlineImages(_cgscene.name)) loadCGSceneData();
        else AskOffline();
    }

    private void AskOffline()
    {
        var question = Add(new ConfirmationPanel(TextLibrary.showText("tX_CGScene_OnlineImages_Confirmation"), loadCGSceneData));
        question.frame.Heading = TextLibrary.showText("tX_CGScene_moreImagesText");
        question.Declined += NoConfirm;
    }

    private void loadCGSceneData()
    {
        soundLibrary.playMusic(_cgscene!.cutsceneMusic);
        Run(Begin);
    }

    /// <summary>The name of the scene's file: its own, or what happens and with whom.</summary>
    internal static string FileName(CGScenePacket packet) => packet.CGname is { Length: > 0 } name ? name
        : packet._NPCAlias is { Length: > 0 } who ? $"{packet._CGSceneType}_{who}" : packet._CGSceneType.ToString();

    private async Task Begin(CancellationToken cancel)
    {
        var lines = _cgscene!.cutsceneDialogues;
        if (CGSceneLibrary.checkAnyOnlineImages(_cgscene.name)) await loadOnlineImages(lines, cancel);
        panel.Visible = true;
        StartConversation(
            [.. lines.Select(TextOf)],
            [.. lines.Select(line => line.Character.ToString())],
            [.. lines.Select(line => line.expression.ToString())],
            nameof(portraitOption.Player));
        if (loadIndicator is { _CGSceneType: CGSceneType.FirstDate, _NPCAlias: not null })
            (GameData.currentTime, GameData.daypart) = (21 * 60, dayPart.night);
    }

    /// <summary>Downloads the scene's photos. A photo that does not arrive is not requested again; the game's own picture replaces
    /// it.</summary>
    private async Task loadOnlineImages(List<CGsceneDialogue> lines, CancellationToken cancel)
    {
        // Shown while the downloads run, as the panel is still hidden. The scene must have at
        // least one line here.
        if (CGSceneLibrary.GetPicture(lines[0].sceneImageRef) is { } first) CGPanel.Show(first);
        var note = Add(new DownloadNote { Position = panel.Position });
        foreach (var file in lines.Where(line => line.useOnlineImage).Select(line => line.onlineImageFileName).Distinct())
        {
            // A failed or late photo is stored as null, and ContainsKey counts that entry as
            // present. The result is stored before the cancel check, so a photo that arrives as
            // the popup closes is kept.
            if (!Online.ContainsKey(file)) Online[file] = await Wait.AtMost(CGSceneLibrary.downloadImage(file), LongestDownload, null);
            cancel.ThrowIfCancellationRequested();
            note.HasTrouble |= Online[file] == null;
        }
        note.Remove();
    }

    /// <summary>The picture changes with the line.</summary>
    protected override void FillCharacterAndExpressionScript(string charName, string ExpressionString)
    {
        base.FillCharacterAndExpressionScript(charName, ExpressionString);
        var line = _cgscene!.cutsceneDialogues[currIndexCutsceneDialogue++];
        var picture = CGSceneLibrary.GetPicture(line.sceneImageRef);
        // The photo goes first, then the game's own picture; with neither, the former one stays.
        if (line.useOnlineImage && Online.GetValueOrDefault(line.onlineImageFileName) is { } photo) CGPanel.Show(photo);
        else if (picture != null) CGPanel.Show(picture);
        if (line.OverrideName) panel.Speaker = JsonConvertionHelper.GetTextArrayOffsetHandler(line.NameByLanguage);
        if (!line.usePortrait)
        {
            HidePortraits();
            // The side comes from the game's own picture even when a photo is shown. A place of
            // 0.7 puts the speaker on the right; without a picture the comparison is false.
            panel.SpeaksOnRight = picture?.PlaceOf(charName) > 0.5f;
        }
        panel.HideFriendship();
    }

    /// <summary>
    /// A known marker replaces the line's own words: "CGBABY01" gives the boy's text when
    /// BABY_GENDER is 1 and the girl's when it is 0.
    /// </summary>
    internal static string TextOf(CGsceneDialogue line) => line.replacementMarker switch
    {
        "" => JsonConvertionHelper.GetTextArrayOffsetHandler(line.TextByLanguage),
        "CGBABY01" => TextLibrary.showText(GameData.BABY_GENDER != 0 ? "tX_babyDialogBoy01" : "tX_babyDialogGirl01"),
        "CGBABY02" => TextLibrary.showText(GameData.BABY_GENDER != 0 ? "tX_babyDialogBoy02" : "tX_babyDialogGirl02", TextDisplayHelper.NameOfChild),
        "CGBABY03" => TextLibrary.showText("tX_babyDialog03", TextDisplayHelper.NameOfChild),
        _ => "",
    };
}
