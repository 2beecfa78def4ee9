using Quellor.Art.Core;
using Quellor.Art.Effects;
using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Art.Scene;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.Fishing.Scene;
using SkiaSharp;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>
/// The picture of the fishing, as large as the screen. It only looks at the stage: whether it is there makes no difference to the
/// fishing, and what it shows is drawn when it is first seen.
/// </summary>
public sealed class FishingView : UiObject, IPressTarget
{
    /// <summary>How fast the camera gives way to a panel, and half the height that it shows then.</summary>
    const float Pace = 6, HalfBesidePanel = 30;

    /// <summary>The least width of the picture for its height.</summary>
    const float LeastAcross = 1.65f;

    /// <summary>Where a panel's edge stands in the world, just behind the angler, and the height of what she has over her hat.</summary>
    const float BesidePanelX = 18.1f, HatHeight = 61.4f;
    /// <summary>What a panel takes of the screen's right side.</summary>
    static readonly float SidePanelRoom = 1920 - SidePanel.Area.Left;

    static readonly SKPoint Cat = new(22.6f, 50.5f);
    const float CatRadius = 2.8f;

    readonly FishingStage _stage;
    readonly SeaDirector _director;
    readonly FightOverlay _overlay;
    readonly CheerBubble _cheer;
    [Inject(Optional = true)] readonly AnglerWardrobe? _wardrobe = null;

    readonly SeaPainter _painter = new();

    FishingScene? _scene;
    SeaMap? _sea;
    AnglerKit? _kit;
    Camera _camera;
    SKPoint _press;
    float _room, _lean, _follow;

    public FishingView(FishingStage stage, FishingShareData shareData)
    {
        (Anchor, TakesTouches) = (Anchor.Fill, true);
        _stage = stage;
        _director = new SeaDirector(stage, shareData);
        _overlay = new FightOverlay(stage, shareData);
        _cheer = new CheerBubble(stage.Ship);
    }

    AnglerKit Kit => _wardrobe?.Kit ?? _kit ?? AnglerKit.Of("D");

    /// <summary>A tap on the cat on the cabin's roof.</summary>
    public event Action? CatTapped;

    /// <summary>Paints a sea before it is first seen, without holding up the picture.</summary>
    public Task PrepareAsync(SeaMap sea) => _painter.PaintAsync(sea, Kit);

    /// <summary>The same for a great monster.</summary>
    public Task PrepareMonsterAsync(string name) => _director.Fish.PrepareMonsterAsync(name);

    void IPressTarget.PointerDown(SKPoint at) => _press = FromScreen(at);

    void IPressTarget.PointerUp(SKPoint at, bool inside) { }

    void IPressTarget.Click()
    {
        var cat = _camera.ToScreen(Cat.X + _stage.Ship.Offset, Cat.Y);
        if (_stage.Camera.IsOn && SKPoint.Distance(cat, _press) < CatRadius * _camera.Scale) CatTapped?.Invoke();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (!_stage.Camera.IsOn || !_stage.Environment.HasStarted || ConfigHelper.OnSavePower) return;
        Prepare();
        _director.Direct();
        var now = _director.Now;
        var camera = _camera = Look(now);
        DrawScene(canvas, Jolt.Shake(camera, _stage.CameraShake.Since), now);
        _overlay.Draw(canvas, camera, now, _director.LastBlows);
        _cheer.Draw(canvas, camera.ToScreen(Cat.X + _stage.Ship.Offset, Cat.Y + CatRadius), Width);
    }

    void DrawScene(SKCanvas canvas, Camera camera, Moment now)
    {
        var (ship, far) = (camera.ToScreen(now.ShipX, 0), camera.ToScreen(-100, 0));
        var ground = GameLoop.Current.Screen.Ground?.Begin(canvas, _scene!, new(ship.X, ship.Y, far.X, far.Y)) ?? canvas;
        _scene!.DrawGround(ground, camera, now);
        _scene.DrawPlay(canvas, camera, now);
    }

    protected override void OnDestroyed()
    {
        _painter.Dispose();
        _scene?.Dispose();
        _director.Dispose();
        _overlay.Dispose();
        _cheer.Dispose();
    }

    /// <summary>A map without a picture keeps the last one.</summary>
    void Prepare()
    {
        var sea = _stage.Environment.Sea ?? _sea ?? SeaMaps.Amber;
        var kit = Kit;
        if (_scene is null || sea.Name != _sea?.Name)
        {
            _scene?.Dispose();
            _scene = _painter.Take(sea);
            // Clothes may have changed meanwhile.
            if (_scene is null) _scene = new FishingScene(sea, kit);
            else _scene.Dress(kit);
            _director.Effects.Prepare();
            _director.Fish.ForgetMonsters();
        }
        else if (kit != _kit) _scene.Dress(kit);
        (_sea, _kit) = (sea, kit);
    }

    Camera Look(Moment now)
    {
        var view = _stage.Camera.View;
        var isFighting = _stage.Camera.CurrentState == CameraFlowState.Fighting;
        _room = Glide.To(_room, _stage.Camera.MakesRoom ? 1 : 0, Pace);
        // It goes along with the fish a little, and comes closer when the fish is about to give in.
        _follow = Glide.To(_follow, isFighting && now.Fish is { } fish ? (fish.At.X + 30) * 0.12f : 0, 2.5f);
        _lean = Glide.To(_lean, isFighting && now.Fish is not null && _stage.Character.HealthGage.Alpha > 0 && IsFishWeak ? 1 : 0, 2);
        // A window that is less wide sees from further away, so that neither angler nor fish leave it.
        var near = float.Lerp(view.Z - 2.2f * _lean, HalfBesidePanel, _room);
        var half = near * MathF.Max(1, LeastAcross * Height / Width);
        // Beside a panel the angler stands next to it, with her health below that of a boss.
        var panelEdge = (Width / 2 - SidePanelRoom) * 2 * half / Height;
        var besidePanel = new SKPoint(BesidePanelX - panelEdge, HatHeight - 0.54f * near);
        // What is seen more of is sky: below the sea bed there is nothing.
        return new(
            float.Lerp(view.X + _follow - 1.5f * _lean, besidePanel.X, _room), float.Lerp(view.Y - _lean, besidePanel.Y, _room) + half - near, half, Width, Height);
    }

    bool IsFishWeak => _director.Fish.Health < 0.3f;
}
