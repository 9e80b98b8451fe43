/*
 * Shows the top of the boss ranking and, below it, the player's own place, best hit and place
 * rewards. The inherited show reads the stored ranking, fills the rows and then calls showOwn, so
 * the ranking has to be stored before setData is called with the activity id.
 */
import { inThousands } from '../../engine/text/inThousands';
import { color } from '../../foundation/layout/look';
import { text, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewards/rewardRow';
import { bossChallengeData, type ChallengeRanking } from './bossChallengeData';
import { bestPlaces, ChallengeRanks } from './ChallengeRanks';

/**
 * Shared by class and layout, since show looks up a node for each slot. A player at place 7 takes
 * the last of the three rows, after places 1 and 2.
 */
const slots = 3;

/** Whose best hit of all is the hardest, and what the own place brings. */
export class bossChallengeRankPrefab extends ChallengeRanks {
  protected readonly slots = slots;
  protected readonly scoreName = '7_activity12';

  protected override showOwn(
    activityId: number,
    { rank = 0, integral = 0 }: NonNullable<ChallengeRanking['myRank']>,
  ): void {
    const { _labOwn, _labBestEver, _rewards } = this.$ui;
    // Rank 0 stands for no place, also when the server sent no own entry, and gets a grey text
    // instead of a number.
    if (rank) _labOwn.$i18nLabel.showPlain(rank);
    else _labOwn.$i18nLabel.init('4_FORTRESS10');
    _labOwn.$Label.color = rank ? '#FFFFFF' : '#959595';
    _labBestEver.$Label.string = inThousands(Math.trunc(integral));
    _rewards.$rewardRow.setData(bossChallengeData.getRankRewardItems(activityId, rank));
  }
}

const width = 284;
const caption = { size: 16, color: color.dim } as const;

/**
 * Three rewards of 36 with two gaps of 3 fill the 114 exactly.
 */
export default widget(bossChallengeRankPrefab, width, 270, [
  ...bestPlaces('4_activity29', { width, top: 42, slots }),
  text('note', { key: '5_bossChallenge1', left: 0, width, top: 20, ...caption }),
  text('own', { key: '4_activity30', left: 0, width: 78, top: 198, ...caption }),
  text('_labOwn', { left: 82, width: 80, top: 197, size: 17, weight: 600 }),
  text('best', { key: '4_activity31', left: 0, width: 162, top: 222, ...caption }),
  text('_labBestEver', { left: 0, width: 162, top: 243, size: 19, weight: 600 }),
  text('rewards', { key: '4_FORTRESS2', right: 0, width: 114, top: 198, ...caption }),
  rewards('_rewards', { right: 0, width: 114, top: 224, size: 36, gap: 3, most: 3, justify: 'end' }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    bossChallengeRankPrefab: bossChallengeRankPrefab;
  }
}
