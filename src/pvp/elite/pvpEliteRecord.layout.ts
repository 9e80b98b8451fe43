/*
 * Builds the popup with the scrolling list of matches; its rows of 800 fit the popup's 848, and an
 * empty list shows a text and an icon instead.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { eliteRow } from './eliteRow.layout';
import { pvpEliteRecord } from './pvpEliteRecord';
import { pvpEliteRecordItem } from './pvpEliteRecordItem';

export default screen(pvpEliteRecord, [
  popup('5_pvpEliteRecord1', { width: 848, height: 600 }, [
    list('_matches', {
      ...{ left: 0, right: 0, top: 0, bottom: 0, cell: eliteRow(pvpEliteRecordItem, 800) },
      ...{ empty: '5_pvpEliteTip13', emptyIcon: 'ui/icon/report' },
    }),
  ]),
]);
