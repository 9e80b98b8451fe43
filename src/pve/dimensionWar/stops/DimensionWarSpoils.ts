/*
 * Offers the supplies by their ids and requests the chosen one, closing once the answer is there.
 * Offers keep the order of the ids, so the chosen position also finds the id to send.
 */
import { requestOnce } from '../../../net/requestOnce';
import { GlassOffers } from './GlassOffers';
import type { Offer } from './glassOffer';
import { offersPopup } from './glassPopup';
import { supplyOffer } from './supplyOffer';

/** What a victory has left behind: one of three supplies comes along. */
export class DimensionWarSpoils extends GlassOffers<number[]> {
  protected override offers(supplies: number[]): Offer[] {
    return supplies.map(supplyOffer);
  }

  protected override take(at: number, supplies: number[]): void {
    requestOnce('game.planeHandler.selectSupply', { id: supplies[at] }, () => this.close());
  }
}

export default offersPopup(DimensionWarSpoils, { ask: '2_10210', note: '7_dimensionWar4' });
