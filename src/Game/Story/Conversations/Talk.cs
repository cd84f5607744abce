namespace CoreGame;

/// <summary>Lines that belong together, each with its speaker and his expression.</summary>
public sealed record Talk(IReadOnlyList<string> Texts, IReadOnlyList<string> Speakers, IReadOnlyList<string> Expressions)
{
    /// <summary>The key under which a resident's everyday talk is remembered; empty for all other talks.</summary>
    public string Key { get; init; } = "";
    /// <summary>True when the wife or a partner says something new about their life together.</summary>
    public bool IsOfTheirLife { get; init; }
    /// <summary>True when a neighbour tells a part of his own story.</summary>
    public bool IsChapter { get; init; }

    /// <summary>The lines in the current language.</summary>
    public static Talk Of(IReadOnlyCollection<Dialogue> lines) =>
        new(ConversationPacket.TextsOf(lines), ConversationPacket.SpeakersOf(lines), ConversationPacket.ExpressionsOf(lines));

    /// <summary>The speaker's own line, or the text `otherwise` when he has none that fits now.</summary>
    public static Talk Of(Dialogue own, string otherwise, string speaker, expressionOption expression) =>
        own.TextByLanguage.Length > 0 && own.Versions.Any(Turns.Suits) ? Of([Turns.Next(own)])
            : Of([]).With(otherwise, speaker, expression.ToString());

    public Talk After(Dialogue line) => After(Of([line]));

    public Talk After(Talk first) => this with
    {
        Texts = [.. first.Texts, .. Texts], Speakers = [.. first.Speakers, .. Speakers], Expressions = [.. first.Expressions, .. Expressions],
    };

    public Talk With(string text, string speaker = nameof(portraitOption.Anonim), string expression = nameof(expressionOption.Normal)) =>
        new([.. Texts, text], [.. Speakers, speaker], [.. Expressions, expression]);
}
