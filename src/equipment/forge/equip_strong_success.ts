import { toSnakeCase } from '../../data/attrKeys';
import { Achievement } from '../../foundation/ui/Achievement';
import type { AttrEntry } from '../../net/protocol';
import type { EquipRecord } from '../equipData';
import { attributeText } from '../pieces/attributeText';

interface Strengthened {
  old_property: AttrEntry[];
  new_property: AttrEntry[];
  old_info: EquipRecord;
  new_info: EquipRecord;
}

/** A piece of equipment has reached another level: what it gained, and what has opened. */
export class equip_strong_success extends Achievement<Strengthened> {
  static override readonly className: string = 'equip_strong_success';

  protected override show({ old_property, new_property, old_info, new_info }: Strengthened): void {
    const { $ui } = this;
    $ui._icon.$itemIconPrefab.setItemId(new_info.id);
    $ui._label1.$Label.string = `+${old_info.strong}`;
    $ui._label2.$Label.string = `+${new_info.strong}`;
    this.pop($ui._label2, 0.15);
    for (const index of [0, 1]) {
      const row = $ui[`_card_up_text${index + 1}`];
      const entry = new_property[index];
      row.active = Boolean(entry);
      if (!entry) continue;
      const before = old_property[index]?.value ?? 0;
      row.$card_up_text.setData({ attr: toSnakeCase(entry.id), before, after: entry.value, isCounting: true });
    }
    const opened = new_info.randomAttr.slice(old_info.randomAttr.length);
    $ui._tips.active = opened.length > 0;
    $ui._unlocked.$i18nLabel.showPlain(opened.map(attributeText).join('  '));
  }
}
