import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { Thor } from '../../foundation/ui/Thor';
import { buildHelper } from '../buildHelper';

type Reward = ReturnType<typeof buildHelper.getPilotData>[number];

export class buildPilotReward extends Thor {
  static override readonly className: string = 'buildPilotReward';

  override start(): void {
    this.$ui._scrollview.$ScrollViewE.initScrollview(buildHelper.getPilotData(), 'buildPilotItem');
  }

  _onMaskTouchEnd(): void {
    this.close();
  }
}

/** One of the rewards, and how likely it is. */
export class buildPilotItem extends DataThor<Reward> {
  static override readonly className: string = 'buildPilotItem';

  protected override show({ id, num, per, isClickShowInfo }: Reward): void {
    this.$ui._icon.$itemIconPrefab.setData({ id, num: num > 1 ? num : undefined, isClickShowInfo });
    this.$ui._name.$i18nLabel.init(AppMain.Invoke.Bag.GetNameById(id));
    this.$ui._per.$i18nLabel.init('6_build_10010', [per]);
  }
}
