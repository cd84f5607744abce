using System.Globalization;

namespace CoreGame;

/// <summary>A slot in a list. Shows its saved game or, if there is none, a message.</summary>
public sealed class SlotCard : CardButton
{
    public static readonly Vector2 CardSize = new(716, 128);
    private static readonly TextStyle small = Style.Note with { Size = 26, SmallestSize = 18, MaxLines = 1 };
    private readonly Label titleText, nameText, dayText, moneyText, dateText, idText, noticeText;
    private readonly Image LockIcon;
    private readonly Row skills = new(12);

    public SlotCard(int slotNumber, bool isLocal) : base(CardSize)
    {
        (this.slotNumber, IsLocal, Name) = (slotNumber, isLocal, $"{(isLocal ? "slot" : "online")} {slotNumber + 1}");
        var left = -CardSize.X / 2;
        var number = Text(Style.Name.Centered, new(60, 60), new(left + 42, 2));
        (number.Text, number.Color) = ($"{slotNumber + 1}", Palette.Get("sun4"));
        titleText = Text(Style.Name with { Size = 34, MaxLines = 1 }, new(330, 44), new(left + 245, 36));
        nameText = Text(small, new(310, 34), new(left + 235, 0));
        moneyText = Text(small, new(290, 34), new(left + 225, -34));
        dateText = Text(small.Right, new(220, 34), new(left + 512, 34));
        dayText = Text(small.Right, new(260, 34), new(left + 492, 2));
        idText = Text(small.Right, new(250, 34), new(left + 497, 2));
        if (IsSocial)
        {
            number.Position += new Vector2(0, 20);
            Add(new Image(Icons.Get("app-people")) { Name = "FbIcon", Size = new(40), Position = new(left + 42, -26) });
        }
        noticeText = Text(Style.Note.Centered with { Size = 30 }, new(520, 100), new(0, 2));
        LockIcon = Add(new Image(Icons.Get("lock")) { Size = new(52), Position = new(-left - 54, 2) });
        Add(skills);
        deleteBtn = Add(new PushButton("", null, ButtonKind.Leave)
        {
            Name = $"delete {Name}", Icon = Icons.Get("delete"), Size = new(64, 64), Position = new(-left - 48, 2),
        });
    }

    public int slotNumber { get; }
    public bool IsLocal { get; }
    /// <summary>True for a slot that belongs to the login with a social network.</summary>
    public bool IsSocial => !IsLocal && SlotRules.IsSocial(slotNumber);
    public bool filledWithSavegame { get; private set; }
    /// <summary>True when saving here would overwrite something. A damaged file counts too, because it may still contain a game.</summary>
    public bool IsTaken => filledWithSavegame || IsLocal && saveHelper.StateOf(slotNumber) is not (SlotState.Empty or SlotState.Closed);
    /// <summary>Only visible when it has an action.</summary>
    public PushButton deleteBtn { get; }

    public void Show(SlotSummary game, Action? pressed)
    {
        Clear(pressed);
        filledWithSavegame = true;
        titleText.Text = game.Title == saveHelper.AutoSaveTitle ? TextLibrary.showText("tX_slots_autoSave") : game.Title;
        nameText.Text = $"{TextLibrary.showText("tX_name")} : {game.Name}";
        moneyText.Text = $"{TextLibrary.showText("tX_money")} : {Written.Number(game.Money)}";
        dateText.Text = game.Time == DateTime.MinValue ? "" : game.Time.ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);
        // There is only room for one of the two
        if (IsSocial) idText.Text = $"ID FB: {FBHelper.myFbId}";
        else dayText.Text = game.Day;
        foreach (var (icon, level) in SlotSummary.SkillIcons.Zip(game.Skills))
        {
            var skill = skills.Add(new Row(3));
            skill.Add(new Image(Icons.Get(icon)) { Size = new(34) });
            skill.Add(new Label($"{level}", Style.Note with { Color = Style.Ink, Weight = FontWeight.ExtraBold }));
        }
        skills.Arrange();
        skills.Position = new(dateText.Position.X + dateText.Size.X / 2 - skills.Size.X / 2, -34);
    }

    /// <summary>Shows a message instead of a saved game. Without an action, the slot cannot be pressed.</summary>
    public void ShowNotice(string notice, bool isLocked = false, Action? pressed = null)
    {
        Clear(pressed);
        (noticeText.Text, LockIcon.Visible) = (notice, isLocked);
    }

    /// <summary>Shows that there is no game. If it is unknown what the slot holds, it cannot be pressed; otherwise the player could
    /// overwrite a game without a question.</summary>
    public void ShowEmpty(string notice, Action? pressed = null)
    {
        Clear(null);
        if (SlotRules.WhyUnknown(slotNumber, IsLocal) is { } reason) ShowNotice(reason);
        else ShowNotice(IsTaken ? TextLibrary.showText("tX_savegame_saveMissingOrCorrupted") : notice, pressed: pressed);
    }

    /// <summary>True when the slot cannot be used; it then says why, and offers to log in where that helps.</summary>
    public bool IsLocked(Action logIn)
    {
        if (SlotRules.WhyLocked(slotNumber, IsLocal) is not var (notice, logsIn)) return false;
        ShowNotice(notice, isLocked: true, logsIn ? logIn : null);
        return true;
    }

    private void Clear(Action? pressed)
    {
        foreach (var label in (Label[])[titleText, nameText, dayText, moneyText, dateText, idText, noticeText]) label.Text = "";
        skills.Clear();
        deleteBtn.OnClick(null);
        (filledWithSavegame, LockIcon.Visible, Chosen) = (false, false, false);
        OnClick(pressed);
    }

    protected override void Update() => deleteBtn.Visible = deleteBtn.CanClick;

    private Label Text(TextStyle style, Vector2 size, Vector2 at) => Add(new Label("", style) { Size = size, Position = at });
}
