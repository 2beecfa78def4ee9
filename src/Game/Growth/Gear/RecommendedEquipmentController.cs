/*
 * Keeps one area per equipment type and shows those whose type waits in the view model's queue.
 * The queue decides the order: position 0 stands at the top left, and later ones move up when an
 * earlier one is settled. New and cancelled recommendations arrive as messages, while the buttons
 * call back into the view model.
 */
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.MasterData;
using R3;

namespace Quellor.Game.Growth.Gear;

/// <summary>The recommendations that wait for an answer, the oldest on top.</summary>
public sealed class RecommendedEquipmentController : UiObject
{
    /// <summary>More would hide the fish on the hook: the next one stands beside them.</summary>
    const int InColumn = 2;
    const float Column = 280, Step = 108, MoveSeconds = 0.5f;

    [Inject] readonly EquipmentViewModel _equipmentViewModel = null!;

    readonly Dictionary<EquipmentType, RecommendedEquipmentArea> _areas = [];
    readonly CompositeDisposable _subscriptions = [];

    public void CheckRecommendedEquipment()
    {
        var waiting = _equipmentViewModel.RecommendedEquipmentTypeOrderStack;
        for (var i = 0; i < waiting.Count; i++)
        {
            var area = _areas[waiting[i]];
            // An area that was hidden appears right at its place; one already visible is left
            // where it is, and Align slides it.
            if (!area.Active) area.AnchoredPosition = Place(i);
            area.EnableArea(_equipmentViewModel.RecommendedEquipmentGrades[waiting[i]]);
        }
        Align();
    }

    protected override void OnStart()
    {
        // The areas come first, because the handlers and the check below look them up by type.
        foreach (var type in Enum.GetValues<EquipmentType>()) AddChild(_areas[type] = new RecommendedEquipmentArea(type, Equip, Close));
        _equipmentViewModel.NewRecommendEquipmentMsg.Receive<Unit>().Subscribe(_ => CheckRecommendedEquipment()).AddTo(_subscriptions);
        _equipmentViewModel.CancelRecommendedEquipmentMsg.Receive<EquipmentType>().Subscribe(Settle).AddTo(_subscriptions);
        // Offers loaded from the save were not announced by a message, so they are fetched once
        // here.
        CheckRecommendedEquipment();
    }

    protected override void OnDestroyed() => _subscriptions.Dispose();

    /// <summary>
    /// Fills a column downwards before starting the next: positions 0 to 3 give (0, 0), (0, -108),
    /// (280, 0) and (280, -108).
    /// </summary>
    static Vector2 Place(int position) => new(position / InColumn * Column, -(position % InColumn) * Step);

    /// <summary>
    /// Does not hide the area: settling the recommendation publishes a cancel message, which leads
    /// to Settle.
    /// </summary>
    void Equip(EquipmentType type) => _equipmentViewModel.EquipRecommendedEquipment(type);

    void Close(EquipmentType type)
    {
        // Denying publishes nothing, so Settle is called by hand, and only after the type has left
        // the queue that Align reads.
        _equipmentViewModel.DenyRecommendedEquipment(type);
        Settle(type);
    }

    void Settle(EquipmentType type)
    {
        _areas[type].DisableArea();
        Align();
    }

    void Align()
    {
        var waiting = _equipmentViewModel.RecommendedEquipmentTypeOrderStack;
        for (var i = 0; i < waiting.Count; i++)
            if (_areas[waiting[i]].AnchoredPosition != Place(i)) Tweens.Move(_areas[waiting[i]], Place(i), MoveSeconds).Unscaled();
    }
}
