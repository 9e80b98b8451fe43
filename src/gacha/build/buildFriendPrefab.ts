import { AppMain } from '../../foundation/AppMain';
import { FriendPool } from '../pools/LastingPool';
import { PoolPanel } from './PoolPanel';
import { showRates } from './rateRows';
import type { Scene } from './Stage';

export class buildFriendPrefab extends PoolPanel {
  static override readonly className: string = 'buildFriendPrefab';
  protected readonly rules = 'summon_help_2_desc';

  readonly pool = new FriendPool();

  sceneOf(): Scene {
    return { place: 'dock', units: [24401, 22301, 26201], light: '#5fbf77', glow: 0.3 };
  }

  protected show({ odds, row }: FriendPool): void {
    const { Bag, Loader } = AppMain.Invoke;
    const [{ id }] = row.getValFromColName('one_costitem');
    Loader.loadSpriteFrame(
      `$bundleRes/public/itemThing/${Bag.smallPicture(id).split('/').pop()}`,
      this.$ui._token.$Sprite,
    );
    showRates(this.$ui._rates, odds);
  }
}
