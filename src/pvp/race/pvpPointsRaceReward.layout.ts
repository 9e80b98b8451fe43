/*
 * Lays out the rewards popup: a narrow column that stays empty until the component adds its tabs,
 * and to the right of it the list of reward bands.
 */
import { list, popup } from '../../foundation/layout/controls';
import { column, screen } from '../../foundation/layout/pieces';
import { bandRow } from '../../rank/rewards/bandRow.layout';
import { pvpPointsRaceRewardItem } from '../../rank/rewards/pvpPointsRaceRewardItem';
import { pvpPointsRaceReward } from './pvpPointsRaceReward';

export default screen(pvpPointsRaceReward, [
  popup('3_pvpPointsRaceReward1', { width: 850, height: 600 }, [
    column('_tabs', { left: 0, top: 0, bottom: 0, width: 194 }),
    list('_bands', { left: 210, right: 0, top: 0, bottom: 0, cell: bandRow(pvpPointsRaceRewardItem) }),
  ]),
]);
