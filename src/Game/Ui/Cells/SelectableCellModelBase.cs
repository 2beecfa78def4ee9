namespace Quellor.Game.Ui.Cells;
