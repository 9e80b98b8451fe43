/*
 * Shows one attribute in a small cell and lays that cell out. Each call to `show` sets the value,
 * while icon and name are loaded again just when the cell turns to another attribute.
 */
import { toCamelCase } from '../../data/attributes/attrKeys';
import { AppMain } from '../../foundation/AppMain';
import { figure } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { AttrMap } from '../power/attributes';

/** One of a unit's main attributes: sign, name and value. */
export class attributeCell extends Thor {
  /**
   * The attribute whose icon and name the cell shows now; `show` compares against it.
   */
  private attr = '';

  /** `isCounting`: the value counts to its new state instead of standing there at once. */
  show(attr: string, values: AttrMap | undefined, isCounting = false): void {
    const { _value, _sign, _name } = this.$ui;
    // The map is keyed in camel case, so the name is converted first. Without a map or an entry
    // the cell shows 0; 12.5 becomes 13.
    const value = Math.round(values?.[toCamelCase(attr)] ?? 0);
    if (isCounting) _value.$UpdateLabelValue.value = value;
    else _value.$UpdateLabelValue.jumpTo(value);
    // Has to come after the value, which may change while the attribute stays the same.
    if (attr === this.attr) return;
    this.attr = attr;
    const { Loader, PropertyMgr } = AppMain.Invoke;
    Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), _sign.$Sprite);
    _name.$i18nLabel.init(PropertyMgr.getPropertyText(attr));
  }
}

export default widget(attributeCell, 173, 46, [
  framed('ground', 'ui/well', whole),
  picture('_sign', '', { left: 9, width: 28, height: 28 }),
  text('_name', { size: 16, color: color.dim, left: 44, width: 60 }),
  figure('_value', { size: 21, right: 12, width: 76 }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    attributeCell: attributeCell;
  }
}
