/*
 * Lays out a popup of 620 by 560 around a single stretching list; the list must stay named
 * `_list`, because updateUI of the class fills it by that name.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import giftShare from './giftShare.layout';
import { guildWelfareRecordsPrefab } from './guildWelfareRecordsPrefab';

export default screen(guildWelfareRecordsPrefab, [
  popup('7_guild37', { width: 620, height: 560 }, [
    list('_list', {
      left: 0,
      right: 0,
      top: 0,
      bottom: -8,
      cell: giftShare,
      gap: 4,
      stretch: true,
      empty: '4_guild90',
    }),
  ]),
]);
