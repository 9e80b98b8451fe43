/*
 * Shows one floor's boss with its weaknesses and looks up the top clears of that floor. The boss
 * is drawn at once from the config row; the clears follow when the server's answer reaches the
 * inherited onClears.
 */
import { lookUp } from '../../net/lookUp';
import { BossNews } from '../news/BossNews';
import { newsPopup } from '../news/newsPopup';
import { pveMAHelper } from './pveMAHelper';

interface Place {
  type: number;
  floor: number;
}

/** A quarry, with the three best hunts. */
export class pveMAnewsPrefab extends BossNews<Place> {
  protected readonly places = 3;

  protected override show({ type, floor }: Place): void {
    // Floors count from 1 and rows from 0, so floor 5 is at index 4.
    const row = pveMAHelper.floorsOf(type)[floor - 1];
    this.tell(row.boss_name, row.unit_id, row.camp_weak, [row.boss_weakdesc_main]);
    lookUp('game.annihilationHandler.getTopClears', { type, floor }, this.onClears);
  }
}

export default newsPopup(pveMAnewsPrefab, '4_MA20');
