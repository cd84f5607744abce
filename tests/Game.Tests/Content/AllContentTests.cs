/*
 * Collects the names that the game's content uses and checks that each leads to something. Methods
 * such as Pictures, Items and Scenes gather names from the libraries, and Missing turns those that
 * lead nowhere into lines of text, which Faults.None receives as one list, so that a run is not
 * limited to the first fault. A second test compares the translations of the records. A new kind
 * of record needs a line in the matching source method, or its names go unchecked.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Loads everything and lists what does not resolve. The exits of scenes and the text keys that the code spells out are listed
/// by SceneFilesTests and TextKeysTests.</summary>
public class AllContentTests : ContentTest
{
    /// <summary>
    /// Names that may stand where a character is expected without having a look of their own. The
    /// empty one covers steps and choices that summon nobody.
    /// </summary>
    private static readonly string[] roles =
        ["", "GenericWife", "GenericChild", "GenericSecondDate", "GenericWisuda", "Wife", "PlayerChild"];

    /// <summary>
    /// The position in this array is the item's number, which is why ItemEnum values are looked up
    /// by index.
    /// </summary>
    private static InventoryItemBase[] Catalogue => itemLibrary.instance.ReferenceItemList;
    private static IEnumerable<CutScene> Cutscenes => CutsceneLibrary.instance.ReferenceCutsceneList;
    private static IEnumerable<CutsceneItem> Steps => Cutscenes.SelectMany(cutscene => cutscene.cutsceneList);
    /// <summary>
    /// A step can lead on through its choices or through the branches of its checker, and a step
    /// without a checker adds only the former.
    /// </summary>
    private static IEnumerable<ActionChoice> Ways =>
        Steps.SelectMany(step => step.choices.Concat(step.checker?.branches.Values.AsEnumerable() ?? []));
    /// <summary>
    /// Relies on GetPicture finding every reference; the figures and backdrops checked further down
    /// are taken from these pictures.
    /// </summary>
    private static IEnumerable<ScenePicture> Frames => CGSceneLibrary.instance.ReferenceCGSceneList
        .SelectMany(scene => scene.cutsceneDialogues).Select(line => CGSceneLibrary.GetPicture(line.sceneImageRef)!);

    /// <summary>
    /// Being found is not always enough. An item must lie within the catalogue and not be marked
    /// unused, a costume must stand at the index it claims, a job must have exactly one record, and
    /// a cutscene needs at least one step. Values such as none and any are taken out first, since
    /// they stand for no record.
    /// </summary>
    [Fact]
    public void Everything_that_content_names_is_there() => Faults.None(
    [
        .. ContentProblems.All.Where(problem => !problem.StartsWith("test.json", StringComparison.Ordinal)),
        .. Missing("picture", Pictures(), Assets.Exists),
        // An outfit of its own, not the everyday clothes that stand in for a missing one
        .. Missing("look", Outfits(), Looks.Names.Contains),
        .. Missing("body", Bodies().Except(roles), Looks.Knows),
        .. Missing("pose", vehicleLibrary.VehicleList.SelectMany(vehicle => vehicle.vehicleObject), Looks.Poses.Contains),
        .. Missing("scene", Scenes().Except([sceneName.none, sceneName.any]), scene => SceneFile.Names.Contains($"{scene}")),
        .. Missing("item", Items(), item => Catalogue.ElementAtOrDefault((int)item) is { type: not itemTypeEnum.unused }),
        .. Missing("resident", Enum.GetValues<NPCAlias>().Except([NPCAlias.none]), who => NPCDataLibrary.getCharacter(who) != null),
        .. Missing("talk of", Enum.GetValues<NPCAlias>().Except([NPCAlias.none]),
            who => ConversationLibrary.instance.ReferenceConversationList.Any(talks => talks.dialogueFor == who)),
        .. Missing("pet", Enum.GetValues<petAlias>().Except([petAlias.none]), pet => NPCDataLibrary.getPet($"{pet}") != null),
        .. Missing("nature of", NPCDataLibrary.petDataList.Select(pet => pet.alias),
            pet => Record.Exception(() => PetNature.Of(PetSystem.Pet(pet)!)) == null),
        .. Missing("costume", Enum.GetValues<costume>(),
            worn => CostumeLibrary.instance.ReferenceCostumeList.ElementAtOrDefault((int)worn)?.libraryIndex == (int)worn),
        .. Missing("job", Enum.GetValues<jobType>().Except([jobType.None]),
            job => JobLibrary.instance.ReferenceJobList.Count(record => record.jobName == job) == 1),
        .. Missing("cutscene", CutsceneNames().Except([""]),
            name => CutsceneLibrary.GetCustsceneFromList(name) is { cutsceneList: [_, ..] }),
        .. Missing("illustrated scene", Steps.Select(step => step.CGSceneToPlay).Except([""]),
            name => CGSceneLibrary.GetCGScenebyFileName(name) != null),
        .. Missing("text", TextKeys(), key => TextLibrary.showText(key) != ""),
    ]);

    /// <summary>The game shows English for a missing language without telling, so the texts are compared.
    /// Thai is never spelt like English.</summary>
    [Fact]
    public void Records_have_their_texts_in_all_languages()
    {
        // Each array holds one text, indexed by language with English at 0. A text is reported if
        // its Thai equals the English, or if more than four entries from index 2 on do: four equal
        // ones pass, as a word can be spelt alike in several languages, and five do not. Empty
        // arrays are dropped before that, since indexing them would throw.
        IEnumerable<string[]> texts =
        [
            .. Catalogue.Where(item => item.type != itemTypeEnum.unused).Select(item => item.descriptionArray),
            .. itemLibrary.instance.ReferenceApartmentItemList.Select(furniture => furniture.itemName),
            .. plantLibrary.instance.ReferencePlantList.Select(plant => plant.plantName),
            .. plantLibrary.instance.planterList.Select(pot => pot.potName),
            .. vehicleLibrary.VehicleList.SelectMany(vehicle => new[] { vehicle.VehicleName, vehicle.description }),
            .. ResourceLibrary.instance.ListResourceAbility.SelectMany(tool => new[] { tool.names, tool.deskripsi }),
            .. CostumeLibrary.instance.ReferenceCostumeList.Select(costume => costume.CostumeName),
            .. WifeCostumeLibrary.instance.ListWifeCostume.Select(costume => costume.CostumeName),
            .. NPCDataLibrary.NPCDataList.SelectMany(resident => new[] { resident.job, resident.hobby }),
            .. NPCDataLibrary.NPCDataList.Where(resident => resident.isWifeCandidate).SelectMany(wife => LinesOf(wife, "Wife", "ngidam")),
            .. NPCDataLibrary.petDataList.SelectMany(pet => LinesOf(pet, "")),
        ];
        // Records without any text are named by the test above or by StoryTests
        Faults.None(texts.Where(text => text.Length > 0)
            .Where(text => text[(int)languageCode.Thai] == text[0] || text[2..].Count(other => other == text[0]) > 4)
            .Select(text => $"not in all languages: {text[0]}").Distinct());
    }

    /// <summary>
    /// Finds the lines by reflection, so a new field counts as soon as its name has one of the
    /// beginnings. An empty beginning fits every name, which is how all lines of a pet are taken.
    /// OfType drops fields of other types and those that are null.
    /// </summary>
    private static IEnumerable<string[]> LinesOf(object speaker, params string[] beginnings) => speaker.GetType().GetFields()
        .Where(field => beginnings.Any(beginning => field.Name.StartsWith(beginning, StringComparison.Ordinal)))
        .Select(field => field.GetValue(speaker)).OfType<Dialogue>().Select(line => line.TextByLanguage);

    /// <summary>The names that lead to nothing. A kind without any names is a fault, too.</summary>
    private static IEnumerable<string> Missing<T>(string kind, IEnumerable<T> names, Func<T, bool> isThere) =>
        names.Any() ? names.Distinct().Where(name => !isThere(name)).Select(name => $"no {kind} {name}") : [$"nothing names a {kind}"];

    /// <summary>
    /// Yields paths, as they are tested with Assets.Exists. Figures name only what they hold, so
    /// the path of that view is put together here, and empty hands are left out.
    /// </summary>
    private static IEnumerable<string> Pictures() =>
    [
        .. Catalogue.Where(item => item.type != itemTypeEnum.unused).Select(item => item.icon),
        .. itemLibrary.instance.ReferenceApartmentItemList.SelectMany(piece => piece.itemReferencePrefab.Append(piece.icon)),
        .. ResourceLibrary.instance.ListResourceAbility.Select(tool => tool.iconSprite),
        .. vehicleLibrary.VehicleList.Select(vehicle => vehicle.vehicleIcon),
        .. Frames.SelectMany(frame => frame.Figures).Where(figure => figure.Holds != "").Select(figure => $"art/views/{figure.Holds}.svg"),
    ];

    /// <summary>
    /// Figures and extra people may name either a body or an outfit; a slash marks the outfit. Only
    /// those are taken here, because this list is held against the stricter Looks.Names.
    /// </summary>
    private static IEnumerable<string> Outfits() =>
    [
        .. CostumeLibrary.instance.ReferenceCostumeList.Select(costume => costume.costumeGraphic),
        .. WifeCostumeLibrary.instance.ListWifeCostume.SelectMany(dress => new[] { dress.costumeAnimator, dress.costumeSleepAnimator }),
        .. NPCDataLibrary.Children.SelectMany(child => new[] { child.gameObj, child.sleepGameObj }),
        .. NPCDataLibrary.petDataList.Select(pet => pet.icon),
        .. Frames.SelectMany(frame => frame.Figures).Select(figure => figure.Who)
            .Concat(ResourceLibrary.instance.ListExtraNPC.Values.SelectMany(people => people).Select(person => person.characterObject))
            .Where(who => who.Contains('/', StringComparison.Ordinal)),
    ];

    /// <summary>
    /// Figures and extra people are taken whole here, with or without a slash, so an outfit among
    /// them is checked by both lists. Roles and empty names are still in the result, and the caller
    /// removes them.
    /// </summary>
    private static IEnumerable<string> Bodies() =>
    [
        .. NPCDataLibrary.NPCDataList.Select(resident => resident.icon),
        .. Steps.Select(step => step.characterToSummon),
        .. Ways.Select(way => way.characterToSummon),
        .. Frames.SelectMany(frame => frame.Figures).Select(figure => figure.Who),
        .. ResourceLibrary.instance.ListExtraNPC.Values.SelectMany(people => people).Select(person => person.characterObject),
    ];

    /// <summary>
    /// May contain none and any where a record is not tied to a place; the caller removes both
    /// before it looks for scene files.
    /// </summary>
    private static IEnumerable<sceneName> Scenes() =>
    [
        .. Cutscenes.Select(cutscene => cutscene.scene),
        .. Steps.SelectMany(step => new[] { step.SceneName, step.moveToNewScene }),
        .. Ways.Select(way => way.sceneName),
        .. Frames.Select(frame => frame.Backdrop),
        .. ConversationLibrary.instance.ReferenceConversationList.SelectMany(talks => talks.characterDialogues)
            .Select(talk => talk.location),
        .. NPCScheduleLibrary.BuildingSchedules.Select(place => place.scene),
    ];

    /// <summary>
    /// The tables of itemData are found by reflection, so a new one is checked without a change
    /// here. GetValue(null) needs them to be static. Tables whose names start with plantProb are
    /// skipped, a negative yieldID counts as no yield, and itemToGive is read only on steps that
    /// give an item.
    /// </summary>
    private static IEnumerable<ItemEnum> Items() =>
    [
        .. typeof(itemData).GetFields().Where(table => !table.Name.StartsWith("plantProb", StringComparison.Ordinal))
            .SelectMany(table => ItemsIn(table.GetValue(null))),
        .. plantLibrary.instance.ReferencePlantList.Where(plant => plant.yieldID >= 0).Select(plant => (ItemEnum)plant.yieldID),
        .. plantLibrary.instance.planterList.SelectMany(pot => pot.connectedInventoryItems[1..]),
        .. Steps.Where(step => step.ItemFunction == CutsceneEnum.giveItem).Select(step => step.itemToGive),
    ];

    /// <summary>
    /// Unpacks a table of any nesting down to its items. The order of cases matters: a dictionary
    /// is also enumerable, but would then yield key and value pairs, which match nothing, so its
    /// values are taken first. A dictionary with a list of two items under one key thus gives those
    /// two, and the key is ignored. Ingredients that are defined as an item group are left out, as
    /// they name no single item. Anything else, null included, yields nothing.
    /// </summary>
    private static IEnumerable<ItemEnum> ItemsIn(object? table) => table switch
    {
        ItemEnum item => [item],
        (ItemEnum item, NPCAlias) => [item],
        Randomizer.ProbItem<int> row => [(ItemEnum)row.objValue],
        craftingRecipe recipe => recipe.recipeIngredients.Where(item => !Enum.IsDefined((ItemGroupEnum)item)).Concat(recipe.recipeResults)
            .Select(item => (ItemEnum)item),
        System.Collections.IDictionary rows => ItemsIn(rows.Values),
        System.Collections.IEnumerable rows => rows.Cast<object>().SelectMany(ItemsIn),
        _ => [],
    };

    /// <summary>
    /// The files are listed along with the names used in steps and choices, so a cutscene file that
    /// the library cannot return is reported even if nothing leads to it. Steps that name no
    /// cutscene give empty strings, which the caller removes.
    /// </summary>
    private static IEnumerable<string> CutsceneNames() =>
    [
        .. Assets.List("cutscenes", "*.json").Select(file => Path.GetFileNameWithoutExtension(file)),
        .. Steps.SelectMany(step => new[] { step.cutsceneToChange, step.newStartCutscene }),
        .. Ways.Select(way => way.CutsceneName),
    ];

    /// <summary>The text keys that are put together from the names of records.</summary>
    private static IEnumerable<string> TextKeys() =>
    [
        .. JobLibrary.instance.ReferenceJobList.Select(job => $"TJN_{job.jobName}"),
        .. NPCScheduleLibrary.ReferenceNPCLocationList.SelectMany(week => week.schedule).Select(entry => $"DSN_{entry.scene}"),
        .. NPCScheduleLibrary.BuildingSchedules.Where(place => place.scene != sceneName.none).Select(place => $"DSN_{place.scene}"),
    ];
}
