namespace CoreGame;

/// <summary>One answer to a question with consequences.</summary>
public sealed class giveOptionButton(choiceItem choice, Action<choiceItem> take)
    : AnswerButton(JsonConvertionHelper.GetTextArrayOffsetHandler(choice.TextByLanguage), () =>
    {
        soundLibrary.playSound(soundEnum.click02);
        take(choice);
    });
