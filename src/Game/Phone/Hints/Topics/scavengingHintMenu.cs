namespace CoreGame;

/// <summary>The things that the player can find in the rubbish of each street.</summary>
[Popup(popupName.scavengingHint)]
public sealed class scavengingHintMenu() : HintTopic("tX_ScavengingHintMenuTitle")
{
    public const string Topic = "Scavenging";

    protected override IEnumerable<HintEntry> Entries => SearchGround.Streets.Append(SearchGround.Village).Append(SearchGround.Campus)
        .Select((ground, place) => ground.Entry(Topic, PieceLibrary.Picture($"street/rubbish-{place + 1}"), ground.Rubbish));
}
