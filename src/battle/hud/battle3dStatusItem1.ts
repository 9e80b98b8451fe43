/*
 * Draws a buff as a small icon, both in the strip of a status row and in the lines of the buff
 * list. The data needs only an id and a count; picture and lock are looked up by the id through
 * buffAttr.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { buffAttr, type ShownBuff } from '../stage/unit/shownBuffs';

/** A buff's icon with how many of its kind there are. */
export class battle3dStatusItem1 extends DataThor<ShownBuff> {
  protected override show({ buffId, buffNum }: ShownBuff): void {
    const { _icon, _imgDisClear, _labBuffNum } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleBattle/buff/${buffAttr(buffId, 'icon')}`, _icon.$Sprite);
    // Only an explicit 0 shows the lock; a buff without this attribute goes without.
    _imgDisClear.active = buffAttr(buffId, 'isClear') === 0;
    // A single buff carries no number: 1 gives an empty text, 3 gives 3.
    _labBuffNum.$i18nLabel.showPlain(buffNum > 1 ? String(buffNum) : '');
  }
}

export default widget(battle3dStatusItem1, 28, 28, [
  picture('_icon', '', { width: 28, height: 28 }),
  picture('_imgDisClear', 'ui/lock', { right: -2, top: -2, width: 12, height: 12 }),
  text('_labBuffNum', { right: -2, bottom: -5, size: 16, bold: true, outline: { color: color.shade, width: 4 } }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battle3dStatusItem1: battle3dStatusItem1;
  }
}
