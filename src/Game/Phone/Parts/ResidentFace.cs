/*
 * Shows a resident's portrait and gives the names to go with it, holding both back until
 * TownRoster.IsMet finds a friendshipStatus of at least 1.
 */
namespace CoreGame;

/// <summary>A resident's small portrait; of a stranger only a shadow is seen.</summary>
public sealed class ResidentFace : Image
{
    public ResidentFace(NPCData resident, float width) : base(PictureOf(resident))
    {
        Size = new(width);
        // Checked once, here: a face made before the first meeting stays a shadow until another is
        // made.
        if (TownRoster.IsMet(resident)) return;
        Tint = Color.Black.Fade(0.14f);
        Add(new Image(Icons.Get("question")) { Size = new(width * 0.5f), Opacity = 0.7f });
    }

    public static Picture PictureOf(NPCData resident) => PortraitArt.Icon(resident.icon);

    public static string NameOf(NPCData resident) => TownRoster.IsMet(resident) ? resident.GetName : "???";

    public static string FullNameOf(NPCData resident) => TownRoster.IsMet(resident) ? TextLibrary.showText(resident.completeName) : "?????";
}
