/*
 * Passes the typed code to GiftCode.Redeem, then either shows the refusal on the same page or lets
 * GiftCode.Pay open the rewards popup.
 */
namespace CoreGame;

/// <summary>The page of the phone on which the player types a gift code.</summary>
[Popup(popupName.claimToken)]
public sealed class tokenClaim : hapeMenuBase
{
    private const int LongestCode = 60;
    private readonly EntryPage page;

    public tokenClaim() : base(new(TextLibrary.showText("tX_app_giftCode")))
    {
        page = new("gift", TextLibrary.showText("tX_claimToken_info"), TextLibrary.showText("tX_claimToken_field"), LongestCode, claimToken);
        page.Button.Text = TextLibrary.showText("tX_claimToken_yesButton");
        frame.Page.Add<Widget>(GiftCode.IsOffered ? page : new EmptyPage("gift", "tX_giftCode_none", "tX_giftCode_noneHint"));
    }

    protected override bool SoundsElectronic => false;

    private void claimToken(string code)
    {
        // The disabled button also marks a request under way, so a second entry cannot start
        // another.
        if (code.Length == 0 || !page.Button.Enabled) return;
        page.Button.Enabled = false;
        Run(async closed =>
        {
            // Cancelling ends only the wait, not Redeem itself; a claim already added stays unpaid
            // in ClaimBook, where entering the code again finds it.
            var (claim, refusal) = await GiftCode.Redeem(code).WaitAsync(closed);
            page.Button.Enabled = true;
            if (claim == null) page.Warn(refusal);
            else GiftCode.Pay(claim, _popupmanager);
        });
    }
}
