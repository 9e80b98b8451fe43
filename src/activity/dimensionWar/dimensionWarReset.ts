/*
 * Shows what the dimension war can bring and leads into it once it is unlocked. `start` asks for
 * the activity list and redraws with the answer, `show` puts the fixed preview ids into the reward
 * row, and a tap on the button either opens the mode or calls for the unlock tips.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { openMode } from '../../battle/openMode';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { amberButton, panel } from '../../foundation/layout/controls';
import { box, screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewards/rewardRow';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityPanel } from '../ActivityPanel';
import { ActivityType } from '../activities';
import { activityHead } from '../activityHead';

/** What the dimension war brings; without a number, since it depends on how far one gets. */
const preview = [29905, 10020, 25, 2, 3, 4].map((id) => ({ id }));

/** The way over the glass, and what lies at its end. */
export class dimensionWarReset extends ActivityPanel {
  /**
   * The request goes out before the inherited start; its answer draws the panel through
   * `updateUI`.
   */
  override start(): void {
    ActivityHelper.ActivityHelper_getListByType({ type: ActivityType.dimensionWarReset }, () => this.updateUI());
    super.start();
  }

  protected override show(): void {
    this.$ui._preview.$rewardRow.setData(preview);
  }

  /**
   * The lock is checked at the tap, so the button stays active while the mode is locked and can
   * say why.
   */
  _onBtnGoTouchEnd(): void {
    const locks = UnlockManager.getInstance();
    if (locks.isUnlockByCfgId(Feature.dimensionWar)) openMode(BATTLE_SCENE.PVE_RIFT);
    else locks.showUnlockTips(Feature.dimensionWar);
  }
}

/**
 * Six preview items of 88 with five gaps of 12 take 588 of the 596 that the row has; a seventh
 * would not fit at this size.
 */
export default screen(dimensionWarReset, [
  box('foot', { right: 24, bottom: 24, width: 640, height: 300 }, [
    panel({ left: 0, right: 0, top: 0, height: 204 }),
    text('what', { key: '2_10401', left: 22, right: 22, top: 14, height: 48, size: 19, flow: 'fit' }),
    text('preview', { key: '2_10402', left: 22, top: 68, width: 300, size: 17, weight: 600, color: '#d8f0b0' }),
    rewards('_preview', { left: 22, right: 22, top: 96, size: 88, gap: 12 }),
    amberButton('_btnGo', 'plane_go', { right: 0, width: 300, bottom: 0, height: 84, size: 28 }),
  ]),
  ...activityHead('4_activity11'),
]);
