/*
 * Draws one selectable floor tile and hands a tap back to whoever supplied the record. show
 * dresses the nodes that the widget below lays out, so the names in both places must agree. The
 * tile decides nothing itself: a tap only runs the record's choose.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

interface Floor {
  floor: number;
  grade?: string;
  isOpen: boolean;
  isChosen: boolean;
  choose(): void;
}

/** One floor of a quarry: how well it went, or a lock. */
export class quarryFloor extends DataThor<Floor> {
  protected override show({ floor, grade, isOpen, isChosen }: Floor): void {
    const { _ground, _labFloor, _grade, _lock } = this.$ui;
    dressFrame(_ground, isChosen ? 'ui/panelOn' : 'ui/row');
    _labFloor.$Label.string = floor;
    // Chosen wins over open: a floor that is chosen but locked is cyan and still shows its lock.
    _labFloor.$Label.color = isChosen ? color.cyan : isOpen ? color.text : color.dim;
    _lock.active = !isOpen;
    _grade.active = Boolean(grade);
    // Without a grade the picture is only hidden, so no sprite is asked for under a path ending in
    // "undefined".
    if (grade) AppMain.Invoke.Loader.loadSpriteFrame(`battleScene/img/battleScore/score_${grade}`, _grade.$Sprite);
  }

  _onTouchEnd(): void {
    this.data?.choose();
  }
}

export default widget(
  quarryFloor,
  78,
  68,
  [
    framed('_ground', 'ui/row', whole),
    text('_labFloor', { top: 8, left: 4, right: 4, size: 28, bold: true, align: 'center' }),
    picture('_grade', '', { bottom: 4, width: 26, height: 26 }),
    picture('_lock', 'ui/lock', { bottom: 8, width: 15, height: 18, color: color.dim }),
  ],
  { with: has(Button) },
);
