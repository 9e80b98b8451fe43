import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { Thor } from '../../foundation/ui/Thor';
import { buildHelper } from '../buildHelper';
import { percent } from '../PoolRules';
import { PilotPool } from '../pools/LastingPool';

type Reward = ReturnType<typeof buildHelper.getPilotData>[number] & { chance: number };

export class buildPilotReward extends Thor {
  static override readonly className: string = 'buildPilotReward';

  override start(): void {
    const { prizes } = new PilotPool().odds;
    const rewards = buildHelper.getPilotData().map((reward): Reward => {
      const { chance = 0 } = prizes.find(({ id }) => id === reward.id) ?? {};
      return { ...reward, chance };
    });
    this.$ui._scrollview.$ScrollViewE.initScrollview(rewards, 'buildPilotItem');
  }
}

/** One of the rewards, and how likely it is. */
export class buildPilotItem extends DataThor<Reward> {
  static override readonly className: string = 'buildPilotItem';

  protected override show({ id, num, chance, isClickShowInfo }: Reward): void {
    this.$ui._icon.$itemIconPrefab.setData({ id, num: num > 1 ? num : undefined, isClickShowInfo });
    this.$ui._name.$i18nLabel.init(AppMain.Invoke.Bag.GetNameById(id));
    this.$ui._per.$Label.string = percent(chance);
  }
}
