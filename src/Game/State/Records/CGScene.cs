/*
 * Holds a picture scene as plain data: a name, its music and a list of lines, where each line
 * carries its own picture reference, speaker, expression and texts, so picture and words change
 * together.
 */
namespace CoreGame;

/// <summary>A scene told in pictures.</summary>
public sealed class CGScene
{
    public string name = "";
    public musicEnum cutsceneMusic;
    public List<CGsceneDialogue> cutsceneDialogues = [];
}

/// <summary>A line over a picture.</summary>
public sealed class CGsceneDialogue
{
    public string sceneImageRef = "";
    public bool usePortrait;
    public portraitOption Character = portraitOption.defaultCharacter;
    public expressionOption expression;
    public bool OverrideName;
    public string[] NameByLanguage = [];
    public string replacementMarker = "";
    public string[] TextByLanguage = [];
    public bool useOnlineImage;
    public string onlineImageFileName = "";
}
