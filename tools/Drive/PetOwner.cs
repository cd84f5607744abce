using CoreGame;

namespace Tirovan.Tools;

/// <summary>Wins a stray with sweet rolls, gives it a home and teaches it. The player is given what he needs for that.</summary>
public sealed class PetOwner(Player player, Habits he)
{
    public const string Upstairs = nameof(sceneName.inside_rumah_secondFloor);
    private const int Lessons = 5, LessonStrength = 30, MostPlaces = 20;
    private readonly Visits visits = new(player, he);

    /// <summary>Does everything from the first meeting to the last lesson.</summary>
    public void Raise(petData stray, params PetSkill[] skills)
    {
        for (; stray.trustLevel < 1; visits.Sleep()) Treat(stray);
        if (GameData.petHouses[0] == 0) BuildHouse();
        Adopt(stray);
        Teach(stray, skills);
    }

    /// <summary>Gives the stray a treat. It only trusts the player a little more once a day.</summary>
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

    /// <summary>Lets the pet wear the tool that a skill needs.</summary>
    public void PutOn(petData pet, PetSkill skill)
    {
        Shortcuts.PutOnBelt(skill.Tool);
        Command(pet, "tX_petHouse_petTraining");
        he.Press(skill.Name);
        he.Press("yes");
        he.Press("close");
    }

    /// <summary>Begins a lesson with a treat. With the dearest treats there is no game to play.</summary>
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

    /// <summary>Looks for a stray, which may be anywhere in the country, and walks up to it.</summary>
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
