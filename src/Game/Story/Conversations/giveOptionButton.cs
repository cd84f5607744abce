namespace CoreGame;

/// One answer to a question with consequences.
public sealed class giveOptionButton(choiceItem choice, Action<choiceItem> take)
    : AnswerButton(JsonConvertionHelper.GetTextArrayOffsetHandler(choice.TextByLanguage), () =>
    {
        soundLibrary.playSound(soundEnum.click02);
        take(choice);
    });
