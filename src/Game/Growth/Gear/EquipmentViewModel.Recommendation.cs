/*
 * Keeps one recommendation per equipment type: a grade to offer, and a place in the queue while
 * the player has not answered. CheckRecommendEquipment puts a type in the queue, and equipping,
 * denying or outgrowing the offer takes it out. Each of these steps saves grades and queue
 * together, so that LoadRecommendation can restore both at the next start. Listeners learn of
 * changes through the two brokers, except after a plain denial.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App.Messages;
using Quellor.Game.MasterData;
using R3;

namespace Quellor.Game.Growth.Gear;

/// <summary>A better piece than the one in use is recommended until the player takes or dismisses it.</summary>
public sealed partial class EquipmentViewModel
{
    [Inject] readonly EquipmentRecommendUseCase _recommendUseCase = null!;

    /// <summary>The grade last recommended or settled for each type.</summary>
    public Dictionary<EquipmentType, ItemGradeType> RecommendedEquipmentGrades { get; } =
        Enum.GetValues<EquipmentType>().ToDictionary(type => type, _ => ItemGradeType.None);

    /// <summary>The types that wait for an answer, the longest first.</summary>
    public List<EquipmentType> RecommendedEquipmentTypeOrderStack { get; } = [];

    /// <summary>Tells a <see cref="Unit"/> when there is another recommendation.</summary>
    public MessageBroker NewRecommendEquipmentMsg { get; } = new();

    /// <summary>Tells the <see cref="EquipmentType"/> whose recommendation was settled by equipping or growing.</summary>
    public MessageBroker CancelRecommendedEquipmentMsg { get; } = new();

    public void CheckRecommendEquipment(EquipmentModel equipment)
    {
        var (type, grade) = (equipment.EquipmentType, equipment.EquipmentTableData.ItemGrade);
        // A grade that was already offered or settled is not offered again, and a higher grade
        // alone is not enough: the piece must also beat the worn one in strength as it is now.
        if (RecommendedEquipmentGrades[type] >= grade || EquippedGrade(type) >= grade || !equipment.IsStrongerThan(EquippedEquipments[type])) return;

        RecommendedEquipmentGrades[type] = grade;
        // Taking the type out first keeps it in the list once and moves it to the end when a still
        // better piece turns up.
        RecommendedEquipmentTypeOrderStack.Remove(type);
        RecommendedEquipmentTypeOrderStack.Add(type);
        SaveRecommendation();
        NewRecommendEquipmentMsg.Publish(Unit.Default);
    }

    public void EquipRecommendedEquipment(EquipmentType type) => EquipEquipment(Recommended(type), true);

    /// <summary>
    /// Falls back to the worn grade, so the same better piece is offered again when more of it is
    /// obtained. No message goes out, so the caller has to hide the offer itself.
    /// </summary>
    public void DenyRecommendedEquipment(EquipmentType type)
    {
        RecommendedEquipmentGrades[type] = EquippedGrade(type);
        RecommendedEquipmentTypeOrderStack.Remove(type);
        SaveRecommendation();
    }

    /// <summary>The worn piece may have outgrown what was better before.</summary>
    void WithdrawWeakerRecommendation(EquipmentType type)
    {
        // The queue is asked first because Recommended throws when no piece has the stored grade,
        // as can happen with None.
        if (!RecommendedEquipmentTypeOrderStack.Contains(type) || Recommended(type).IsStrongerThan(EquippedEquipments[type])) return;
        DenyRecommendedEquipment(type);
        CancelRecommendedEquipmentMsg.Publish(type);
    }

    /// <summary>
    /// Relies on exactly one piece for each pair of type and grade; Single throws on none or
    /// several.
    /// </summary>
    EquipmentModel Recommended(EquipmentType type) => GetEquipmentsByType(type).Single(model => model.EquipmentTableData.ItemGrade == RecommendedEquipmentGrades[type]);

    ItemGradeType EquippedGrade(EquipmentType type) => EquippedEquipments[type]?.EquipmentTableData.ItemGrade ?? ItemGradeType.None;

    void SettleRecommendation(EquipmentModel equipment)
    {
        var (type, grade) = (equipment.EquipmentType, equipment.EquipmentTableData.ItemGrade);
        // Read before the type is removed, since it decides below whether anybody has to be told.
        var isPending = RecommendedEquipmentTypeOrderStack.Contains(type);
        // Wearing something weaker than the waiting offer leaves that offer open.
        if (isPending && grade < RecommendedEquipmentGrades[type]) return;

        RecommendedEquipmentGrades[type] = grade;
        RecommendedEquipmentTypeOrderStack.Remove(type);
        SaveRecommendation();
        if (isPending) CancelRecommendedEquipmentMsg.Publish(type);
    }

    /// <summary>
    /// Grades are read by the number of the type but saved in key order, so the two agree only
    /// while the enum's values run from 0 without gaps.
    /// </summary>
    void LoadRecommendation()
    {
        var (order, grades) = _equipmentRepository.ReadRecommendEquipmentTypeOrder;
        RecommendedEquipmentTypeOrderStack.AddRange(order.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(Enum.Parse<EquipmentType>));
        foreach (var type in Enum.GetValues<EquipmentType>()) RecommendedEquipmentGrades[type] = (ItemGradeType)grades[(int)type];
    }

    void SaveRecommendation() => _recommendUseCase.Execute(
        string.Join(',', RecommendedEquipmentTypeOrderStack), RecommendedEquipmentGrades.OrderBy(pair => pair.Key).Select(pair => pair.Value));
}
