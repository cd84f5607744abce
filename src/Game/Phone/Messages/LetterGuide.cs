namespace CoreGame;

/// Shows in two steps how the citizens' letters reach their readers.
public sealed class LetterGuide : ConfirmationPanel
{
    private const float Width = 400;

    public LetterGuide(Action? closed)
    {
        frame.Title = TextLibrary.showText("tX_GuideCitizenLetterTitle");
        (frame.Things.Side, frame.Things.Gap) = (1, 36);
        var letter = Icons.Item(itemLibrary.instance.ReferenceItemList[(int)ItemEnum.SuratWarga]);
        AddStep("tX_GuideCitizenLetterText1", Icons.Get("app-cupboard"), Icons.Get("bag"));
        AddStep("tX_GuideCitizenLetterText2", letter, PortraitArt.Icon(NPCPortraitLibrary.LookOf(nameof(NPCAlias.BuTuti))));
        // There is only something to read
        Refuse("");
        Declined += closed;
    }

    private void AddStep(string key, Picture from, Picture to)
    {
        var step = frame.Things.Add(new Column(18));
        var pictures = step.Add(new Row(14));
        pictures.Add(new SlotImage(from, 132));
        pictures.Add(new Image(Icons.Get("next")) { Size = new(48) });
        pictures.Add(new SlotImage(to, 132));
        step.Add(new Label(TextLibrary.showText(key), Style.Text.Centered with { Size = 32, LineHeight = 1.2f })
        {
            Size = new(Width, 0),
        });
    }
}
