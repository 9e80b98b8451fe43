/*
 * Shows one attribute with its icon, its translated name and its present value, and beside them
 * what the next step would add. The list that holds the line hands over raw numbers; PropertyMgr
 * turns them into icon, name and readable value.
 */
import { AppMain } from '../../foundation/AppMain';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

interface AttributeLine {
  /** In snake case. */
  attr: string;
  /** As tables hold it. */
  value: number;
  /** What the next level has. */
  next?: number;
}

/** An attribute, and what the next step adds to it. */
export class attributeLine extends DataThor<AttributeLine> {
  protected override show({ attr, value, next }: AttributeLine): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    const { _sign, _name, _value, _more } = this.$ui;
    Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), _sign.$Sprite);
    _name.$i18nLabel.init(PropertyMgr.getPropertyText(attr));
    _value.$Label.string = value ? PropertyMgr.shownValue(attr, value) : '0';
    // Without a next value the gain is 0 and the text stays empty, as it does for a loss. With 100
    // now and 120 next, the 20 is formatted like the value itself.
    const gain = (next ?? value) - value;
    _more.$Label.string = gain > 0 ? `+${PropertyMgr.shownValue(attr, gain)}` : '';
  }
}

export default widget(attributeLine, 354, 38, [
  framed('ground', 'ui/well', whole),
  picture('_sign', '', { left: 9, width: 26, height: 26 }),
  text('_name', { size: 17, left: 44, width: 130 }),
  text('_value', { size: 20, bold: true, right: 90, width: 90, align: 'right' }),
  text('_more', { size: 18, weight: 600, color: '#7df08a', right: 10, width: 76, align: 'right' }),
]);
