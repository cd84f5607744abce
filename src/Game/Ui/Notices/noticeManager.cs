/*
 * Creates notices by type and keeps the open one in the game base's noticeObject, which
 * closeCurrentNotice empties.
 */
namespace CoreGame;

/// <summary>Shows one notice at a time, above whatever popup is open.</summary>
public sealed class noticeManager : Component
{
    private gameBase Base => Entity.Get<gameBase>()!;

    /// <summary>Shows a notice. The types are "inventoryfull", "selfnotice" and "linkCaller".</summary>
    public void instantiateNotice(string type, object? storedData)
    {
        // A second item for a full bag joins the open notice, so its list of names grows instead
        // of starting again.
        if (type == "inventoryfull" && Base.noticeObject is inventoryFullNotice earlier && storedData != null)
        {
            earlier.processStoredData(storedData);
            return;
        }
        // Runs before the type is looked up, so an unknown type also closes the open notice.
        closeCurrentNotice();
        noticeBase? notice = type switch
        {
            "inventoryfull" => new inventoryFullNotice(),
            "selfnotice" => new generalSelfNotice(),
            "linkCaller" => new linkCallerNotice(),
            _ => null,
        };
        if (notice == null)
        {
            Log.Error($"There is no notice \"{type}\"");
            return;
        }
        notice.Name = type;
        Base.noticeObject = Scene.Interface.Notices.Add(notice);
        // Open comes first because processStoredData may close the notice at once, which needs the
        // manager.
        notice.Open(this);
        if (storedData != null) notice.processStoredData(storedData);
    }

    public bool closeCurrentNotice()
    {
        if (Base.noticeObject is not { } notice) return false;
        // Emptied before the fade, so a new notice can take the place while the old one is still
        // fading.
        Base.noticeObject = null;
        notice.FadeAway();
        return true;
    }
}
