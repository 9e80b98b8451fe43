/*
 * Offers the difficulties of the dimension war and asks the server for the one taken. offers turns
 * each table row into an Offer, and take turns the position of the chosen offer back into a
 * difficulty.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { DimensionWarHelper } from './DimensionWarHelper';
import { inLight } from './map/runLight';
import { GlassOffers } from './stops/GlassOffers';
import type { Offer } from './stops/glassOffer';
import { offersPopup } from './stops/glassPopup';

/** How hard the next run shall be: one step after the other, for who is strong enough. */
export class DimensionDifficulty extends GlassOffers<number> {
  protected override offers(current: number): Offer[] {
    // Just one step up can be taken, and only with enough power: at difficulty 2 all but 3 are
    // off.
    return rowsOf(AppMain.Invoke.Config, 'dimensionWar_difficulty').map((row) => {
      const [difficulty, needed] = [row.difficulty, row.power];
      return {
        picture: inLight('gate', difficulty),
        shape: 'gate',
        name: [`plane_difficulty_${difficulty}`] as const,
        what: ['plane_factors', [row.reward, row.strength]],
        note: difficulty > current ? ['7_dimensionWar10', [needed]] : ['2_10317'],
        isOff: difficulty !== current + 1 || !DimensionWarHelper.isStrongEnoughFor(difficulty),
      };
    });
  }

  protected override take(at: number): void {
    // Positions count from 0 and difficulties from 1, so the offer at 2 asks for 3; the rows must
    // stand in that order. The popup closes in the callback, not at once.
    DimensionWarHelper.dimensionWar(at + 1, () => this.close());
  }
}

export default offersPopup(DimensionDifficulty, { ask: '2_10226', note: 'plane_difficultyNote' });
