import { isEqual } from 'es-toolkit';
import type { Edges } from '../../engine/ui/Widget';
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { ItemEntry } from '../../net/protocol';

/** A mark of the world boss, or, as "boss", a milestone of an event's boss. */
export type HurtReward = { hurt: number; show_items: ItemEntry[] } | { damage: number; reward: ItemEntry[] };

/** What reaching a mark of damage brings. */
export class pveMFHurtRewardPrefab extends DataThor<HurtReward> {
  override setData(mark: HurtReward, _kind?: 'boss'): void {
    super.setData(mark);
  }

  /** A tap on a mark tells beside it what it brings; one more tap there is enough of that. */
  toggle(mark: HurtReward, place: Edges): void {
    const isTold = this.node.active && isEqual(this.data, mark);
    this.node.active = !isTold;
    if (isTold) return;
    this.setData(mark);
    const keeper = this.node.$Widget;
    keeper.place = { ...keeper.place, ...place };
  }

  protected override show(mark: HurtReward): void {
    const [damage, items] = 'hurt' in mark ? [mark.hurt, mark.show_items] : [mark.damage, mark.reward];
    this.$ui._labTitle.$i18nLabel.init('4_FORTRESS9', [CoinTool.overLength(damage)]);
    this.$ui._items.$rewardRow.setData(items);
  }
}

export default widget(
  pveMFHurtRewardPrefab,
  380,
  132,
  [
    framed('ground', 'ui/panelBigOn', whole),
    text('_labTitle', { left: 16, right: 16, top: 12, size: 18, weight: 600, color: color.text, align: 'center' }),
    rewards('_items', { left: 12, right: 12, bottom: 14, size: 70, gap: 8, most: 4, justify: 'center' }),
  ],
  { blocks: true },
);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pveMFHurtRewardPrefab: pveMFHurtRewardPrefab;
  }
}
