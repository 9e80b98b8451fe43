/*
 * Shows one step of the synergy as a row: its level and the three bonuses it gives. The entry
 * carries the table row itself along with isReached, which only changes the frame.
 */
import { AppMain } from '../../../foundation/AppMain';
import type { TableRow } from '../../../foundation/config/Tables';
import { box, dressFrame, framed, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';

interface SynergyEntry {
  row: TableRow<'tactics_fetters'>;
  isReached: boolean;
}

/**
 * The position here is the number in _sign, _name and _value, so the list must stay as long as the
 * row has groups.
 */
const attributes = ['hp_max_per', 'atk_per', 'speed_per'] as const;

/** One step of the synergy. */
export class carrierTacticsFettersItem extends DataThor<SynergyEntry> {
  protected override show({ row, isReached }: SynergyEntry): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    dressFrame(this.$ui._ground, isReached ? 'ui/panelOn' : 'ui/row');
    this.$ui._level.$Label.string = `Lv.${row.lev}`;
    attributes.forEach((attr, index) => {
      Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), this.$ui[`_sign${index}`].$Sprite);
      this.$ui[`_name${index}`].$i18nLabel.init(attr);
      // The table holds hundredths of a percent: 250 becomes +2.5%, and 1234 becomes +12.3%.
      this.$ui[`_value${index}`].$Label.string = `+${(row[attr] / 100).toFixed(1)}%`;
    });
  }
}

/**
 * Each group is 222 wide in a step of 234, which leaves 12 between neighbours.
 */
const attribute = (index: number) =>
  box('attribute', { left: 104 + index * 234, width: 222, height: 50 }, [
    picture(`_sign${index}`, '', { left: 0, width: 26, height: 26 }),
    text(`_name${index}`, { size: 16, left: 34, width: 104 }),
    text(`_value${index}`, { size: 18, weight: 600, color: '#7df08a', left: 142, width: 76 }),
  ]);

export default widget(carrierTacticsFettersItem, 812, 52, [
  framed('_ground', 'ui/row', whole, [
    text('_level', { size: 20, bold: true, left: 18, width: 80 }),
    ...[0, 1, 2].map(attribute),
  ]),
]);
