import { toSnakeCase } from '../../data/attrKeys';
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { AttrEntry } from '../../net/protocol';
import type { EquipRecord } from '../equipData';
import { attributeText } from '../pieces/attributeText';

interface Strengthened {
  old_property: AttrEntry[];
  new_property: AttrEntry[];
  old_info: EquipRecord;
  new_info: EquipRecord;
}

const leastSeconds = 0.35;

/** A piece of equipment has reached another level: what it gained, and what has opened. */
export class equip_strong_success extends DataThor<Strengthened> {
  static override readonly className: string = 'equip_strong_success';

  private age = 0;

  override start(): void {
    super.start();
    AppMain.Invoke.AudioMgr.playSound('evolve_success');
    const { _band, _label2 } = this.$ui;
    _band.scaleY = 0.02;
    tween<Node>(_band).to(0.2, { scaleY: 1 }, 'cubicOut').start();
    _label2.scale = 1.4;
    tween<Node>(_label2).delay(0.15).to(0.2, { scale: 1 }, 'cubicOut').start();
  }

  protected override show({ old_property, new_property, old_info, new_info }: Strengthened): void {
    const { $ui } = this;
    $ui._icon.$itemIconPrefab.setItemId(new_info.id);
    $ui._label1.$Label.string = `+${old_info.strong}`;
    $ui._label2.$Label.string = `+${new_info.strong}`;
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

  override update(seconds: number): void {
    this.age += seconds;
  }

  /** A second tap on the button that led here doesn't wipe the result away. */
  _onTouchEnd(): void {
    if (this.age > leastSeconds) this.close();
  }
}
