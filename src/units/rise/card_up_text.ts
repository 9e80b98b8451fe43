/*
 * Shows one attribute before and after a change, in a row that other screens place several times.
 * `setData` takes a `Rise`, and `show` turns it into an icon, a name and two numbers written by
 * one shared formatter. `riseAttributes` ties attribute names to row numbers, and `riseWidth` lets
 * the surrounding layouts match the row.
 */
import { ItemAttrConst } from '../../data/attributes/PropertyManager';
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { fill, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { UpdateLabelValue } from '../../foundation/widgets/UpdateLabelValue';

export interface Rise {
  /** In snake case. */
  attr: string;
  before: number;
  after: number;
  /** The text that the attribute's name stands in. */
  title?: string;
  /** The new value counts up from the old one. */
  isCounting?: boolean;
}

/** An attribute before and after. */
export class card_up_text extends DataThor<Rise> {
  protected override show({ attr, before, after, title, isCounting = false }: Rise): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    const { _icon, _name, _num1, _num2 } = this.$ui;
    Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), _icon.$Sprite);
    const name = PropertyMgr.getPropertyText(attr);
    // Without a title the name itself is the text. With one, the title is the text and the name
    // goes in as its argument.
    _name.$i18nLabel.init(title ?? name, [`LAN.${name}`]);
    // Attributes that are own keys of ItemAttrConst are rounded and written by `inThousands`;
    // PropertyMgr writes the others.
    const write = (value: number) =>
      Object.hasOwn(ItemAttrConst, attr) ? inThousands(Math.round(value)) : PropertyMgr.shownValue(attr, value);
    _num1.$Label.string = write(before);
    // Set before the jump, so that the number is written in this attribute's style.
    _num2.$UpdateLabelValue.write = write;
    // Counting from 100 to 130 jumps to 100 and then makes 130 the target. Without counting it
    // jumps straight to 130.
    _num2.$UpdateLabelValue.jumpTo(Math.round(isCounting ? before : after));
    if (isCounting) _num2.$UpdateLabelValue.value = Math.round(after);
  }
}

/** What grows with a unit, in the order of the rows. */
export const riseAttributes = ['atk', 'hp_max', 'def', 'speed'];
export const riseWidth = 500;
const green = '#7df08a';

export default widget(card_up_text, riseWidth, 46, [
  fill('ground', color.ink, { ...whole, opacity: 150 }),
  picture('_icon', '', { left: 14, width: 28, height: 28 }),
  text('_name', { size: 18, color: color.dim, left: 54, width: 130 }),
  text('_num1', { size: 20, right: 228, width: 100, color: color.dim }),
  picture('arrow', 'ui/next', { right: 188, width: 10, height: 16 }),
  text('_num2', {
    size: 26,
    bold: true,
    right: 30,
    width: 130,
    color: green,
    with: has(UpdateLabelValue, { seconds: 0.4 }),
  }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    card_up_text: card_up_text;
  }
}
