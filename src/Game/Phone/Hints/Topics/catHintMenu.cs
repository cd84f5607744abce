namespace CoreGame;

/// <summary>What a pet digs out of the mounds.</summary>
[Popup(popupName.catItemHint)]
public sealed class catHintMenu() : HintTopic("tX_CatPetHint")
{
    public const string Topic = "CatPet";

    protected override IEnumerable<HintEntry> Entries => new[] { SearchGround.Town, SearchGround.Village, SearchGround.Campus }
        .Select(ground => ground.Entry(Topic, HintPictures.Mound, ground.Mounds));
}
