/*
 * Lists the best places by the points of the stages together, on the shared base ChallengeRanks;
 * added here are the number of places, the title of the score and the line with the player's own
 * rank.
 */
import { color } from '../../foundation/layout/look';
import { text, widget } from '../../foundation/layout/pieces';
import type { ChallengeRanking } from './bossChallengeData';
import { bestPlaces, ChallengeRanks } from './ChallengeRanks';

/**
 * Shared by the class and the layout, so that both count the same places.
 */
const slots = 4;

/** Who has the most points of all stages together. */
export class infiniteChallengeRank extends ChallengeRanks {
  protected readonly slots = slots;
  protected readonly scoreName = '5_rankSingle1';

  /**
   * A rank of 0 or none means no place, and a text stands in for the number.
   */
  protected override showOwn(_activityId: number, { rank = 0 }: NonNullable<ChallengeRanking['myRank']>): void {
    const { _labOwn } = this.$ui;
    if (rank) _labOwn.$i18nLabel.showPlain(rank);
    else _labOwn.$i18nLabel.init('5_infiniteChallenge9');
  }
}

const width = 284;

export default widget(infiniteChallengeRank, width, 262, [
  ...bestPlaces('3_pvpPointsRace6', { width, top: 30, slots }),
  text('own', { key: '5_infiniteChallenge8', left: 0, width: 160, bottom: 0, size: 17, color: color.dim }),
  text('_labOwn', { right: 0, width: 110, bottom: 0, size: 18, weight: 600, align: 'right' }),
]);

declare module '../../engine/node/Component' {
  // Lets the panel reach the widget as `$infiniteChallengeRank`.
  interface ComponentNames {
    infiniteChallengeRank: infiniteChallengeRank;
  }
}
