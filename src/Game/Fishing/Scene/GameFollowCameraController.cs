using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <summary>Looks at the sea, with a shot of its own for each phase of a catch.</summary>
public class GameFollowCameraController : SceneObject
{
    public CameraFlowState CurrentState { get; private set; }

    public void SetCamera(CameraFlowState state) => CurrentState = state;
}
