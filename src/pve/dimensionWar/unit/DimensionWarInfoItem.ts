/*
 * Shows one attribute as a name and a value. The key is used as it stands for the text, but in
 * camel case to look up the amount; an attribute that the unit lacks counts as 0.
 */
import { toCamelCase } from '../../../data/attributes/attrKeys';
import { AppMain } from '../../../foundation/AppMain';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { AttrMap } from '../../../units/power/attributes';

interface Attribute {
  key: string;
  attr: AttrMap;
}

/** One of a unit's attributes. */
export class DimensionWarInfoItem extends DataThor<Attribute> {
  protected override show({ key, attr }: Attribute): void {
    const { PropertyMgr } = AppMain.Invoke;
    this.$ui._labName.$i18nLabel.init(PropertyMgr.getPropertyText(key));
    this.$ui._labValue.$Label.string = PropertyMgr.shownShare(key, attr[toCamelCase(key)] ?? 0);
  }
}
