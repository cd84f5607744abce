namespace CoreGame;

/// <summary>One line that somebody says.</summary>
public sealed class Dialogue
{
    public portraitOption portrait = portraitOption.defaultCharacter;
    public expressionOption expression;
    /// <summary>Only for a speaker without a portrait of his own.</summary>
    public string[] NameByLanguage = [];
    public string[] TextByLanguage = [];
    /// <summary>True for a line that is not said before sunset in Ramadan.</summary>
    public bool IsAboutFood;
    /// <summary>Other lines for the same moment.</summary>
    public Dialogue[] More = [];
    public IEnumerable<Dialogue> Versions => More.Prepend(this);

    /// <summary>A line in the current language.</summary>
    public static Dialogue Of(portraitOption speaker, string text, expressionOption expression = expressionOption.Normal) =>
        new() { portrait = speaker, expression = expression, TextByLanguage = [text] };

    public string[][] Texts => [NameByLanguage, TextByLanguage];

    /// <summary>True for speakers whose expression is not shown.</summary>
    public bool HideExpression() => portrait is portraitOption.otherCharacter or portraitOption.Player or portraitOption.Anonim;
}

/// <summary>A line without a speaker.</summary>
public sealed class MultiLanguageText
{
    public string[] TextByLanguage = [];
}

/// <summary>Lines that belong together.</summary>
public sealed class extraNPCDialogue
{
    public Dialogue[] dialogueScript = [];
}

/// <summary>The extra lines of one character, known by the name of their file.</summary>
public sealed class extraDialogue
{
    public NPCAlias character = NPCAlias.none;
    /// <summary>Who speaks when it is no resident.</summary>
    public string otherCharacter = "";
    public extraNPCDialogue[] NPCDialogue = [];
    public PropertyTranslate propertyTranslate = new();

    public void Translates() => TirovanTranslate.Translate(propertyTranslate, [.. Texts]);

    /// <summary>Every text in it, each in all languages.</summary>
    public IEnumerable<string[]> Texts => NPCDialogue.SelectMany(talk => talk.dialogueScript).SelectMany(line =>
        line.portrait == portraitOption.otherCharacter ? line.Texts : [line.TextByLanguage]);
}

/// <summary>A hint that the elder gives for a present.</summary>
public sealed class kakekSenTutorial
{
    public Dialogue[] characterDialogues = [];
}
