/*
 * Lays out the popup of past fights: a single list that fills it, with a text and an icon for when
 * it is empty.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { foughtRow } from '../fought/foughtRow.layout';
import { pvpQualifyingRecord } from './pvpQualifyingRecord';
import { pvpQualifyingRecordItem } from './pvpQualifyingRecordItem';

/**
 * Each row is a foughtRow driven by pvpQualifyingRecordItem, with room for two figures.
 */
export default screen(pvpQualifyingRecord, [
  popup('3_pvpPointsRaceRecord1', { width: 1000, height: 600 }, [
    list('_reports', {
      ...{ left: 0, right: 0, top: 0, bottom: 0, gap: 8 },
      ...{ cell: foughtRow(pvpQualifyingRecordItem, { figures: 2 }) },
      ...{ empty: 'arena_noReports', emptyIcon: 'ui/icon/report' },
    }),
  ]),
]);
