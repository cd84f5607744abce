/*
 * Builds a conversation from dialogue lines and starts it on the open scene. `Of` packs the lines
 * with what follows them; when the packet's turn comes, `instantiatePopup` splits them into three
 * parallel arrays (texts, speakers, expressions) and hands these to `Start`. The wife's variant
 * overrides only `Start`, to reach another stage method. Because the split happens at that late
 * moment, the language is the one current when the talk begins.
 */
namespace CoreGame;

/// <summary>A conversation in the queue of popups.</summary>
public class ConversationPacket : popupPacket
{
    public Dialogue[] newSceneDialogues = [];
    /// <summary>The speaker of the lines that belong to the default character.</summary>
    public string CharName = "Anonim";

    /// <summary>Lines that one speaker says, and what follows them.</summary>
    public static ConversationPacket Of(portraitOption speaker, object? followUp, params string[] texts) =>
        Of(texts.Select(text => Dialogue.Of(speaker, text)), followUp);

    public static ConversationPacket Of(IEnumerable<Dialogue> lines, object? followUp)
    {
        var packet = new ConversationPacket { newSceneDialogues = [.. lines] };
        packet.initializePopup(popupName.conversation, followUp);
        return packet;
    }

    public override void instantiatePopup(IStage stage)
    {
        // A follow-up that is itself a conversation partner runs its own talk, and the lines of
        // this packet are then ignored.
        if (passedData is IConversationPartner partner) partner.startConversation();
        else Start(stage, TextsOf(newSceneDialogues), SpeakersOf(newSceneDialogues), ExpressionsOf(newSceneDialogues));
    }

    protected virtual void Start(IStage stage, string[] texts, string[] speakers, string[] expressions) =>
        stage.startConversation(texts, speakers, expressions, CharName, passedData);

    public static string[] TextsOf(IEnumerable<Dialogue> lines) =>
        [.. lines.Select(line => TextsByLanguage.Current(line.TextByLanguage))];

    /// <summary>
    /// Gives one entry for each line, so an index means the same line here as in the texts and
    /// expressions. Only `otherCharacter` takes its name from the line; other portraits go by their
    /// enum name.
    /// </summary>
    public static string[] SpeakersOf(IEnumerable<Dialogue> lines) =>
    [
        .. lines.Select(line => line.portrait == portraitOption.otherCharacter
            ? TextsByLanguage.Current(line.NameByLanguage)
            : line.portrait.ToString()),
    ];

    public static string[] ExpressionsOf(IEnumerable<Dialogue> lines) => [.. lines.Select(line => line.expression.ToString())];
}

/// <summary>The wife hands over what her business has earned.</summary>
public sealed class ConversationPacket_WifeRewards : ConversationPacket
{
    protected override void Start(IStage stage, string[] texts, string[] speakers, string[] expressions) =>
        stage.startConversationWifeRewards(texts, speakers, expressions, CharName, passedData);
}
