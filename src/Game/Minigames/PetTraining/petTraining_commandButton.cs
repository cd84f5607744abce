namespace CoreGame;

/// <summary>A command to click, with the key that does the same.</summary>
public sealed class petTraining_commandButton(PetCommand command, Action<PetCommand> chosen)
    : KeyButton(command.Name, command.Sign, command.Text, command.Key, command.Family, () => chosen(command))
{
    public PetCommand Command { get; } = command;
}
