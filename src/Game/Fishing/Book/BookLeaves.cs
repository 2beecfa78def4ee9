using Quellor.Art.Book;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using SkiaSharp;

namespace Quellor.Game.Fishing.Book;

/// <summary>
/// The pages that lie open. Others come with a leaf that turns over the fold, as soon as they are painted; the next and the last ones
/// are painted ahead.
/// </summary>
/// <param name="make">Gives the opening of a number, counted through the whole book.</param>
sealed class BookLeaves(int count, Func<int, BookOpening> make) : UiObject
{
    const float TurnSeconds = 0.45f;

    readonly Dictionary<int, BookOpening> _openings = [];
    int _shown = -1, _coming, _wanted;
    float _turned = 1;

    bool IsTurning => _turned < 1;

    /// <summary>Opens the closed book, which takes a few frames.</summary>
    public async Task OpenAsync(int number)
    {
        _wanted = _coming = number;
        var opening = At(number);
        while (!opening.IsPainted)
        {
            opening.PaintNext();
            await Frame.Next(Life);
        }
        Show();
    }

    public void TurnTo(int number) => _wanted = number;

    public void RefreshCellData()
    {
        foreach (var opening in _openings.Values) opening.RefreshCellData();
    }

    protected override void OnUpdate()
    {
        if (_shown < 0 || IsTurning) return;
        if (_wanted == _shown)
        {
            if (!At(_shown).PaintNext() && !(_shown + 1 < count && At(_shown + 1).PaintNext()) && _shown > 0) At(_shown - 1).PaintNext();
            return;
        }
        if (At(_wanted).IsPainted) StartTurn();
        else At(_wanted).PaintNext();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (!IsTurning) return;
        var forwards = _coming > _shown;
        var (before, after) = (_openings[_shown], _openings[_coming]);
        (forwards ? before : after).DrawPage(canvas, OpenBook.Left);
        (forwards ? after : before).DrawPage(canvas, OpenBook.Right);
        var isOld = _turned < 0.5f;
        OpenBook.Turn(canvas, (isOld ? before : after).DrawPage, isOld == forwards ? OpenBook.Right : OpenBook.Left, _turned, forwards);
    }

    /// <summary>While the leaf is in the air, both openings are drawn from here.</summary>
    void StartTurn()
    {
        AudioHelper.Play(Fx.EFFECT_BOOK_PAGE);
        _openings[_shown].Active = false;
        (_coming, _turned) = (_wanted, 0);
        Tweens.Run(TurnSeconds, way =>
        {
            _turned = way;
            if (way >= 1) Show();
        }).With(Easing.Linear).Unscaled().On(this, "turn");
    }

    void Show()
    {
        (_shown, _turned) = (_coming, 1);
        _openings[_shown].Active = true;
        foreach (var far in _openings.Keys.Where(number => Math.Abs(number - _shown) > 1).ToArray())
        {
            _openings[far].Destroy();
            _openings.Remove(far);
        }
    }

    BookOpening At(int number)
    {
        if (_openings.TryGetValue(number, out var opening)) return opening;
        opening = make(number);
        opening.Active = false;
        AddChild(opening);
        return _openings[number] = opening;
    }
}
