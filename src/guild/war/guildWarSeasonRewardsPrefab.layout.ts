/*
 * Lays out the popup of season rewards as one scrolling list whose rows are the claim rows shared
 * with other screens.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import claims from '../../home/items/claimRow.layout';
import { guildWarSeasonRewardsPrefab } from './warPopups';

export default screen(guildWarSeasonRewardsPrefab, [
  popup('7_guild83', { width: 860, height: 520 }, [
    list('_tasks', { left: 0, right: 0, top: 0, bottom: -8, cell: claims, gap: 6, stretch: true }),
  ]),
]);
