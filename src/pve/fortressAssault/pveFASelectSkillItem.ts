/*
 * Draws a supply on offer as a crate and hands a touch on it to the choose of its data. The item
 * doesn't mark itself: the screen fills the row again with a new isChosen, and show then moves the
 * crate up or back. The texts come from the row of "fb_fort_supply" with the supply's id.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { dressed, dressFrame, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

export interface OfferedSupply {
  id: number;
  isChosen: boolean;
  choose(): void;
}

/**
 * The one place that knows how the pictures are named; the supplies on board use it too.
 */
export const supplyPicture = (id: number) => `ui/sorties/supply${id}`;
const [lift, growth] = [30, 1.11];

/** A crate with one of the supplies. The chosen one is lifted out of the row. */
export class pveFASelectSkillItem extends DataThor<OfferedSupply> {
  /**
   * The screen asks this when the crates leave, to tell the one that goes on board from the rest.
   */
  get isChosen(): boolean {
    return Boolean(this.data?.isChosen);
  }

  protected override show({ id, isChosen }: OfferedSupply): void {
    const { _face, _picture, _labName, _labEffect, _labText } = this.$ui;
    const row = AppMain.Invoke.Config.get('fb_fort_supply')?.getRowFromColName('id', id);
    AppMain.Invoke.Loader.loadSpriteFrame(supplyPicture(id), _picture.$Sprite);
    _labName.$i18nLabel.init(row?.name ?? '');
    _labEffect.$i18nLabel.init(row?.effect ?? '');
    _labText.$i18nLabel.init(row?.desc ?? '');
    dressFrame(_face, isChosen ? 'ui/panelBigOn' : 'ui/panelBig');
    // A quick second touch may come while the last movement still runs; without the stop both
    // would pull at the same scale and height.
    tweens.stop(_face);
    // The resting goal is given in full, so a crate that lost the choice returns. Moving _face and
    // not the node leaves the node's own height to the screen, which lets the crates fall.
    const goal = isChosen ? { scale: growth, y: lift } : { scale: 1, y: 0 };
    tween(_face).to(0.15, goal, 'cubicOut').start();
  }

  _onFaceTouchEnd(): void {
    this.data?.choose();
  }
}

const line = { left: 20, right: 20, align: 'center' } as const;

export default widget(pveFASelectSkillItem, 300, 418, [
  framed('_face', 'ui/panelBig', dressed(whole, has(Button)), [
    picture('_picture', '', { left: 3, top: 3, width: 294, height: 230 }),
    text('_labName', { ...line, top: 250, size: 30, bold: true }),
    text('_labEffect', { ...line, top: 294, height: 50, size: 20, flow: 'fit', weight: 700, color: color.synced }),
    text('_labText', { ...line, bottom: 18, height: 50, size: 18, flow: 'fit', color: '#a9bccb' }),
  ]),
]);
