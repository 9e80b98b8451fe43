/*
 * Draws an offered supply from its id and the fb_fort_supply table, and moves the crate up or down
 * as it is chosen. It doesn't change the choice itself: a touch calls the owner's choose, and the
 * new state comes back through show.
 */
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

export interface OfferedSupply {
  id: number;
  isChosen: boolean;
  choose(): void;
}

export const supplyPicture = (id: number) => `ui/sorties/supply${id}`;
/**
 * A crate of 300 grows to 333, about 17 on each side, which stays within the row's gap of 62.
 */
const [lift, growth] = [30, 1.11];

/** A crate with one of the supplies. The chosen one is lifted out of the row. */
export class pveFASelectSkillItem extends DataThor<OfferedSupply> {
  static override readonly className: string = 'pveFASelectSkillItem';

  /**
   * False as long as the crate has no data.
   */
  get isChosen(): boolean {
    return Boolean(this.data?.isChosen);
  }

  protected override show({ id, isChosen }: OfferedSupply): void {
    const { _face, _picture, _labName, _labEffect, _labText } = this.$ui;
    // An id without a row leaves the three texts empty.
    const row = AppMain.Invoke.Config.get('fb_fort_supply')?.getRowFromColName('id', id);
    AppMain.Invoke.Loader.loadSpriteFrame(supplyPicture(id), _picture.$Sprite);
    _labName.$i18nLabel.init(row?.getValFromColName('name') ?? '');
    _labEffect.$i18nLabel.init(row?.getValFromColName('effect') ?? '');
    _labText.$i18nLabel.init(row?.getValFromColName('desc') ?? '');
    dressFrame(_face, isChosen ? 'ui/panelBigOn' : 'ui/panelBig');
    // An earlier move may still be running and would pull the same scale and height towards its
    // own goal.
    tweens.stop(_face);
    const goal = isChosen ? { scale: growth, y: lift } : { scale: 1, y: 0 };
    tween<Node>(_face).to(0.15, goal, 'cubicOut').start();
  }

  _onFaceTouchEnd(): void {
    this.data?.choose();
  }
}
