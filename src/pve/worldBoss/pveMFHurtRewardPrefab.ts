import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';

/** A mark of the world boss, or, as "boss", a milestone of an event's boss. */
export type HurtReward = { hurt: number; show_items: ItemEntry[] } | { damage: number; reward: ItemEntry[] };

/** What reaching a mark of damage brings. */
export class pveMFHurtRewardPrefab extends DataThor<HurtReward> {
  static override readonly className: string = 'pveMFHurtRewardPrefab';

  override setData(mark: HurtReward, _kind?: 'boss'): void {
    super.setData(mark);
  }

  protected override show(mark: HurtReward): void {
    const [damage, items] = 'hurt' in mark ? [mark.hurt, mark.show_items] : [mark.damage, mark.reward];
    this.$ui._labTitle.$i18nLabel.init('4_FORTRESS9', [CoinTool.overLength(damage)]);
    this.$ui._items.$rewardRow.setData(items);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pveMFHurtRewardPrefab: pveMFHurtRewardPrefab;
  }
}
