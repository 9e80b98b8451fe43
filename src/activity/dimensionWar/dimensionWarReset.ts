import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { openMode } from '../../battle/openMode';
import { Feature } from '../../data/Feature';
import { UnlockManager } from '../../data/UnlockManager';
import { ActivityPanel } from '../ActivityPanel';

/** What the dimension war brings; without a number, since it depends on how far one gets. */
const preview = [29905, 10020, 25, 2, 3, 4].map((id) => ({ id }));

/** The way over the glass, and what lies at its end. */
export class dimensionWarReset extends ActivityPanel {
  static override readonly className: string = 'dimensionWarReset';

  protected override show(): void {
    this.$ui._preview.$rewardRow.setData(preview);
  }

  _onBtnGoTouchEnd(): void {
    const locks = UnlockManager.getInstance();
    if (locks.isUnlockByCfgId(Feature.dimensionWar)) openMode(BATTLE_SCENE.PVE_RIFT);
    else locks.showUnlockTips(Feature.dimensionWar);
  }
}
