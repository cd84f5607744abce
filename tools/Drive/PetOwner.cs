using CoreGame;

namespace Tirovan.Tools;

/// <summary>Wins a stray with sweet rolls, gives it a home and teaches it. What it needs for that he has.</summary>
public sealed class PetOwner(Player player, Habits he)
{
    public const string Upstairs = nameof(sceneName.inside_rumah_secondFloor);
    private const int Lessons = 5, LessonStrength = 30, MostPlaces = 20;
    private readonly Visits visits = new(player, he);

    /// <summary>From the first meeting to the last lesson.</summary>
    public void Raise(petData stray, params PetSkill[] skills)
    {
        for (; stray.trustLevel < 1; visits.Sleep()) Treat(stray);
        if (GameData.petHouses[0] == 0) BuildHouse();
        Adopt(stray);
        Teach(stray, skills);
    }

    /// <summary>Once a day it lets itself be won over a little.</summary>
    public void Treat(petData stray)
    {
        Seek(stray);
        Give(stray, ItemEnum.Bolen_Lilit);
        player.Until(() => Habits.Popup != null, "its thanks", 2);
        he.ReadOn();
    }

    public void BuildHouse()
    {
        foreach (var material in (ItemEnum[])[ItemEnum.tripleks, ItemEnum.bambu, ItemEnum.BonekaPerca, ItemEnum.terpal, ItemEnum.kawat])
            GameData.INVENTORY_ITEM[(int)material] += 4;
        visits.Enter(Upstairs, _ => true);
        Shortcuts.Rest();
        he.AskFor(popupName.petHouse, "/petHouses/smallPetHouse");
        he.Press("yes");
        he.ReadOn();
        he.Expect(GameData.petHouses[0] == 1, "a house for pets");
    }

    public void Adopt(petData stray)
    {
        Seek(stray);
        Command(stray, "tX_petHouse_petAdopt");
        he.ReadOn();
        he.Expect(stray.hasHome && player.Scene.Name == Upstairs, $"a home for {stray.alias}");
    }

    public void Teach(petData pet, params PetSkill[] skills)
    {
        foreach (var skill in skills)
        {
            if (!skill.IsEquipped(pet)) PutOn(pet, skill);
            for (var lesson = 0; lesson < Lessons; lesson++) BeginLesson(pet, skill, ItemEnum.makananPet4X);
            he.ReadOn();
            he.Expect(skill.IsMastered(pet), $"{skill.Ability}");
        }
    }

    /// <summary>What it must wear for it.</summary>
    public void PutOn(petData pet, PetSkill skill)
    {
        Shortcuts.PutOnBelt(skill.Tool);
        Command(pet, "tX_petHouse_petTraining");
        he.Press(skill.Name);
        he.Press("yes");
        he.Press("close");
    }

    /// <summary>The dearest treats leave nothing to play; others begin a game.</summary>
    public void BeginLesson(petData pet, PetSkill skill, ItemEnum treat)
    {
        if (GameData.energy < LessonStrength)
        {
            visits.Sleep();
            visits.Enter(Upstairs, _ => true);
        }
        Shortcuts.PutOnBelt(treat);
        Command(pet, "tX_petHouse_petTraining");
        he.Press(skill.Name);
        he.Press("yes");
    }

    public void TakeAlong(petData pet)
    {
        Command(pet, "tX_petCommand_followPlayer");
        he.Press("yes");
    }

    /// <summary>Strays turn up all over the country. He walks up to it.</summary>
    public void Seek(petData stray)
    {
        for (var places = 0; player.Scene.Find($"/characters/{stray.alias}") == null; places++)
        {
            he.Expect(places < MostPlaces, $"{stray.alias}");
            visits.Enter(part => stray.locationScene[(int)part] is var scene && scene != nameof(sceneName.none) ? scene : null);
        }
        Shortcuts.BeEarly();
        he.Use($"{stray.alias}");
        he.ReadOn();
    }

    public void Command(petData pet, string option)
    {
        he.Use($"{pet.alias}");
        player.Wait(2);
        player.Tap(TextLibrary.showText(option));
        player.Wait(0.4f);
    }

    public void Give(petData pet, ItemEnum item)
    {
        Shortcuts.PutOnBelt(item);
        Drop(pet, item);
    }

    public void Drop(petData pet, ItemEnum item)
    {
        he.ReadOn(() => gameBase.instance?.PopUpObject is { IsQuickBelt: true });
        player.Wait(0.5f);
        player.Drag(itemLibrary.GetItemName(item), $"{pet.alias}");
        player.Wait(0.55f);
    }
}
