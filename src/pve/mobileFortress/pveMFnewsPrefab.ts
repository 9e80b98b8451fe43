/*
 * Fills the popup about the boss from its config row, then asks the server for the top clears of
 * the given floor, which arrive later through onClears and take three places.
 */
import { lookUp } from '../../net/lookUp';
import { BossNews } from '../news/BossNews';
import { newsPopup } from '../news/newsPopup';
import { pveMobileFortressHelper } from './pveMobileFortressHelper';

/** The mobile fortress, with those who have outlasted it. */
export class pveMFnewsPrefab extends BossNews<{ floor: number }> {
  protected readonly places = 3;

  protected override show({ floor }: { floor: number }): void {
    const boss = pveMobileFortressHelper.boss();
    this.tell(boss.boss_name, boss.unit_id, boss.camp_weak, ['sorties_advantage']);
    lookUp('game.mobileFortressHandler.getTopClears', { floor }, this.onClears);
  }
}

export default newsPopup(pveMFnewsPrefab, '4_FORTRESS15', '4_FORTRESS14');
