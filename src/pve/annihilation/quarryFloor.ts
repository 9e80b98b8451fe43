import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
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
  static override readonly className: string = 'quarryFloor';

  protected override show({ floor, grade, isOpen, isChosen }: Floor): void {
    const { _ground, _labFloor, _grade, _lock } = this.$ui;
    dressFrame(_ground, isChosen ? 'ui/panelOn' : 'ui/row');
    _labFloor.$Label.string = String(floor);
    _labFloor.$Label.color = isChosen ? color.cyan : isOpen ? color.text : color.dim;
    _lock.active = !isOpen;
    _grade.active = Boolean(grade);
    if (grade) AppMain.Invoke.Loader.loadSpriteFrame(`battleScene/img/battleScore/score_${grade}`, _grade.$Sprite);
  }

  _onTouchEnd(): void {
    this.data?.choose();
  }
}
