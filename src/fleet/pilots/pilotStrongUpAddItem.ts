/*
 * Shows one milestone in a pilot's training: its level and the growth it brings. The training
 * popup hands over the table row and the pilot's id, and the item looks up the current level
 * itself whenever its data is set.
 */
import type { TableRow } from '../../foundation/config/Tables';
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { pilotHelper } from './pilotHelper';

interface Milestone {
  row: TableRow<'pilot_lev_step'>;
  pilotId: number;
}

/** A level from which on everything about a pilot grows. */
export class pilotStrongUpAddItem extends DataThor<Milestone> {
  protected override show({ row, pilotId }: Milestone): void {
    const { _reached, _level, _growth } = this.$ui;
    const level = row.lev;
    // Having exactly the level is enough. A pilot without a record counts as level 0.
    const isReached = (pilotHelper.getPilotSerDataById(pilotId)?.level ?? 0) >= level;
    // The table holds hundredths of a percent: 1500 becomes 15 and reads 15.0%.
    const growth = Math.round(row.percent / 100);
    _reached.active = isReached;
    _level.$i18nLabel.init('6_pilot_10014', [level]);
    _growth.$i18nLabel.init('6_pilot_10021', [`${growth.toFixed(1)}%`]);
    _growth.$Label.color = isReached ? '#ffffff' : '#8fa3b5';
  }
}

export default widget(pilotStrongUpAddItem, 148, 70, [
  framed('ground', 'ui/row', whole),
  framed('_reached', 'ui/panelOn', { ...whole, active: false }),
  text('_level', { size: 20, bold: true, left: 8, right: 8, top: 8, align: 'center' }),
  text('_growth', { size: 16, left: 8, right: 8, bottom: 10, align: 'center', color: color.dim }),
]);
