/*
 * Draws one line of an attribute list, with an optional coloured arrow and bracketed change.
 * `setData` only stores what the line needs; nothing is seen until `updateUI` is called after it,
 * as itemInfo does. The line holds the texts of the whole list and finds its own attribute by
 * index.
 */
import { tween, tweens } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { touchArea } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { fill, picture, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';

/** Texts of values by attribute, as they are shown. */
export type PropertyTexts = Record<string, string>;

const rise = { color: '#00FF00', arrow: 'arrow_green' };
const fall = { color: '#FF0000', arrow: 'arrow_red' };

/** One attribute of a list: picture, name, value, and how much it changes. */
export class property_item extends Thor {
  private data: PropertyTexts = {};
  private index = 0;
  private isBlack = -1;
  private diffNum = 0;

  /** `isBlack` 0 or 1 picks the ground, anything else alternates. `diffNum` is the change as tables hold it. */
  setData(data: PropertyTexts, index: number, isBlack = -1, diffNum = 0): void {
    // Writes all four fields, defaults included, so a reused line does not keep the ground or
    // change of its former attribute.
    Object.assign(this, { data, index, isBlack, diffNum });
  }

  @isComponentValid
  updateUI(): void {
    const { PropertyMgr, Loader } = AppMain.Invoke;
    const { _dark, _labName, _labNum, _icon } = this.$ui;
    const attr = Object.keys(this.data)[this.index];
    // An index beyond the last attribute leaves the line as it was drawn before.
    if (attr === undefined) return;
    _dark.active = this.isBlack === 0 || this.isBlack === 1 ? this.isBlack === 1 : this.index % 2 === 0;
    _labName.$i18nLabel.init(PropertyMgr.getPropertyText(attr));
    _labNum.$Label.string = this.data[attr];
    Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), _icon.$Sprite);
    this.showChange(attr);
  }

  _onBtnEquipTouchEnd(): void {
    // Sends the texts of the whole list, not only this line's.
    Event.emit(EventKeyEnum.OpenEquipDetails, this.data);
  }

  private showChange(attr: string): void {
    const { diffNum } = this;
    const { _arrow, _labDiff } = this.$ui;
    _arrow.active = _labDiff.active = diffNum !== 0;
    // The arrow's tween runs forever, so it is stopped before each redraw. Otherwise a line
    // without change would keep moving its hidden arrow, and one with a change would get a second
    // tween.
    tweens.stop(_arrow);
    if (!diffNum) return;
    const { color, arrow } = diffNum > 0 ? rise : fall;
    const change = AppMain.Invoke.PropertyMgr.shownValue(attr, diffNum);
    // Only a rise gets its sign here: a shown value of 30 becomes '[+30]'. For a fall the text of
    // `shownValue` stands as it is.
    _labDiff.$Label.string = `[${diffNum > 0 ? '+' : ''}${change}]`;
    _labDiff.$Label.color = color;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/img/${arrow}`, _arrow.$Sprite);
    tween(_arrow).to(1, { y: -3 }, 'sineOut').to(1, { y: 3 }, 'sineOut').forever().start();
  }
}

export default widget(property_item, 354, 32, [
  fill('_dark', color.ink, { ...whole, opacity: 110 }),
  picture('_icon', '', { left: 8, width: 22, height: 22 }),
  text('_labName', { left: 38, width: 130, size: 17, color: color.dim }),
  row('values', { right: 8, width: 180, height: 32, gap: 6, justify: 'end' }, [
    text('_labNum', { size: 18, weight: 600 }),
    picture('_arrow', '', { width: 16, height: 16, active: false }),
    text('_labDiff', { size: 18, active: false }),
  ]),
  touchArea('_btnEquip'),
]);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    property_item: property_item;
  }
}
