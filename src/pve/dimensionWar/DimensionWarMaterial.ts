/*
 * Shows the supplies gathered in a run as a popup with a list in two columns. The opener passes an
 * array of supply ids; the list makes a DimensionWarItem cell for an id, and that cell looks up
 * its own texts.
 */
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, screen, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { DimensionWarItem } from './DimensionWarItem';

/** The supplies of the run. */
export class DimensionWarMaterial extends DataThor<number[]> {
  protected override show(supplies: number[]): void {
    this.$ui._supplies.$ScrollViewE.initScrollview(supplies, 'DimensionWarItem');
  }
}

/**
 * The underscored names are the ones DimensionWarItem.show reads from $ui, so a rename has to be
 * made in both places.
 */
const supply = widget(DimensionWarItem, 330, 96, [
  framed('ground', 'ui/row', whole),
  picture('_icon', '', { left: 14, width: 46, height: 46 }),
  text('_labName', { left: 74, right: 12, top: 10, size: 20, bold: true }),
  text('_labWhat', { left: 74, right: 12, top: 38, size: 17, color: color.dim }),
  text('_labGain', { left: 74, right: 12, bottom: 10, size: 17, weight: 600, color: color.synced }),
]);

/**
 * Two cells of 330 and the gap of 10 take 670 of the popup's 740. The list ends 40 above the
 * bottom, which leaves room for the note.
 */
export default screen(DimensionWarMaterial, [
  popup('2_10206', { width: 740, height: 500 }, [
    list('_supplies', {
      left: 0,
      right: 0,
      top: 0,
      bottom: 40,
      cell: supply,
      columns: 2,
      gap: 10,
      empty: 'plane_noSupplies',
      emptyIcon: 'ui/icon/bag',
    }),
    text('note', { key: '7_dimensionWar4', left: 0, right: 0, bottom: 0, size: 17, align: 'center', color: color.dim }),
  ]),
]);
