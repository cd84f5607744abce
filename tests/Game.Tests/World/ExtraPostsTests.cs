/*
 * Audits the data of shopkeepers and strangers against the scenes they belong to: free ground, a
 * way to them, distance to others, manned counters, spoken lines and the room for greetings. The
 * tests walk through the whole library, or through the part that has a scene file, so new entries
 * are covered without new cases. Breaches are gathered as readable lines and handed to Faults.None
 * together, which lets one run name many offenders instead of stopping at the first.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests;

/// <summary>Where the shopkeepers and strangers stand.</summary>
public sealed class ExtraPostsTests : SceneTest
{
    /// <summary>
    /// The least distance between two figures, used both against the residents' schedule and at the
    /// counters.
    /// </summary>
    private const float elbowRoom = 0.9f;

    /// <summary>
    /// Lists for a scene without a file are left out, as there is no layout to measure them
    /// against.
    /// </summary>
    private static IEnumerable<KeyValuePair<string, extraNPC[]>> Posts =>
        ResourceLibrary.instance.ListExtraNPC.Where(list => SceneFile.Names.Contains(list.Key));

    [Fact]
    public void Everybody_stands_on_free_ground_and_the_player_gets_to_him()
    {
        var faults = new List<string>();
        foreach (var (name, extras) in Posts)
        {
            // A feast only opens with an invitation
            GameData.currentEnteringEvent = BigEventTypeName.EidFitr;
            App.Scenes.Load(name);
            Host.Run(0.1f);
            var scene = App.Scenes.Current!;
            foreach (var extra in extras)
            {
                // The figure is placed directly instead of waiting for an hour at which he would
                // come, and gets a frame before he is examined.
                var interaction = NPCPlacer.instantiateExtraNPC(extra, scene);
                Host.Frame();
                if (FaultInPost(scene, extra, interaction) is { } fault) faults.Add($"{name}, {extra.name}: {fault}");
            }
        }
        Faults.None(faults);
    }

    /// <summary>
    /// Returns the first fault found, or null if there is none. The order matters: the way is
    /// searched only for a free place, and the player is put at the entry point only when a way
    /// leads there.
    /// </summary>
    private static string? FaultInPost(Scene scene, extraNPC extra, NPCInteraction interaction)
    {
        var (file, place, entry) = (scene.First<SceneLayout>()!.File, extra.tileLocation, interaction.GetEntryPoint());
        var way = new List<Vector2>();
        if (scene.Paths!.IsBlocked(place)) return $"the ground is blocked; {scene.Paths.Nearest(place)} is free";
        // A path that was found may still end short of the entry, hence the distance. If none was
        // found, the second half is skipped, so an empty way is not indexed.
        if (!scene.Paths.FindPath(file.Start, entry, way) || Vector2.Distance(way[^1], entry) > 0.3f) return $"no way leads to {entry}";
        // A larger Y lies behind the counter: with the customer's point at Y 2, an entry up to 2.8
        // is accepted and one at 3 is a fault. It concerns only a figure standing exactly on the
        // clerk's point.
        if (file.Points.TryGetValue("clerk", out var clerk) && clerk == place && entry.Y > file.Points["customer"].Y + 0.8f)
            return $"the player has to go behind the counter, to {entry}";
        if (file.Exits.FirstOrDefault(exit => exit is { By: "door" or "portal", At: { } at } && Vector2.Distance(at, place) < 1.5f)
            is { } blocked)
            return $"he is in the way to {blocked.To}";
        // Whether he can be talked to depends on where the player stands, so the player is moved
        // first.
        Put(entry);
        return interaction.testInteraction() ? null : "he cannot be talked to";
    }

    [Fact]
    public void Nobody_stands_where_somebody_else_does()
    {
        var weeks = NPCScheduleLibrary.ReferenceNPCLocationList
            .SelectMany(week => week.schedule.Select(entry => (Who: week.alias, Entry: entry))).ToArray();
        // A clash needs the same scene, a shared part of the day and less than elbowRoom between
        // the two. Somebody who stands in for the resident, or bears his name, is exempt. Weekdays
        // are not compared, so two people must keep apart even if they come on different days.
        Faults.None(
            from post in Posts
            from extra in post.Value
            where extra.instantiateCheck is not ("guruPengganti" or "beforeNissa" or "susterPengganti")
            from stand in weeks
            where stand.Who.ToString() != extra.name && !extra.standsInFor.Contains(stand.Who)
            where stand.Entry.scene.ToString() == post.Key && IsThereAt(extra, stand.Entry.daypart)
                && Vector2.Distance(stand.Entry.GetLocation(), extra.tileLocation) < elbowRoom
            select $"{post.Key}: {extra.name} and {stand.Who}");

        // "any" on either side overlaps with every part of the day.
        static bool IsThereAt(extraNPC extra, dayPart part) =>
            part == dayPart.any || extra.dayparts.Any(own => own == dayPart.any || own == part);
    }

    [Fact]
    public void No_counter_is_ever_left_alone()
    {
        // Residents are made known beforehand, so that none is missing from a counter just because
        // the player has not met him.
        foreach (var resident in NPCDataLibrary.NPCDataList) (resident.friendshipStatus, resident.firstMeetCutscenePlayed) = (1, true);
        var faults = new List<string>();
        foreach (var shop in SceneFile.Names.Where(name => !name.Contains('+')).Select(SceneFile.Load))
        {
            // The village hall has a board on its counter
            if (!shop.Points.TryGetValue("clerk", out var clerk) || shop.Name == "inside_balaiDesa") continue;
            App.Scenes.Load(shop.Name);
            Host.Run(0.1f);
            // The loops count in the game's own fields, so respawnNPC sees the day and the hour
            // being tested. They rely on the parts of the day being numbered in order from morning
            // to midnight.
            for (GameData.DAY = 0; GameData.DAY < 7; GameData.DAY++)
            for (GameData.daypart = dayPart.morning; GameData.daypart <= dayPart.midnight; GameData.daypart++)
            {
                Controller.respawnNPC();
                var away = App.Scenes.Current!.All<NPCInteraction>()
                    .Select(one => Vector2.Distance(one.Entity.WorldPosition, clerk)).ToArray();
                // Somebody has to be within 2 of the clerk's point, but no more than one within
                // elbowRoom: distances of 0.5 and 1.4 pass, 0.5 and 0.7 do not.
                if (!away.Any(distance => distance < 2) || away.Count(distance => distance < elbowRoom) > 1)
                    faults.Add($"{shop.Name} on {(dayEnum)GameData.DAY}, {GameData.daypart}: nobody or two at one place");
            }
            // The loop ends with day 7, which is outside the week, so it is set back before the
            // next shop loads.
            GameData.DAY = 0;
        }
        Faults.None(faults);
    }

    [Fact]
    public void Everybody_has_a_face_and_short_lines_in_all_languages()
    {
        var extras = ResourceLibrary.instance.ListExtraNPC.Values.SelectMany(list => list).ToArray();
        var lines = extras.SelectMany(LinesOf).ToArray();
        // A text counts as untranslated when any other language repeats the first one word for
        // word. The limit of 150 letters ignores zero-width spaces, so 150 letters with ten such
        // marks among them still pass.
        Faults.None(
        [
            .. extras.Where(extra => extra.name is not ("Julia" or "2. Anak" or "Wife") && !LinesOf(extra).Any())
                .Select(extra => $"{extra.name} says nothing"),
            .. lines.Where(line => line.portrait == portraitOption.otherCharacter).SelectMany(line => line.NameByLanguage).Distinct()
                .Where(name => NPCPortraitLibrary.LookOf(name) == "").Select(name => $"{name} has no portrait in assets/people/guests.json"),
            .. lines.Select(line => line.TextByLanguage).Where(texts => texts[1..].Contains(texts[0]))
                .Select(texts => $"not translated, see tools/lines.py: {texts[0]}"),
            .. lines.SelectMany(line => line.TextByLanguage).Where(text => text.Count(letter => letter != '\u200b') > 150),
        ]);
    }

    [Fact]
    public void Every_greeting_fits_over_its_keepers_head()
    {
        // One window serves for all greetings: each is put into the same frame, laid out by a
        // frame of the game and measured while it is shown.
        Open("inside_petshop");
        Controller.InstantiatePopup(popupName.buyPetshop);
        Host.Run(1);
        var frame = Controller.PopUpObject!.Tree().OfType<ShopFrame>().Single();
        Faults.None(Posts.SelectMany(post => post.Value).Where(extra => PopupTemplates.Is<BuyMenu>(extra.popupToOpen))
            .SelectMany(LinesOf).SelectMany(line => line.TextByLanguage).SelectMany(greeting =>
            {
                frame.Greeting = greeting;
                Host.Frame();
                return TextFits.Faults(Controller.PopUpObject).ToArray();
            }));
    }

    /// <summary>
    /// Reads the public fields by reflection, so a new field holding dialogue is checked without
    /// being listed here. Fields of another type, or null, contribute nothing.
    /// </summary>
    private static IEnumerable<Dialogue> LinesOf(extraNPC extra) => typeof(extraNPC).GetFields()
        .SelectMany(field => field.GetValue(extra) switch
        {
            extraNPCDialogue[] talks => talks.SelectMany(talk => talk.dialogueScript),
            var other => other as Dialogue[] ?? [],
        });
}
