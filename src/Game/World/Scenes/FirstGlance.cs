namespace CoreGame;

/// <summary>On the player's first visit to a place, the camera shows its landmark if that is out of sight.
/// Then it moves to the player, at once when he walks off.</summary>
public sealed class FirstGlance(Vector2 landmark) : Component
{
    private const float FadesFor = 5, LooksFor = 0.8f, ComesFor = 0.9f, ComesForEachUnit = 0.04f;
    private const float WalksOff = 0.1f;
    private Entity? eye;
    private (Entity Player, Vector2 Place) stands;

    public bool IsLooking => eye != null && Scene.Camera.Target == eye;

    /// <summary>Called when the player has been placed.</summary>
    public void Begin(Entity player)
    {
        var camera = Scene.Camera;
        if (camera.Target != player || GameData.placesSeen.Contains(Scene.Name)) return;
        GameData.placesSeen.Add(Scene.Name);
        if (camera.View.Contains(landmark)) return;
        stands = (player, player.WorldPosition);
        camera.Target = eye = Scene.Add("glance", landmark - camera.TargetOffset);
        camera.Jump();
        Run(cancel => Come(player, camera.Position - camera.TargetOffset, cancel));
    }

    public override void Frame()
    {
        if (IsLooking && Vector2.Distance(stands.Player.WorldPosition, stands.Place) > WalksOff) Scene.Camera.Target = stands.Player;
    }

    /// <summary>Moves the camera to the player, unless a cutscene has taken it meanwhile.</summary>
    private async Task Come(Entity player, Vector2 from, CancellationToken cancel)
    {
        await Wait.Until(() => gameBase.instance is { gameIsReady: true }, FadesFor, cancel);
        await Wait.Seconds(LooksFor, cancel);
        var seconds = ComesFor + ComesForEachUnit * Vector2.Distance(from, player.WorldPosition);
        App.Tweens.Run(this, 0, 1, seconds, share => eye!.WorldPosition = Vector2.Lerp(from, player.WorldPosition, share), Ease.InOutQuad)
            .Then(() =>
            {
                if (IsLooking) Scene.Camera.Target = player;
            });
    }
}
