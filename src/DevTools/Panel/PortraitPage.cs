/*
 * Offers each person once, taken from the part of the look names before the first slash, and opens
 * the portrait window for the chosen one.
 */
namespace CoreGame;

/// <summary>Opens the portraits of one person.</summary>
internal sealed class PortraitPage : DevPage
{
    public PortraitPage()
    {
        Row().Button("Whose portrait?", () => Offer("Portraits", Looks.Names.Select(look => look.Split('/')[0]).Distinct().Order(), Show));
        Note("Shows it in each outfit and with each expression.", 3);
    }

    private static void Show(string who) => gameBase.instance!._popupmanager.Show(new NPCPotraitController(who));
}
