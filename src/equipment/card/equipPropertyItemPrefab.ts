import { toSnakeCase } from '../../data/attributes/attrKeys';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { fill, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { AttrEntry } from '../../net/protocol';
import { attributeValue } from '../pieces/attributeText';

/** An attribute of a piece of equipment, or what it takes to open it. */
export class equipPropertyItemPrefab extends Thor {
  /** Without an attribute `instead` and `level` stand for its name and value; both may name the level that opens it. */
  setData(entry: AttrEntry | undefined, isShown: boolean, unlockLevel = 0, instead = '2_10122', level = ''): void {
    this.node.active = isShown;
    if (!isShown) return;
    const { Loader, PropertyMgr } = AppMain.Invoke;
    const { _lab1, _num1, _img1 } = this.$ui;
    const attr = entry ? toSnakeCase(entry.id) : 'help';
    if (entry) {
      _lab1.$i18nLabel.init(PropertyMgr.getPropertyText(attr));
      _num1.$i18nLabel.showPlain(attributeValue(entry));
    } else {
      _lab1.$i18nLabel.init(instead, [unlockLevel]);
      _num1.$i18nLabel.init(level, [unlockLevel]);
    }
    _lab1.$Label.color = _num1.$Label.color = entry ? color.text : color.dim;
    Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), _img1.$Sprite);
  }
}

export default widget(equipPropertyItemPrefab, 360, 34, [
  fill('ground', color.ink, { ...whole, opacity: 110 }),
  picture('_img1', '', { left: 10, width: 24, height: 24 }),
  text('_lab1', { size: 18, left: 42, right: 110 }),
  text('_num1', { size: 20, weight: 600, right: 12, width: 200 }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    equipPropertyItemPrefab: equipPropertyItemPrefab;
  }
}
