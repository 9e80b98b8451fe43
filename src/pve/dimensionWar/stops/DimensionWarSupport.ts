/*
 * Shows units lent by friends as offers and requests the chosen one for the run. Offers keep the
 * order of `units`, so the chosen position leads back to the unit. Without `canMove` the main
 * button is hidden and the units can only be looked at. The popup closes when the request is
 * answered, while the sound plays at once.
 */
import { inThousands } from '../../../engine/text/inThousands';
import { AppMain } from '../../../foundation/AppMain';
import { requestOnce } from '../../../net/requestOnce';
import type { LentUnit } from '../runRules';
import { GlassOffers } from './GlassOffers';
import type { Offer } from './glassOffer';
import { offersPopup } from './glassPopup';

interface Support {
  units: LentUnit[];
  index: number;
  canMove: boolean;
}

const preload = '$bundleRes/public/preload/';

/** Machines of friends: one of them joins the run. */
export class DimensionWarSupport extends GlassOffers<Support> {
  protected override canChoose({ canMove }: Support): boolean {
    return canMove;
  }

  protected override offers({ units }: Support): Offer[] {
    const { Card } = AppMain.Invoke;
    return units.map(({ id, level, star, combat, from }) => ({
      picture: `$bundleRes/public/heroPicture/${id}`,
      shape: 'unit',
      name: [Card.GetNameById(id)],
      badges: [`${preload}raceIcon/${Card.GetRaceById(id)}`, `${preload}job/${Card.GetJobById(id)}`],
      stars: star,
      what: ['plane_level', [level]],
      worth: '2_10057',
      value: inThousands(combat),
      note: ['plane_lentBy', [from.nickname]],
      head: from,
    }));
  }

  protected override take(at: number, { units, index }: Support): void {
    AppMain.Invoke.AudioMgr.playSound('heroStep');
    // The unit is named by its `idAlias`; its plain id serves only for picture, name, race and
    // job.
    requestOnce('game.planeHandler.selectSupport', { index, idAlias: units[at].idAlias }, () => this.close());
  }
}

export default offersPopup(DimensionWarSupport, { ask: '7_dimensionWar1', note: 'plane_lentNote' });
