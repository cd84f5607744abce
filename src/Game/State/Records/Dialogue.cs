namespace CoreGame;

/// One line that somebody says.
public sealed class Dialogue
{
    public portraitOption portrait = portraitOption.defaultCharacter;
    public expressionOption expression;
    /// Only for a speaker without a portrait of his own.
    public string[] NameByLanguage = [];
    public string[] TextByLanguage = [];
    /// Other lines for the same moment.
    public Dialogue[] More = [];
    public IEnumerable<Dialogue> Versions => More.Prepend(this);

    /// A line in the language of the moment.
    public static Dialogue Of(portraitOption speaker, string text, expressionOption expression = expressionOption.Normal) =>
        new() { portrait = speaker, expression = expression, TextByLanguage = [text] };

    public string[][] Texts => [NameByLanguage, TextByLanguage];

    /// Speakers without a face make none.
    public bool HideExpression() => portrait is portraitOption.otherCharacter or portraitOption.Player or portraitOption.Anonim;
}

/// A line without a speaker.
public sealed class MultiLanguageText
{
    public string[] TextByLanguage = [];
}

/// Lines that belong together.
public sealed class extraNPCDialogue
{
    public Dialogue[] dialogueScript = [];
}

/// The extra lines of one character, known by the name of their file.
public sealed class extraDialogue
{
    public NPCAlias character = NPCAlias.none;
    /// Who speaks when it is no resident.
    public string otherCharacter = "";
    public extraNPCDialogue[] NPCDialogue = [];
    public PropertyTranslate propertyTranslate = new();

    public void Translates() => TirovanTranslate.Translate(propertyTranslate, [.. Texts]);

    /// Every text in it, each in all languages.
    public IEnumerable<string[]> Texts => NPCDialogue.SelectMany(talk => talk.dialogueScript).SelectMany(line =>
        line.portrait == portraitOption.otherCharacter ? line.Texts : [line.TextByLanguage]);
}

/// A hint that the elder gives for a present.
public sealed class kakekSenTutorial
{
    public Dialogue[] characterDialogues = [];
}
