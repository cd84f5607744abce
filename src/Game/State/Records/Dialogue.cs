namespace CoreGame;

/// One line that somebody says.
public sealed class Dialogue
{
    public portraitOption portrait = portraitOption.defaultCharacter;
    public expressionOption expression;
    /// Only for a speaker without a portrait of his own.
    public string[] NameByLanguage = [];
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
}

/// A hint that the elder gives for a present.
public sealed class kakekSenTutorial
{
    public Dialogue[] characterDialogues = [];
}
